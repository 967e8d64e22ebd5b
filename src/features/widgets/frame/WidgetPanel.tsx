import type { ReactNode } from 'react';
import { type StyleProp, StyleSheet, View, type ViewStyle } from 'react-native';
import { HeaderType } from '@/core/config/AppConstants';
import type { WidgetSettings } from '@/core/records/feed';
import { Gradient } from '@/platform/Gradient';
import { CategoryWidgetHeader, type CategoryWidgetHeaderProps } from './CategoryWidgetHeader';

interface WidgetPanelProps extends CategoryWidgetHeaderProps {
  style?: StyleProp<ViewStyle>;
  /** Some kinds leave out the colours that the feed has for what stands below the heading. */
  hasOwnGround?: boolean;
  groundStyle?: StyleProp<ViewStyle>;
  children: ReactNode;
}

/** What most widgets are: a heading, and below it their content on the widget's colours. */
export function WidgetPanel(props: WidgetPanelProps) {
  const { style, hasOwnGround, groundStyle, children, ...heading } = props;
  return (
    <View style={[styles.panel, style]}>
      <CategoryWidgetHeader {...heading} />
      <WidgetGround widget={heading.widget} hasOwnColors={hasOwnGround} style={groundStyle}>
        {children}
      </WidgetGround>
    </View>
  );
}

interface WidgetGroundProps {
  widget: WidgetSettings;
  hasOwnColors?: boolean;
  style?: StyleProp<ViewStyle>;
  children: ReactNode;
}

export function WidgetGround({ widget, hasOwnColors = true, style, children }: WidgetGroundProps) {
  const { title_type = 0, bg_color_1, bg_color_2 } = widget;
  const colorOf = (color?: string) => (hasOwnColors && color) || 'transparent';
  // A heading of text brings its own space, a picture has none.
  const paddingTop = title_type >= HeaderType.Small_Visual_Heading ? 12 : 0;
  return (
    <Gradient colors={[colorOf(bg_color_1), colorOf(bg_color_2)]} style={[{ paddingTop }, style]}>
      {children}
    </Gradient>
  );
}

const styles = StyleSheet.create({ panel: { marginBottom: 16 } });
