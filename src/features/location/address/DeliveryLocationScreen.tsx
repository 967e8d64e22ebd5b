// The saved address, and the way to another one.
import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { Colors } from '@/core/look/Colors';
import type { ScreenProps } from '@/core/navigation';
import { whenConnected } from '@/core/state/connection';
import { ActionCreators, selectAccessToken, selectAddress, useAppSelector, useAppStore } from '@/store';
import { openMap } from '../map/openMap';
import { AddressCardComponent } from './AddressCardComponent';
import { canChangeAddress } from './canChangeAddress';
import { UnderMap } from './UnderMap';

export function DeliveryLocationScreen({ navigation, route }: ScreenProps<'DeliveryLocationScreen'>) {
  const store = useAppStore();
  const address = useAppSelector(selectAddress) ?? {};
  useEffect(
    () =>
      whenConnected(() => {
        store.dispatch(ActionCreators.fetchAddressDetailRequest(selectAccessToken(store.getState())));
      }),
    [store],
  );

  const toMap = () => {
    if (!canChangeAddress(store)) return;
    const isFromProfileScreen = route.params?.isFromProfileScreen;
    openMap(store, { mapProps: { isFromUpdateProfile: true }, fromSearch: false, isFromProfileScreen });
  };
  return (
    <View style={styles.screen}>
      <CommonHeader navigation={navigation} screenName="Delivery Location" changeStyle />
      <UnderMap point={address}>
        <AddressCardComponent address={address} onEdit={toMap} />
      </UnderMap>
    </View>
  );
}

const styles = StyleSheet.create({ screen: { flex: 1, backgroundColor: Colors.white } });
