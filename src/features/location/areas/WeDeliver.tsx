// Where we deliver: the areas of a city, each with its localities.
import { useFocusEffect } from '@react-navigation/native';
import { useCallback, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { SkeltonComponent } from '@/components/pages/SkeltonComponent';
import { TryAgain } from '@/components/pages/TryAgain';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import type { ScreenProps } from '@/core/navigation';
import type { ServedCity, ServiceAreas } from '@/core/records/address';
import { createNewest } from '@/core/state/newest';
import { Icon } from '@/platform/Icon';
import { ActionCreators, answerTo, selectAccessToken, useAppStore } from '@/store';
import { CityList } from './CityList';

/**
 * Both the detail and its list of areas may be absent, so each is stripped of undefined before the
 * type of one element can be taken.
 */
type Area = NonNullable<NonNullable<ServiceAreas['city_detail']>['areas']>[number];

export function WeDeliver({ navigation, route }: ScreenProps<'WeDeliver'>) {
  const store = useAppStore();
  // The initialiser runs on the first render alone, so one object serves the whole life of the
  // screen. `ask` depends on it: a fresh one at each render would make a new `ask`, and the focus
  // effect would run again and again.
  const [newest] = useState(createNewest);
  // Three states in one value: undefined draws the grey bars, an answer without `city_detail`
  // draws the retry, and an answer with it draws the areas.
  const [answer, setAnswer] = useState<Partial<ServiceAreas>>();
  // The city last asked for, kept apart from the answer so that a retry repeats the same question
  // even though the answer held no city.
  const [city, setCity] = useState(route.params?.city?.id);
  // Index of the one unfolded area; undefined when all are folded.
  const [open, setOpen] = useState<number>();
  const [isChoosing, setChoosing] = useState(false);

  const ask = useCallback(
    async (city_id?: number) => {
      // City and answer are set before the wait, so the areas of the former city give way to the
      // grey bars at once.
      setCity(city_id);
      setAnswer(undefined);
      // Read at the time of asking, so a changed token is picked up without making a new `ask`.
      const accessToken = selectAccessToken(store.getState());
      const request = ActionCreators.fetchSectors({ accessToken, city_id });
      const areas = await newest.of(answerTo(store, request));
      // An empty result sets nothing, and the bars stay until an ask brings an answer.
      if (areas) setAnswer(areas);
    },
    [store, newest],
  );
  const wanted = route.params?.city?.id;
  // Runs at each focus and when the wanted city changes. It asks for the city of the route, not
  // for one chosen from the list before. `void` keeps the promise from being returned, because an
  // effect may return nothing but a clean-up function.
  useFocusEffect(useCallback(() => void ask(wanted), [ask, wanted]));

  // Until there is an answer the list is empty and no city shows, so the title stands without its
  // button.
  const { city_list: cities = [], city_detail: shown } = answer ?? {};
  const choose = ({ id }: ServedCity) => {
    setChoosing(false);
    void ask(id);
  };

  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Serviceable Areas" changeStyle />
      <View style={styles.top}>
        <NoScaleText value="Where we serve" style={styles.title} />
        {shown?.name && (
          <Touchable
            accessibilityLabel={`${shown.name}, change city`}
            disabled={cities.length < 2}
            onPress={() => setChoosing(true)}
            testID="AreaListLabel"
            style={styles.city}
          >
            <Icon name="pin" size={16} color={Colors.white} />
            <NoScaleText value={shown.name} style={styles.cityName} />
          </Touchable>
        )}
      </View>
      {answer && !shown ? (
        <TryAgain onPress={() => ask(city)} />
      ) : (
        <ScrollView contentContainerStyle={styles.areas}>
          {!answer &&
            [0, 1, 2, 3].map((row) => (
              <SkeltonComponent key={row} height={16} backgroundColor={Colors.lightgray} style={styles.bar} />
            ))}
          {shown?.areas?.map((area, index) => (
            <AreaRow
              key={index}
              area={area}
              isOpen={index === open}
              toggle={() => setOpen(index === open ? undefined : index)}
            />
          ))}
        </ScrollView>
      )}
      {isChoosing && (
        <CityList cities={cities} shown={shown?.name} onChoose={choose} onClose={() => setChoosing(false)} />
      )}
    </View>
  );
}

/**
 * Holds no state of its own, so the parent can keep at most one row open: with row 2 open, a tap
 * on row 3 folds 2 and unfolds 3, and a second tap on 3 folds it as well.
 */
function AreaRow({ area, isOpen, toggle }: { area: Area; isOpen: boolean; toggle: () => void }) {
  return (
    <>
      <Touchable aria-expanded={isOpen} onPress={toggle} style={styles.area}>
        <NoScaleText value={area.name} style={styles.areaName} />
        <Icon name={isOpen ? 'up' : 'down'} size={20} color={Colors.warmGrey} />
      </Touchable>
      {isOpen &&
        area.locality_list?.map(({ name }, index) => (
          <NoScaleText key={index} value={name} style={styles.locality} />
        ))}
      <DashedRule />
    </>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  top: {
    minHeight: 56,
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    paddingHorizontal: 16,
  },
  title: text('bold', 'medium'),
  city: {
    minHeight: 36,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 6,
    paddingHorizontal: 14,
    borderRadius: 18,
    backgroundColor: Colors.cadmiumGreen,
  },
  cityName: text('medium', 'small', Colors.white),
  areas: { paddingHorizontal: 16, paddingBottom: 24 },
  bar: { width: '60%', marginVertical: 16, borderRadius: 8 },
  area: { minHeight: 48, flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  areaName: { flex: 1, ...text('regular', 'regular') },
  locality: { paddingBottom: 10, ...text('regular', 'small', Colors.warmGrey) },
});
