import type { ElementWidget, ProductStripWidget, ProductVideoWidget } from '@/core/records/feed';

/** What the widgets of this folder are drawn from. */
export type MediaRecord = ElementWidget | ProductVideoWidget | ProductStripWidget;
