/*
 * Draws the bar over the profile's picture and, when the remote switch allows deletion, an options
 * button with its menu. mayDelete starts false, so the button appears only after the configuration
 * has been read. The button and a press outside the menu both go through toggleMenu, which also
 * closes the name field, while the menu's one item goes to openDeletion.
 */
import { ActivityIndicator, Pressable, StyleSheet } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { type Bar, BarOverPicture, BarSigns } from '@/components/pages/BarOverPicture';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { openDeletion, type ProfileVisit, toggleMenu } from './ProfileVisit';

interface ProfileHeaderProps {
  visit: ProfileVisit;
  navigation: ScreenProps<'Profile'>['navigation'];
  bar: Bar;
}

export function ProfileHeader({ visit, navigation, bar }: ProfileHeaderProps) {
  const { isMenuOpen, mayDelete } = useWatched(visit.state, (now) => now);
  return (
    <>
      <BarSigns names={mayDelete ? ['back', 'more'] : ['back']} />
      <BarOverPicture bar={bar}>
        <CommonHeader
          navigation={navigation}
          screenName="Profile Details"
          changeStyle
          isRightView={mayDelete}
          rightIco="more"
          rightLabel="Options"
          rightViewClick={() => toggleMenu(visit)}
        />
      </BarOverPicture>
      {isMenuOpen && <Menu visit={visit} />}
    </>
  );
}

/**
 * The Pressable fills the space behind the item and catches presses outside it, hidden from screen
 * readers and the tab order. It must stand before the item, since a later sibling lies on top and
 * would take the item's presses.
 */
function Menu({ visit }: { visit: ProfileVisit }) {
  // The item stays pressable while busy, as openDeletion itself ignores a second call. The menu
  // stays open too: openDeletion goes on only if it is still open when the answer comes.
  const isBusy = useWatched(visit.state, (now) => now.isDeletionOpening);
  return (
    <>
      <Pressable
        aria-hidden
        tabIndex={-1}
        onPress={() => toggleMenu(visit)}
        style={StyleSheet.absoluteFill}
      />
      <Touchable aria-busy={isBusy} onPress={() => void openDeletion(visit)} style={styles.menu}>
        {isBusy ? (
          <ActivityIndicator size={20} color={Colors.greyishBrownFive} />
        ) : (
          <Icon name="trash" size={20} color={Colors.greyishBrownFive} />
        )}
        <NoScaleText value="Delete Account" style={styles.menuText} />
      </Touchable>
    </>
  );
}

const styles = StyleSheet.create({
  menu: {
    position: 'absolute',
    top: COMMON_HEADER_HEIGHT,
    right: 12,
    minHeight: 48,
    flexDirection: 'row',
    alignItems: 'center',
    gap: 10,
    paddingHorizontal: 16,
    borderRadius: 12,
    backgroundColor: Colors.white,
    boxShadow: `0 2px 10px ${Colors.veryLightBlack}`,
  },
  menuText: text('medium', 'regular'),
});
