// Right after subscribing: what comes from when, where to, and how it is handed over.
import { useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { CommonHeader } from '@/components/pages/CommonHeader';
import { AddressSection } from '@/components/shared/AddressSection';
import { PreferenceBlock } from '@/components/shared/PreferenceBlock';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { fetchOrderSuccessPrefData } from '@/core/api/cart';
import { Colors } from '@/core/look/Colors';
import { paragraph } from '@/core/look/Fonts';
import { navigate, type ScreenProps } from '@/core/navigation';
import { PREFERENCE_SCREEN } from '@/core/records/cart';
import type { OrderSuccessPreferences } from '@/core/records/order';
import { DeliveryPreferenceUpdateModal } from '@/features/cart/preferences';
import { Icon } from '@/platform/Icon';
import { selectAccessToken, useAppStore } from '@/store';
import { Foot } from '../shared/Foot';
import { look } from '../shared/look';
import { reportInZone } from '../shared/report';
import { fetchTexts, useTexts } from '../shared/texts';
import { SubscribedProduct } from './SubscribedProduct';
import { SuccessBanner } from './SuccessBanner';

export function ActiveSubscription({ navigation, route }: ScreenProps<'ActiveSubscription'>) {
  const { product_info: product, show_pref } = route.params.res;
  const store = useAppStore();
  const texts = useTexts();
  const [preferences, setPreferences] = useState<OrderSuccessPreferences>({});
  const [isLoading, setLoading] = useState(false);
  const [isEditing, setEditing] = useState(false);

  const fetchPreferences = useCallback(async () => {
    const { success, data } = await fetchOrderSuccessPrefData(selectAccessToken(store.getState()));
    setLoading(false);
    if (success && data) setPreferences(data);
  }, [store]);
  useEffect(() => {
    void fetchPreferences();
    fetchTexts(store);
  }, [store, fetchPreferences]);

  const shopOn = () => {
    reportInZone(store, 'Continue_Shopping_Subscription_Success');
    navigation.popToTop();
  };
  const showSubscriptions = () => {
    reportInZone(store, 'mysubscriptions_subscription_success');
    navigation.popToTop();
    navigate('MySubscription');
  };

  return (
    <View style={look.screen}>
      <CommonHeader
        navigation={navigation}
        screenName={texts.activate_subs_header || 'Subscribed'}
        changeStyle
      />
      <ScrollView contentContainerStyle={styles.page}>
        <View style={styles.success}>
          <Icon name="checkFilled" size={52} color={Colors.frogGreen} />
          <NoScaleText value={texts.activate_success_text} style={styles.headline} />
        </View>
        {product && <SubscribedProduct product={product} />}
        {preferences.address_flag ? (
          <View style={[look.card, styles.address]}>
            <AddressSection title={texts.activate_subsc_address_head} />
          </View>
        ) : null}
        {show_pref && preferences.preference_list?.length ? (
          <View style={look.card}>
            <PreferenceBlock data={preferences} isLoading={isLoading} onEdit={() => setEditing(true)} />
          </View>
        ) : null}
        <SuccessBanner
          preferences={preferences}
          nav={navigation}
          onPress={() => reportInZone(store, 'banner_subscription_activation_success')}
        />
      </ScrollView>
      <Foot>
        <Button
          text={texts.activate_btn_text_1 || 'Continue shopping'}
          outlined
          onPress={shopOn}
          testID="ContinueShoppingClicked"
          style={styles.button}
        />
        <Button
          text={texts.activate_btn_text_2 || 'My subscriptions'}
          onPress={showSubscriptions}
          testID="GoToSubsritpionClicked"
          style={styles.button}
        />
      </Foot>
      {isEditing && (
        <DeliveryPreferenceUpdateModal
          screenType={PREFERENCE_SCREEN.SuccessScreen}
          hidePreference={() => setEditing(false)}
          updatePreferenceData={() => {
            setLoading(true);
            void fetchPreferences();
          }}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({
  page: { gap: 14, paddingVertical: 20 },
  success: { alignItems: 'center', gap: 10, paddingHorizontal: 24 },
  headline: { ...paragraph('bold', 'xLarge'), textAlign: 'center' },
  address: { paddingBottom: 16 },
  button: { flex: 1 },
});
