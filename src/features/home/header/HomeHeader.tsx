// The green row above the feed: the menu, the way to the search, and the customer's money.
import { memo } from 'react';
import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { Colors } from '@/core/look/Colors';
import { Icon } from '@/platform/Icon';
import type { HomeVisit } from '../HomeVisit';
import { openMenu } from '../links/taps';
import { HEADER_HEIGHT, SearchBar } from './SearchBar';

export const HomeHeader = memo(function HomeHeader({ home }: { home: HomeVisit }) {
  return (
    <View style={styles.row}>
      {/* The page has no title that could be seen. */}
      <View accessible role="heading" accessibilityLabel="Home" style={styles.title} />
      <Touchable
        accessibilityLabel="Menu"
        testID="HamburgerMenuTouchable"
        onPress={() => openMenu(home)}
        style={styles.menu}
      >
        <Icon name="menu" size={24} color={Colors.white} />
      </Touchable>
      <SearchBar home={home} />
    </View>
  );
});

const styles = StyleSheet.create({
  row: { flexDirection: 'row', backgroundColor: Colors.cadmiumGreen },
  title: { position: 'absolute', width: 1, height: 1 },
  menu: { width: 48, height: HEADER_HEIGHT, alignItems: 'center', justifyContent: 'center' },
});
