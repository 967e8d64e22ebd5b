// Refer and earn: what a neighbour brings, the code, and the way to WhatsApp.
import { useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { Button } from '@/components/buttons/Button';
import { asData, useAskedOnce } from '@/components/pages/useAskedOnce';
import { reportEvent } from '@/core/analytics/AnalyticsEvent';
import { referAndEarnNewApi } from '@/core/api/referral';
import { Colors } from '@/core/look/Colors';
import { type ReferHomeInfo, type ReferralSchemeProduct, Scheme_Type } from '@/core/records/referral';
import { onBack } from '@/platform/back';
import { ActionCreators, selectUser, useAppStore } from '@/store';
import { invite } from './invite';
import { ReferHeader } from './ReferHeader';
import { SchemePlaceholder } from './schemes/Scheme';
import { SchemeView } from './schemes/SchemeView';

export function ReferralComponent() {
  const store = useAppStore();
  const info = useAskedOnce(asData(referAndEarnNewApi)) ?? null;
  const [chosen, setChosen] = useState<ReferralSchemeProduct>();
  const selectedItem = chosen ?? info?.scheme_json?.product_data?.findLast(({ is_selected }) => is_selected);
  const [isInviting, setInviting] = useState(false);

  useEffect(() => {
    reportEvent('referral-screen');
  }, []);

  useEffect(
    () =>
      onBack(() => {
        if (store.getState().localReducer.isFromPlaystore) {
          store.dispatch(ActionCreators.isRatingFromPlaystore(false));
        }
        return false;
      }),
    [store],
  );

  const referNow = () => {
    const state = store.getState();
    const user = selectUser(state);
    const isProduct = info?.scheme_type === Scheme_Type.PRODUCT_TYPE;
    const gift = isProduct ? selectedItem : undefined;
    reportEvent('refer_now_click', {
      zone_polygon_id: state.appReducer.agentDetail?.agent_info?.zone_polygon_id,
      customer_id: String(user?.user_context?.consumer_id),
      scheme_type: info?.scheme_type,
      prod_id: gift?.prod_id,
      combo_id: gift?.combo_id,
      prod_name: gift?.prod_name,
    });
    setInviting(true);
    void invite((isProduct ? gift : info) ?? {}).then(() => setInviting(false));
  };

  return (
    <View style={styles.screen}>
      <ReferHeader data={info} />
      <ScrollView bounces={false} showsVerticalScrollIndicator={false}>
        {info ? (
          <SchemeView info={info} selectedItem={selectedItem} setSelectedItem={setChosen} />
        ) : (
          <SchemePlaceholder />
        )}
      </ScrollView>
      {info && (
        <View style={styles.bar}>
          <Button
            testID="referNowTouchablelabel"
            text={info.btn_text || 'Refer Now'}
            disabled={!canClickRefer(info)}
            isBusy={isInviting}
            onPress={referNow}
          />
        </View>
      )}
    </View>
  );
}

/** With every gift out of stock there is nothing to promise. */
function canClickRefer({ scheme_type, scheme_json }: ReferHomeInfo): boolean {
  if (scheme_type !== Scheme_Type.PRODUCT_TYPE) return true;
  return Boolean(scheme_json?.product_data?.some(({ not_in_stock }) => !not_in_stock));
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: Colors.greenBackGround },
  bar: { padding: 12, borderTopWidth: 1, borderColor: Colors.whiteSeven, backgroundColor: Colors.white },
});
