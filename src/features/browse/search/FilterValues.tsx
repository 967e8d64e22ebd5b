import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PlainField } from '@/components/fields/PlainField';
import { List } from '@/components/lists/List';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { IMG_TAVESCO_URL } from '@/core/config/AppUrls';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { FilterChip, FilterValue } from '@/core/records/browse';
import { Icon } from '@/platform/Icon';
import { hideKeyboard } from '@/platform/keyboard';
import { Picture } from '@/platform/Picture';
import { type Filter, isAmong } from './filters';

const DEFAULT_ICON = `${IMG_TAVESCO_URL}images/brand_default.png`;

interface FilterValuesProps {
  group: FilterChip;
  ticked: Filter[];
  onPress: (value: FilterValue) => void;
}

/** The values of one group, and a box to find one by its name. */
export function FilterValues({ group, ticked, onPress }: FilterValuesProps) {
  const [text, setText] = useState('');
  // What was typed for one group doesn't hide values of another.
  const [typedFor, setTypedFor] = useState('');
  const wanted = typedFor === group.title ? text.toLowerCase() : '';
  const values = (group.data ?? []).filter(({ title }) => title.toLowerCase().includes(wanted));
  return (
    <View style={styles.column}>
      <View style={styles.box}>
        <PlainField
          label={`Search ${group.title}`}
          value={text}
          onChangeText={(typed) => {
            setText(typed);
            setTypedFor(group.title);
          }}
          placeholder="Search"
        />
        {text === '' ? (
          <Icon name="search" size={16} color={Colors.warmGrey} />
        ) : (
          <Touchable
            accessibilityLabel="Clear"
            hitSlop={10}
            onPress={() => {
              setText('');
              hideKeyboard();
            }}
          >
            <Icon name="close" size={16} color={Colors.greyBlack} />
          </Touchable>
        )}
      </View>
      <List
        data={values}
        keyExtractor={({ title }) => title}
        extraData={ticked}
        initialNumToRender={12}
        renderItem={({ item }) => (
          <Value
            value={item}
            isTicked={isAmong(ticked, item)}
            onPress={() => {
              hideKeyboard();
              onPress(item);
            }}
          />
        )}
      />
    </View>
  );
}

function Value({ value, isTicked, onPress }: { value: FilterValue; isTicked: boolean; onPress: () => void }) {
  const { title, icon, doc_count } = value;
  return (
    <Touchable role="checkbox" aria-checked={isTicked} onPress={onPress} style={styles.value}>
      {icon !== undefined && (
        <Picture
          source={icon ? IMG_TAVESCO_URL + icon : DEFAULT_ICON}
          fallback={DEFAULT_ICON}
          fit="contain"
          placeholder={false}
          style={styles.icon}
        />
      )}
      <NoScaleText value={title} numberOfLines={1} style={styles.title} />
      <NoScaleText value={`(${doc_count ?? 0})`} style={styles.count} />
      <View style={[styles.tick, isTicked && styles.ticked]}>
        {isTicked && <Icon name="check" size={12} strokeWidth={3} color={Colors.white} />}
      </View>
    </Touchable>
  );
}

const styles = StyleSheet.create({
  column: { flex: 1, paddingTop: 12 },
  box: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 40,
    marginHorizontal: 12,
    marginBottom: 4,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: Colors.whiteSix,
  },
  value: { flexDirection: 'row', alignItems: 'center', gap: 6, minHeight: 44, paddingHorizontal: 16 },
  icon: { width: 28, height: 28, borderRadius: 4 },
  title: { flexShrink: 1, ...text('regular', 'regular') },
  count: { flexGrow: 1, ...text('regular', 'xSmall', Colors.warmGrey) },
  tick: {
    width: 16,
    height: 16,
    borderWidth: 1,
    borderRadius: 4,
    borderColor: Colors.greyishTwo,
    alignItems: 'center',
    justifyContent: 'center',
  },
  ticked: { borderColor: Colors.frogGreen, backgroundColor: Colors.frogGreen },
});
