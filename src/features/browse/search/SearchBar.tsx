// The search box, with the way back before it and the way to empty it at its end.
import { useEffect, useRef } from 'react';
import { StyleSheet, type TextInput, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { PlainField } from '@/components/fields/PlainField';
import { useIsKeyboardUp } from '@/components/fields/useIsKeyboardUp';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { COMMON_HEADER_HEIGHT } from '@/core/look/sizes';
import type { ScreenProps } from '@/core/navigation';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import { selectCommonConstant, useAppSelector } from '@/store';
import type { SearchVisit } from './SearchVisit';

/**
 * Counted from the effect after the first render, not from the end of the transition, so a slower
 * transition would still be running when the keyboard comes.
 */
const READY_MS = 1000;

interface SearchBarProps {
  search: SearchVisit;
  navigation: ScreenProps<'Search'>['navigation'];
  goBackHome: () => void;
}

export function SearchBar({ search, navigation, goBackHome }: SearchBarProps) {
  // The text lives in the visit and not in this component, so a tapped suggestion, a clear or a
  // new visit changes the box as well.
  const text = useWatched(search.state, (state) => state.text);
  // While this is null or undefined the field below takes 50 characters; a limit of 0 would be
  // passed on as it is.
  const { searchTextLimit } = useAppSelector(selectCommonConstant);
  const isTyping = useIsKeyboardUp();
  const field = useRef<TextInput>(null);

  useEffect(() => {
    // The keyboard comes once the screen has.
    const timer = setTimeout(() => {
      // Within the delay the customer may have opened another screen over this one, and focusing
      // then would raise the keyboard there.
      if (navigation.isFocused()) field.current?.focus();
    }, READY_MS);
    // A screen that is left before the delay has passed takes its timer along.
    return () => clearTimeout(timer);
  }, [navigation]);

  const goBack = () => {
    goBackHome();
    reportEvent('search-back-clicked');
  };

  // Emptying the visit also stops a waiting pause and drops the answers still under way, so
  // nothing late fills the page again. The focus goes back to the field for the next text.
  const clear = () => {
    search.clear();
    field.current?.focus();
  };

  // The way to empty the box is there only while it holds text. A lone space typed into an empty
  // box isn't stored by the visit, so the button stays away.
  return (
    <View style={styles.bar}>
      {/* The page has no title that could be seen. */}
      <View accessible role="heading" accessibilityLabel="Search" style={styles.title} />
      <Touchable accessibilityLabel="Back" onPress={goBack} style={styles.button}>
        <Icon name="back" size={22} color={Colors.black6} />
      </Touchable>
      <View style={styles.box}>
        <PlainField
          ref={field}
          label="What are you looking for?"
          value={text}
          onChangeText={search.type}
          placeholder={isTyping ? undefined : 'Search'}
          maxLength={searchTextLimit ?? 50}
        />
        {text !== '' && (
          <Touchable accessibilityLabel="Clear" onPress={clear} style={styles.button}>
            <Icon name="close" size={18} color={Colors.greyBlack} />
          </Touchable>
        )}
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  bar: {
    flexDirection: 'row',
    alignItems: 'center',
    height: COMMON_HEADER_HEIGHT,
    paddingRight: 16,
    backgroundColor: Colors.white,
  },
  title: { position: 'absolute', width: 1, height: 1 },
  button: { width: 44, height: 44, alignItems: 'center', justifyContent: 'center' },
  box: {
    flex: 1,
    flexDirection: 'row',
    alignItems: 'center',
    height: 44,
    paddingLeft: 14,
    borderRadius: 10,
    backgroundColor: Colors.whiteSix,
  },
});
