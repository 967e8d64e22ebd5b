// The title bar of the secondary screens: back, the title, and what the screen offers at the right.
import { type ReactNode, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontFamily, FontSize, text } from '@/core/look/Fonts';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import { navigate } from '@/core/navigation';
import { Icon } from '@/platform/Icon';
import type { IconName } from '@/platform/IconPaths';
import { isIos } from '@/platform/os';
import { useAppStore } from '@/store';
import { Touchable } from '../buttons/Touchable';
import { openSearch } from '../shared/openSearch';
import { NetWorkLoggerModal } from '../testers/NetWorkLoggerModal';
import { TestersDoor } from '../testers/TestersDoor';
import { NoScaleText } from '../texts/NoScaleText';

/**
 * The items at the right don't exclude one another: info, the right view, search and the badge
 * each have a condition of their own and are drawn in that order.
 */
interface CommonHeaderProps {
  /**
   * When it's left out, back leads to Home, even if `handleBackPress` is given.
   */
  navigation?: { canGoBack(): boolean; goBack(): void };
  screenName?: string;
  subTitle?: string;
  /** White, with a line below. */
  changeStyle?: boolean;
  /** At the right end. */
  badge?: ReactNode;
  /**
   * A narrow indent takes the place of the button, so that the title doesn't touch the edge.
   */
  hideBackBtn?: boolean;
  /** Takes the place of going back. */
  handleBackPress?: () => void;
  /**
   * Shows the info item, which calls `onClick`: the underlined word "Info" on a white bar, a sign
   * on a green one.
   */
  isShowIcon?: boolean;
  onClick?: () => void;
  /**
   * Nothing of `rightIco`, `rightText` or `rightViewClick` has an effect until this is true.
   */
  isRightView?: boolean;
  /** Either a text, or a sign with what a screen reader calls it. */
  rightText?: string;
  /**
   * Goes before `rightText`: when both are given, only the sign is drawn. `rightLabel` is used
   * with the sign alone, since a text speaks for itself.
   */
  rightIco?: IconName;
  rightLabel?: string;
  rightViewClick?: () => void;
  showSearchIcon?: boolean;
}

export function CommonHeader(props: CommonHeaderProps) {
  const { navigation, screenName, changeStyle: isWhite } = props;
  // The store itself, not a value selected from it: it's handed to `openSearch` on a tap, so the
  // header doesn't redraw when the state changes.
  const store = useAppStore();
  const [showsLog, setShowsLog] = useState(false);
  const color = isWhite ? Colors.black6 : Colors.white;

  // The order of the checks matters. A screen with no history, such as the first one of a link,
  // goes Home before its own handler is asked; with history, the handler replaces `goBack`. An
  // example: `canGoBack()` gives false and `handleBackPress` is set, then `navigate('Home')` runs
  // and the handler doesn't.
  const goBack = () => {
    // A missing `navigation` gives undefined here, which counts as nothing to go back to. Past
    // this line it's sure to exist.
    if (!navigation?.canGoBack()) return navigate('Home');
    if (props.handleBackPress) return props.handleBackPress();
    navigation.goBack();
  };

  // A plain function that returns an element, not a component. As a component declared in here it
  // would be a new type on each draw, and React would build the item anew every time.
  const iconItem = (name: IconName, label?: string, onPress?: () => void) => (
    <Touchable onPress={onPress} accessibilityLabel={label} style={styles.iconItem}>
      <Icon name={name} size={22} color={color} />
    </Touchable>
  );

  // The title takes whatever width the other items leave. The network log is mounted all the time
  // and shown by `showsLog`, which a press let through by `TestersDoor` sets and the dialog's own
  // `onClose` clears.
  return (
    <View style={[styles.bar, isWhite ? styles.white : styles.green]}>
      {props.hideBackBtn ? (
        <View style={styles.indent} />
      ) : (
        <Touchable
          onPress={goBack}
          accessibilityLabel="Back"
          testID="HeaderBackPressLabel"
          style={styles.back}
        >
          <Icon name={isWhite ? 'back' : 'left'} size={isWhite ? 22 : 18} color={color} />
        </Touchable>
      )}
      <TestersDoor role="heading" onPress={() => setShowsLog(true)} style={styles.title}>
        <NoScaleText
          value={screenName}
          numberOfLines={1}
          ellipsizeMode="tail"
          style={isWhite ? styles.whiteTitle : styles.greenTitle}
        />
        {props.subTitle ? <NoScaleText value={props.subTitle} style={styles.subTitle} /> : null}
      </TestersDoor>

      {props.isShowIcon &&
        (isWhite ? (
          <Touchable onPress={props.onClick} style={styles.textItem}>
            <NoScaleText value="Info" style={styles.link} />
          </Touchable>
        ) : (
          iconItem('info', 'Info', props.onClick)
        ))}
      {props.isRightView &&
        (props.rightIco ? (
          iconItem(props.rightIco, props.rightLabel, props.rightViewClick)
        ) : (
          <Touchable onPress={props.rightViewClick} style={styles.textItem}>
            <NoScaleText value={props.rightText} style={isWhite ? styles.link : styles.greenTitle} />
          </Touchable>
        ))}
      {props.showSearchIcon && iconItem('search', 'Search', () => openSearch(store))}
      {props.badge && <View style={styles.badge}>{props.badge}</View>}
      <NetWorkLoggerModal visible={showsLog} onClose={() => setShowsLog(false)} />
    </View>
  );
}

/**
 * The bar's items are 44 high whatever they hold, so a sign of 18 or 22 still has a full area for
 * the finger. The title begins 44 from the left after the back button, or 16 after the indent.
 */
const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center', height: COMMON_HEADER_HEIGHT },
  green: { backgroundColor: Colors.frogGreen, borderBottomLeftRadius: 14, borderBottomRightRadius: 14 },
  white: { backgroundColor: Colors.white, borderBottomWidth: 1, borderColor: Colors.whiteSeven },
  back: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  indent: { width: 16 },
  title: { flex: 1, justifyContent: 'center', height: 44 },
  greenTitle: {
    fontFamily: FontFamily.regular,
    fontSize: isIos ? 13 : FontSize.regular,
    color: Colors.white,
  },
  whiteTitle: { ...text('regular', 'medium'), lineHeight: 18 },
  subTitle: text('regular', 'small', Colors.warmGrey),
  badge: { marginRight: 16 },
  link: { ...text('bold', 'regular'), textDecorationLine: 'underline' },
  iconItem: { width: 60, height: 44, alignItems: 'center', justifyContent: 'center' },
  textItem: {
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 8,
    paddingRight: 16,
  },
});
