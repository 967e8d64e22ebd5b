/*
 * Lays a widget's content on a gradient between its two colours. A missing or empty colour becomes
 * transparent, so with neither set, whatever lies behind shows through.
 */
import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import type { WidgetSettings } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';

interface WidgetGroundProps {
  widget: WidgetSettings;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands below a widget's heading, on the widget's colours. */
export function WidgetGround({ widget, style, children }: WidgetGroundProps) {
  const { bg_color_1, bg_color_2 } = widget;
  return (
    <Gradient colors={[bg_color_1 || 'transparent', bg_color_2 || 'transparent']} style={style}>
      {children}
    </Gradient>
  );
}
