import { StyleSheet, View } from 'react-native';
import { Touchable } from '@/components/buttons/Touchable';
import { NoScaleText } from '@/components/texts/NoScaleText';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import { navigate } from '@/core/navigation';
import type { ProductItem } from '@/core/records/product';
import { selectAccessToken, useAppStore } from '@/store';

/** Who delivers is asked on the page that it opens. */
export function SubscribeButton({ item }: { item: ProductItem }) {
  const store = useAppStore();
  const color = item.is_subscribed ? Colors.darkSkyBlueTwo : Colors.white;
  const texts = (
    <>
      <NoScaleText
        value={item.is_subscribed ? 'Subscribed' : 'Subscribe'}
        style={[styles.title, { color }]}
      />
      {item.should_show_subscribed_offer_text ? (
        <NoScaleText value={item.subscribed_offer_text} numberOfLines={1} style={[styles.offer, { color }]} />
      ) : null}
    </>
  );
  if (item.is_subscribed) return <View style={[styles.box, styles.subscribed]}>{texts}</View>;
  const subscribe = () => {
    if (!selectAccessToken(store.getState())) return;
    if (item.subscription_status === 'paused') navigate('MySubscription');
    else navigate('Subscription', { prodId: item.prod_id });
  };
  return (
    <Touchable onPress={subscribe} hitSlop={{ top: 6, bottom: 6, left: 4, right: 4 }} style={styles.box}>
      {texts}
    </Touchable>
  );
}

const styles = StyleSheet.create({
  box: {
    width: 75,
    height: 32,
    borderWidth: 1,
    borderRadius: 6,
    borderColor: Colors.darkSkyBlueTwo,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.darkSkyBlueTwo,
  },
  subscribed: { backgroundColor: Colors.waterBlue },
  title: text('bold', 'small'),
  offer: text('regular', 'xSmall'),
});
