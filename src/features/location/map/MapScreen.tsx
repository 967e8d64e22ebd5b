// Chooses the delivery point: the map moves under a pin that stays in the middle.
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { useLater } from '@/components/pages/useLater';
import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { AreaMap } from '@/platform/AreaMap';
import { onBack } from '@/platform/back';
import { selectCommonConstant, useAppSelector, useAppStore } from '@/store';
import { SearchBox } from '../search/SearchBox';
import { createMapVisit, type MapVisit } from './MapVisit';
import { goToPhone, leaveMap, lookAgain, pick, start, takeMap } from './moves';
import { PhoneButton } from './PhoneButton';
import { Pin } from './Pin';
import { PlaceCard } from './PlaceCard';
import { goBackTo, returnTo } from './ways';

/**
 * The import runs when this is called, not when the screen's own module loads.
 */
const fetchSheet = async () => (await import('../search/SearchSheet')).SearchSheet;

export function MapScreen({ navigation, route }: ScreenProps<'GoogleMapComponent' | 'MapMyIndiaComponent'>) {
  const store = useAppStore();
  // The initializer runs once per mounted screen. The visit therefore keeps its identity and the
  // params it began with, even if the route gets others later.
  const [visit] = useState(() => createMapVisit(store, navigation, route.params));
  // Depends on the visit alone, which stays the same object, so a redraw doesn't start it again.
  useEffect(() => start(visit), [visit]);
  useNetworkReturn(() => lookAgain(visit));
  const title = useAppSelector((state) => selectCommonConstant(state).UpdateGoogleMapLocation);
  // The screen that waits for the chosen point, if there is one. Both ways back, the header's and
  // the phone's, use the same value and so lead to the same place.
  const opener = returnTo(visit);

  useEffect(() => {
    // Without an opener no listener is added, and going back works as it does elsewhere.
    if (!opener) return;
    return onBack(() => {
      // This screen stays mounted when another, such as the form for the flat, lies on top of it,
      // and so does its listener. Answering false there leaves the press unclaimed.
      if (!navigation.isFocused()) return false;
      goBackTo(opener, visit);
      return true;
    });
  }, [opener, visit, navigation]);

  return (
    <View style={styles.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={title || 'Choose Delivery Location'}
        changeStyle
        handleBackPress={opener && (() => goBackTo(opener, visit))}
      />
      <View style={styles.map}>
        <Streets visit={visit} />
        <Pin visit={visit} />
        <Search visit={visit} />
        <PhoneButton visit={visit} />
      </View>
      <PlaceCard visit={visit} />
    </View>
  );
}

/**
 * Watches the state in a component of its own, so that a new view or list of societies redraws the
 * map without the header and the card.
 */
function Streets({ visit }: { visit: MapVisit }) {
  const view = useWatched(visit.state, (state) => state.view);
  const societies = useWatched(visit.state, (state) => state.societies);
  const isConfirming = useWatched(visit.state, (state) => state.isConfirming);
  // `confirm` reads the point before it asks the service. Without touches the map can't be dragged
  // off that point while the answer is on its way.
  return (
    <View style={StyleSheet.absoluteFill} pointerEvents={isConfirming ? 'none' : 'auto'}>
      <AreaMap
        view={view}
        societies={societies}
        label="Map"
        onMove={() => takeMap(visit)}
        onRest={(rested) => leaveMap(visit, rested)}
        onSocietyPress={({ point }) => pick(visit, point)}
      />
    </View>
  );
}

/**
 * Holds the box and the sheet it opens. The sheet's component is still missing while it loads, so
 * both it and `isOpen` are checked before drawing.
 */
function Search({ visit }: { visit: MapVisit }) {
  const { state } = visit;
  const isOpen = useWatched(state, ({ isSearching }) => isSearching);
  const SearchSheet = useLater(isOpen, fetchSheet);
  const close = () => state.set({ isSearching: false });
  // A press on the box does nothing while a point is being confirmed. `centre` is read from the
  // state at the time of drawing and isn't watched: a place that changes later doesn't redraw the
  // sheet by itself.
  return (
    <>
      <SearchBox
        onPress={() => !state.now.isConfirming && state.set({ isSearching: true })}
        style={styles.search}
      />
      {isOpen && SearchSheet && (
        <SearchSheet
          phone={visit.phone}
          centre={state.now.place}
          onPick={(point) => pick(visit, point)}
          onPhone={() => void goToPhone(visit)}
          onClose={close}
        />
      )}
    </>
  );
}

/**
 * The search box is placed absolutely and comes after the map in the tree, so it floats above it.
 * The map area takes the height that header and card leave.
 */
const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.white },
  map: { flex: 1, overflow: 'hidden' },
  search: { position: 'absolute', top: 12, left: 16, right: 16 },
});
