// What the customer has found before, as pills that search for it again.
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { SMALL_IMAGE_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { RecentSearchWidget } from '@/core/records/feed';
import type { WidgetProps } from '@/features/widgets';

export function RecentSearchSuggestions({ widget, host }: WidgetProps<RecentSearchWidget>) {
  const { items = [], info } = widget.data ?? {};
  const { find, forget } = host.searches ?? {};
  return (
    <View
      style={[
        styles.widget,
        // Set apart from the products around them.
        !host.screen && styles.apart,
        { marginBottom: Number(widget.bottom_padding) || 0 },
      ]}
    >
      <View style={styles.header}>
        <NoScaleText value={widget.title} style={styles.title} />
        {info?.show_clear_button && forget ? (
          <Touchable onPress={forget} accessibilityLabel="Clear recent searches" hitSlop={12}>
            <NoScaleText value="Clear" style={styles.clear} />
          </Touchable>
        ) : null}
      </View>
      <View style={styles.pills}>
        {items.map(({ name, icon }) => (
          <Touchable key={name} onPress={() => find?.(name)} style={[styles.pill, !icon && styles.plain]}>
            {icon ? <Drawing source={SMALL_IMAGE_URL + icon} style={styles.icon} /> : null}
            <NoScaleText value={name} numberOfLines={1} ellipsizeMode="tail" style={styles.name} />
          </Touchable>
        ))}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  widget: { gap: 12, paddingHorizontal: 16, paddingVertical: 8 },
  apart: { marginVertical: 12, paddingVertical: 16, backgroundColor: Colors.greyLight },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: text('bold', 'medium'),
  clear: text('medium', 'regular', Colors.cadmiumGreen),
  pills: { flexDirection: 'row', flexWrap: 'wrap', gap: 8 },
  pill: {
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    maxWidth: '46%',
    minHeight: 40,
    paddingLeft: 8,
    paddingRight: 12,
    borderWidth: 1,
    borderRadius: 20,
    borderColor: Colors.bordere3,
    backgroundColor: Colors.white,
  },
  plain: { paddingHorizontal: 16 },
  icon: { width: 24, height: 24 },
  name: { flexShrink: 1, ...text('regular', 'regular') },
});
