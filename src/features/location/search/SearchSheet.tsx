// Finds a place by its name, among the societies nearby, or by the phone's position.
import { useEffect, useRef, useState } from 'react';
import { ActivityIndicator, ScrollView, StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { DashedRule } from '@/components/marks/DashedRule';
import { Sheet } from '@/components/overlays';
import { TryAgain } from '@/components/pages/TryAgain';
import { useNetworkReturn } from '@/components/pages/useNetworkReturn';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { Colors } from '@/core/look/Colors';
import { paragraph, text } from '@/core/look/Fonts';
import { screenHeight } from '@/core/look/sizes';
import type { Coordinates } from '@/core/records/address';
import { useWatched } from '@/core/state/watched';
import { Icon } from '@/platform/Icon';
import type { IconName } from '@/platform/IconPaths';
import { useAppStore } from '@/store';
import { pointIn } from '../lookup/place';
import { useTexts } from '../texts';
import { SearchField } from './SearchField';
import { createSearchVisit, find, isSearchable, lookAround } from './SearchVisit';

interface SearchSheetProps {
  /** The phone's position, as far as it is known. */
  phone?: Coordinates;
  /** Without that, places around this one go before others. */
  centre?: Coordinates;
  onPick: (point: Coordinates) => void;
  /** The customer wants to go where the phone is. */
  onPhone: () => void;
  onClose: () => void;
}

export function SearchSheet({ phone, centre, onPick, onPhone, onClose }: SearchSheetProps) {
  const store = useAppStore();
  const [search] = useState(() => createSearchVisit(store, phone ?? centre));
  const [start] = useState(phone);
  const { text, found, isAsking, isLost, here, nearby, picked } = useWatched(search.state, (state) => state);
  const isOpen = useRef(true);
  const { loc_txt } = useTexts();

  useEffect(() => {
    void lookAround(search, start);
    return () => {
      isOpen.current = false;
    };
  }, [search, start]);

  useNetworkReturn(search.tryAgain);

  const close = (then: () => void) => {
    onClose();
    then();
  };

  const goToPhone = () => {
    reportEvent('Current location click', { source: 'Delivery Location screen' });
    close(onPhone);
  };

  return (
    <Sheet label="Select location" onClose={onClose} staysOnOutsideTap style={styles.sheet}>
      <View style={styles.header}>
        <NoScaleText value="Select location" style={styles.title} />
        <Touchable
          accessibilityLabel="Close"
          testID="crossIconAddressScreenlabel"
          hitSlop={12}
          onPress={onClose}
        >
          <Icon name="close" size={20} color={Colors.black6} />
        </Touchable>
      </View>
      <View style={styles.search}>
        <SearchField
          value={text}
          onChangeText={search.type}
          label={loc_txt}
          testID="selectdeliverylocation"
          placeholder={loc_txt}
          maxLength={50}
          autoFocus
          returnKeyType="search"
          {...(search.provider.isMmi && { keyboardType: 'default' })}
        >
          {isAsking && <ActivityIndicator size={18} color={Colors.frogGreen} />}
          {text !== '' && (
            <Touchable accessibilityLabel="Clear" hitSlop={12} onPress={() => search.type('')}>
              <Icon name="close" size={16} color={Colors.warmGrey} />
            </Touchable>
          )}
        </SearchField>
      </View>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerStyle={styles.list}>
        <Row icon="locate" title="Use your current location" text={here} onPress={goToPhone} />
        {here !== '' && <DashedRule />}
        {found.map((suggestion) => (
          <Row
            key={suggestion.id}
            icon="pin"
            title={suggestion.title}
            text={suggestion.text}
            isBusy={suggestion === picked}
            onPress={async () => {
              const point = await find(search, suggestion);
              if (point && isOpen.current) close(() => onPick(point));
            }}
          />
        ))}
        {found.length === 0 && isLost && (
          <TryAgain message="We can't search just now." onPress={search.tryAgain} />
        )}
        {found.length === 0 && !isLost && isSearchable(text) && (
          <NoScaleText
            value={isAsking ? 'Searching...' : `Nothing found for “${text}”. Try another name.`}
            role="status"
            style={styles.status}
          />
        )}
        {found.length === 0 && here !== '' && nearby.length > 0 && (
          <>
            <NoScaleText value="Nearby locations" style={styles.heading} />
            {nearby.map(({ name, location }, index) => {
              const point = pointIn(location?.coordinates?.[0]);
              return (
                <Row
                  key={index}
                  icon="building"
                  title={name}
                  onPress={() => point && close(() => onPick(point))}
                />
              );
            })}
          </>
        )}
      </ScrollView>
    </Sheet>
  );
}

interface RowProps {
  icon: IconName;
  title?: string;
  text?: string;
  isBusy?: boolean;
  onPress: () => void;
}

function Row({ icon, title, text, isBusy = false, onPress }: RowProps) {
  return (
    <Touchable onPress={onPress} aria-busy={isBusy} style={styles.row}>
      <Icon name={icon} size={20} color={icon === 'locate' ? Colors.cadmiumGreen : Colors.warmGrey} />
      <View style={styles.texts}>
        <NoScaleText value={title} style={[styles.rowTitle, icon === 'locate' && styles.here]} />
        {text ? <NoScaleText value={text} numberOfLines={2} style={styles.rowText} /> : null}
      </View>
      {isBusy && <ActivityIndicator color={Colors.frogGreen} />}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  sheet: { height: screenHeight * 0.85, paddingTop: 20 },
  header: { flexDirection: 'row', justifyContent: 'space-between', paddingHorizontal: 16, marginBottom: 16 },
  title: text('bold', 'large'),
  search: { paddingHorizontal: 16 },
  list: { paddingHorizontal: 16, paddingTop: 8, paddingBottom: 24 },
  status: { paddingVertical: 16, ...paragraph('regular', 'regular', Colors.greyishBrownFive) },
  heading: { marginTop: 16, marginBottom: 4, ...text('bold', 'regular') },
  row: { minHeight: 52, flexDirection: 'row', alignItems: 'center', gap: 12, paddingVertical: 8 },
  texts: { flex: 1, gap: 2 },
  rowTitle: paragraph('medium', 'regular'),
  here: { color: Colors.cadmiumGreen },
  rowText: { ...text('regular', 'small', Colors.greyishBrownFive), lineHeight: 17 },
});
