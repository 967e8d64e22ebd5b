// Over the picture only its signs can be seen; as the page moves up, the white bar takes their place.
import { useEffect } from 'react';
import { ActivityIndicator, Pressable, StyleSheet, View, type ViewStyle } from 'react-native';
import { CommonHeader } from '@/components/CommonHeader';
import { NoScaleText } from '@/components/NoScaleText';
import { Touchable } from '@/components/Touchable';
import { Colors } from '@/core/Colors';
import { FontFamily, FontSize } from '@/core/Fonts';
import type { ScreenProps } from '@/core/navigation';
import { COMMON_HEADER_HEIGHT } from '@/core/sizes';
import { useWatched } from '@/core/watched';
import * as Animated from '@/platform/animated';
import { Icon } from '@/platform/Icon';
import type { IconName } from '@/platform/IconPaths';
import { openDeletion, type ProfileVisit, toggleMenu } from './ProfileVisit';

interface ProfileHeaderProps {
  visit: ProfileVisit;
  navigation: ScreenProps<'Profile'>['navigation'];
  /** How far up the page is. */
  offset: Animated.Value;
}

/**
 * Offsets at which the bar's opacity is fixed: it climbs from 0.011 to 1 over the first 100, about
 * 0.51 at 50, and the far last stop keeps it at 1 from there on.
 */
const FADED = [0, 100, 100_000];

/**
 * The bar lies above the signs and takes the taps even while it is nearly invisible, so a sign
 * must stand where the bar has its button. The sign for more and the bar's right button both hang
 * on mayDelete, so neither shows without the other.
 */
export function ProfileHeader({ visit, navigation, offset }: ProfileHeaderProps) {
  const { isMenuOpen, mayDelete } = useWatched(visit.state, (now) => now);

  // Any move of the page closes the menu. The listener goes when the offset or the visit changes
  // or the header is taken down, or else an old one would go on writing to its visit.
  useEffect(() => {
    const listener = offset.addListener(() => visit.state.set({ isMenuOpen: false }));
    return () => offset.removeListener(listener);
  }, [offset, visit]);

  return (
    <>
      <Sign name="back" style={styles.left} />
      {mayDelete && <Sign name="more" style={styles.right} />}
      {/* It is there all the time, since an iPhone takes no taps on what can't be seen at all. */}
      <Animated.View
        style={[
          styles.bar,
          { opacity: offset.interpolate({ inputRange: FADED, outputRange: [0.011, 1, 1] }) },
        ]}
      >
        <CommonHeader
          navigation={navigation}
          screenName="Profile Details"
          changeStyle
          isRightView={mayDelete}
          rightIco="more"
          rightLabel="Options"
          rightViewClick={() => toggleMenu(visit)}
        />
      </Animated.View>
      {isMenuOpen && <Menu visit={visit} />}
    </>
  );
}

/** The bar has the same one at this place, and takes the taps. */
const Sign = ({ name, style }: { name: IconName; style: ViewStyle }) => (
  <View aria-hidden style={[styles.sign, style]}>
    <Icon name={name} size={22} />
  </View>
);

/**
 * Drawn only while the menu is open. The unseen Pressable fills the space behind it, so that a tap
 * beside the menu closes it; it has to come before the menu's own row, or it would lie above that
 * and catch its taps.
 */
function Menu({ visit }: { visit: ProfileVisit }) {
  // Only the flag is watched here. While it is set, a spinner of the icon's size takes the icon's
  // place, so the row keeps its width.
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

/**
 * The sign's top centres its height of 30 in the header: a header of 50 would give 10. Its radius
 * is half its side, which makes it a circle.
 */
const styles = StyleSheet.create({
  bar: { position: 'absolute', top: 0, left: 0, right: 0 },
  sign: {
    position: 'absolute',
    top: (COMMON_HEADER_HEIGHT - 30) / 2,
    width: 30,
    height: 30,
    borderRadius: 15,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
  left: { left: 7 },
  right: { right: 12 },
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
  menuText: { fontFamily: FontFamily.medium, fontSize: FontSize.regular, color: Colors.black6 },
});
