// What was saved on this order. It opens to show by what.
import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Drawing } from '@/components/media/Drawing';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { REFER_AND_EARN_URL } from '@/core/config/LaterUrls';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { TotalSavingTexts } from '@/core/records/cart';
import { Icon } from '@/platform/Icon';
import { Picture } from '@/platform/Picture';

interface RewardProps {
  data: TotalSavingTexts;
  /** It begins open. */
  showList?: boolean;
  /** Each change closes it: the customer looks at something else. */
  scrollValue?: number | null;
}

export function RewardComponent({ data, showList = false, scrollValue }: RewardProps) {
  const [isOpen, setOpen] = useState(showList);
  const lastScroll = useRef(scrollValue);
  useEffect(() => {
    if (lastScroll.current !== scrollValue) setOpen(false);
    lastScroll.current = scrollValue;
  }, [scrollValue]);

  const { total_save_text, new_total_save_amount, new_total_saving_icon, dropdown } = data;
  const list = isOpen ? dropdown : undefined;
  return (
    <Touchable onPress={() => setOpen(!isOpen)} aria-expanded={isOpen} style={styles.place}>
      <View style={[styles.banner, list && styles.open]}>
        {total_save_text ? (
          <View style={styles.texts}>
            <NoScaleText value={new_total_save_amount} style={styles.total} />
            <NoScaleText value={total_save_text} style={styles.caption} />
          </View>
        ) : null}
        {new_total_saving_icon ? (
          <Drawing source={REFER_AND_EARN_URL + new_total_saving_icon} style={styles.picture} />
        ) : null}
        <Icon name={isOpen ? 'up' : 'down'} size={18} color={Colors.cadmiumGreen} />
      </View>
      {list && (
        <View style={styles.list}>
          {list.map(({ text, amount, icon }, index) => (
            <View key={index} style={styles.tile}>
              {icon ? (
                <Picture source={REFER_AND_EARN_URL + icon} placeholder={false} style={styles.icon} />
              ) : null}
              <NoScaleText value={text} numberOfLines={2} style={styles.text} />
              <NoScaleText value={amount} style={styles.amount} />
            </View>
          ))}
        </View>
      )}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  place: { marginHorizontal: 16, marginVertical: 8 },
  banner: {
    height: 54,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 12,
    backgroundColor: Colors.greenBackGround2,
  },
  open: { borderBottomLeftRadius: 0, borderBottomRightRadius: 0 },
  texts: { flex: 1 },
  total: text('bold', 'xLarge', Colors.cadmiumGreen),
  caption: text('regular', 'small', Colors.cadmiumGreen),
  picture: { width: 84, height: 54 },
  list: {
    flexDirection: 'row',
    flexWrap: 'wrap',
    rowGap: 8,
    columnGap: '5%',
    paddingHorizontal: '2.5%',
    paddingVertical: 10,
    borderBottomLeftRadius: 12,
    borderBottomRightRadius: 12,
    backgroundColor: Colors.greenBackGround,
  },
  tile: { width: '45%', flexDirection: 'row', alignItems: 'center', gap: 4 },
  icon: { width: 12, height: 12 },
  text: { flex: 1, ...paragraph('regular', 'xSmall') },
  amount: text('bold', 'small'),
});
