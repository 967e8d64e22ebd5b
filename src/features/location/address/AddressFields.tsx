// What the customer fills in to complete an address.
import { useRef } from 'react';
import { type LayoutChangeEvent, StyleSheet, type TextInput, View } from 'react-native';
import { NoScalePressableText, NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { useAppSelector } from '@/store';
import { AddressField } from './AddressField';
import { type AddressForm, chooseTower, type Field, picksTower, typeInto, typeTower } from './form';
import { SlotView } from './SlotView';
import { TowerListView } from './TowerListView';

interface AddressFieldsProps {
  form: AddressForm;
  /** The customer begins to type, in a field that ends so far down. */
  onFocus: (end: number) => void;
}

export function AddressFields({ form, onFocus }: AddressFieldsProps) {
  const { labels, state } = form;
  const now = useWatched(state, (all) => all);
  const consumerName = useAppSelector(({ appReducer }) => appReducer.drawerData?.consumer_info?.name);
  const first = useRef<TextInput>(null);
  const second = useRef<TextInput>(null);
  const ends = useRef<Partial<Record<Field, number>>>({});
  const toFirst = useRef<ReturnType<typeof setTimeout>>(undefined);
  const isPicked = picksTower(now);
  const openTowers = () => state.set({ isChoosingTower: true });

  const typeItself = () => {
    typeTower(form);
    // Once the list is gone, unless the customer types elsewhere by then.
    toFirst.current = setTimeout(() => first.current?.focus(), 300);
  };

  const field = (name: Field) => ({
    label: labels[name],
    error: now.missing.includes(name) ? `Please enter ${name === 'name' ? 'the name*' : labels[name]}` : '',
    onChangeText: (text: string) => typeInto(form, name, text),
    onLayout({ nativeEvent: { layout } }: LayoutChangeEvent) {
      ends.current[name] = layout.y + layout.height;
    },
    onFocus() {
      clearTimeout(toFirst.current);
      onFocus(ends.current[name] ?? 0);
    },
  });

  return (
    <View style={styles.fields}>
      <AddressField
        {...field('name')}
        value={now.name ?? consumerName ?? ''}
        maxLength={50}
        testID="nameTextInputLabel"
        returnKeyType={isPicked ? 'done' : 'next'}
        submitBehavior={isPicked ? 'blurAndSubmit' : 'submit'}
        onSubmitEditing={() => first.current?.focus()}
      />
      <AddressField
        {...field('flat_no')}
        ref={first}
        value={now.flat_no}
        maxLength={60}
        testID="HouseTextInputLabel"
        returnKeyType="next"
        submitBehavior="submit"
        onSubmitEditing={() => second.current?.focus()}
        onChoose={isPicked ? openTowers : undefined}
      />
      <AddressField
        {...field('block')}
        ref={second}
        value={now.block}
        maxLength={60}
        testID="TowerTextInputLabel"
        returnKeyType="done"
      />
      <SlotView form={form} />
      {now.towers && now.typesTower && (
        <View style={styles.note}>
          <Icon name="building" size={20} color={Colors.cadmiumGreen} />
          <NoScaleText value={now.towers.choose_tower} style={styles.text} />
          <NoScalePressableText
            value={now.towers.choose_tower2}
            onPress={openTowers}
            style={styles.link}
            textStyle={styles.linkText}
          />
        </View>
      )}
      {now.towers && now.isChoosingTower && (
        <TowerListView
          towerData={now.towers}
          towerPressed={(tower) => chooseTower(form, tower)}
          manuallyPressed={typeItself}
          onClose={() => state.set({ isChoosingTower: false })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  fields: { gap: 18, paddingTop: 8 },
  note: {
    minHeight: 44,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 8,
    paddingHorizontal: 12,
    borderRadius: 10,
    backgroundColor: Colors.greenBackGround,
  },
  text: { flexShrink: 1, ...text('regular', 'small', Colors.greyishBrownFive) },
  link: { height: 44, justifyContent: 'center' },
  linkText: { ...text('medium', 'small', Colors.cadmiumGreen), textDecorationLine: 'underline' },
});
