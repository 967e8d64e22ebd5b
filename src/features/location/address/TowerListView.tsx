// The towers of a society: the customer's own is found by a few letters, or typed where the list doesn't have it.
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { List } from '@/components/lists/List';
import { ClosableSheet } from '@/components/overlays/ClosableSheet';
import { NoScalePressableText, NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import type { TowerData } from '@/core/records/address';
import { Icon } from '@/platform/Icon';
import { SearchField } from '../search/SearchField';
import { findTowers } from './form';
import { tallSheet } from './tallSheet';

const ROW = 48;
const DOTS = 1;

interface TowerListProps {
  towerData: TowerData;
  towerPressed: (tower: string) => void;
  manuallyPressed: () => void;
  onClose: () => void;
}

export function TowerListView({ towerData, towerPressed, manuallyPressed, onClose }: TowerListProps) {
  const [text, setText] = useState<string>();
  const towers = towerData.tower_list ?? [];
  return (
    <ClosableSheet label={towerData.tower_header ?? ''} onClose={onClose} style={styles.sheet}>
      <NoScaleText value={towerData.tower_header} style={styles.title} />
      <View style={styles.search}>
        <SearchField
          value={text ?? ''}
          onChangeText={setText}
          label={towerData.search_placeholder ?? ''}
          testID="SearchTextInputLabel"
          placeholder={towerData.search_placeholder}
          maxLength={30}
          returnKeyType="done"
        />
      </View>
      <List
        // Until the customer searches, they stand as the society counts them.
        data={text === undefined ? towers : findTowers(towers, text)}
        keyExtractor={(tower, index) => `${index} ${tower}`}
        rowHeight={ROW + DOTS}
        renderItem={({ item }) => (
          <Touchable onPress={() => towerPressed(item)} style={styles.row}>
            <NoScaleText value={item} numberOfLines={1} style={styles.tower} />
          </Touchable>
        )}
        ItemSeparatorComponent={Dots}
        style={styles.list}
      />
      <View style={styles.foot}>
        <Icon name="building" size={20} color={Colors.cadmiumGreen} />
        <NoScaleText value={towerData.manually_txt} style={styles.footText} />
        <NoScalePressableText
          value={towerData.manually_txt2}
          onPress={manuallyPressed}
          style={styles.link}
          textStyle={styles.linkText}
        />
      </View>
    </ClosableSheet>
  );
}

const Dots = () => <View style={styles.dots} />;

const styles = StyleSheet.create({
  sheet: tallSheet,
  title: paragraph('bold', 'xLarge'),
  search: { marginVertical: 16 },
  list: { flex: 1 },
  row: { height: ROW, justifyContent: 'center' },
  tower: text('regular', 'medium'),
  dots: { height: DOTS, borderWidth: 1, borderStyle: 'dotted', borderColor: Colors.greyborder1 },
  foot: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    borderTopWidth: 1,
    borderColor: Colors.whiteSeven,
  },
  footText: { flexShrink: 1, ...text('regular', 'regular', Colors.greyishBrownFive) },
  link: { height: 44, justifyContent: 'center' },
  linkText: { ...text('medium', 'regular', Colors.cadmiumGreen), textDecorationLine: 'underline' },
});
