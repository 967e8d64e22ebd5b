import type { ReactNode } from 'react';
import type { StyleProp, ViewStyle } from 'react-native';
import { HeaderType } from '@/core/config/AppConstants';
import type { WidgetSettings } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';

interface WidgetGroundProps {
  widget: WidgetSettings;
  hasOwnColors?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What stands below a widget's heading, on the widget's colours. */
export function WidgetGround({ widget, hasOwnColors = true, style, children }: WidgetGroundProps) {
  const { title_type = 0, bg_color_1, bg_color_2 } = widget;
  const colors = hasOwnColors ? [bg_color_1, bg_color_2] : [];
  // A heading of text brings its own space, a picture has none.
  const paddingTop = title_type >= HeaderType.Small_Visual_Heading ? 12 : 0;
  return (
    <Gradient
      colors={[colors[0] || 'transparent', colors[1] || 'transparent']}
      style={[{ paddingTop }, style]}
    >
      {children}
    </Gradient>
  );
}
