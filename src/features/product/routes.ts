/*
 * Registers the `PopUp` screen, whose module is imported only when `load` runs.
 */
import type { Routes } from '@/core/navigation';

export const productRoutes: Routes<'PopUp'> = {
  PopUp: { load: async () => (await import('./traceability/Popup')).PopupScreen, reloadsToHome: true },
};
