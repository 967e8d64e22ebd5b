import { useEffect } from 'react';
import { StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { FontSize, text } from '@/core/look/Fonts';
import { Icon } from '@/platform/Icon';
import { saidAtOnce } from '@/platform/saidAtOnce';
import { ActionCreators, useAppDispatch, useAppSelector } from '@/store';
import { Touchable } from '../buttons/Touchable';
import { HtmlComponent } from '../texts/HtmlComponent';
import { NoScaleText } from '../texts/NoScaleText';
import { useToastPlace } from './useToastPlace';

const PHASE_MS = 8000;

/** Confirms a subscription or an order: a tick, a heading, a text and a cross to close it early. */
export function SubscriptionToastComponent() {
  const dispatch = useAppDispatch();
  const toast = useAppSelector((state) => state.appReducer.subscriptionSnackBar);
  const appConfig = useAppSelector((state) => state.appReducer.appConfig);
  const place = useToastPlace(20);
  const hide = () => dispatch(ActionCreators.hideSubscriptionSnackBar());

  useEffect(() => {
    if (!toast) return;
    const usual = Number(appConfig?.remote_constants?.subscription_constant?.toast_duration);
    const end = setTimeout(
      () => dispatch(ActionCreators.hideSubscriptionSnackBar()),
      2 * (toast.duration || usual || PHASE_MS),
    );
    return () => clearTimeout(end);
  }, [toast, appConfig, dispatch]);

  // Raised while something is shared from it: it only keeps its time.
  if (!toast || toast.isfromWhatsappShare) return null;
  return (
    <View {...saidAtOnce} pointerEvents="box-none" style={[styles.row, place]}>
      <View style={[styles.tab, { backgroundColor: toast.leftBgcolor || Colors.lightskyblue2 }]}>
        <Icon name="check" size={16} color={Colors.mediumGreen} />
      </View>
      <View style={[styles.body, { backgroundColor: toast.bgcolor || Colors.apple }]}>
        {toast.head ? (
          <NoScaleText value={toast.head} style={[styles.head, { color: toast.headClr || Colors.black }]} />
        ) : null}
        {toast.htmlmsg ? (
          <HtmlComponent
            data={toast.htmlmsg}
            textColor={toast.txtcolor || Colors.white}
            fontSize={FontSize.small}
          />
        ) : null}
        <Touchable accessibilityLabel="Close" hitSlop={10} onPress={hide} style={styles.close}>
          <Icon name="close" size={14} color={Colors.white} />
        </Touchable>
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  row: {
    position: 'absolute',
    left: 0,
    right: 5,
    minHeight: 50,
    paddingHorizontal: 16,
    flexDirection: 'row',
  },
  tab: {
    width: 28,
    alignItems: 'center',
    justifyContent: 'center',
    borderWidth: 1,
    borderRightWidth: 0,
    borderColor: Colors.lightskyblue2,
    borderTopLeftRadius: 10,
    borderBottomLeftRadius: 10,
  },
  body: {
    flex: 1,
    justifyContent: 'center',
    paddingHorizontal: 10,
    paddingVertical: 12,
    borderWidth: 1,
    borderLeftWidth: 0,
    borderColor: Colors.lightskyblue2,
    borderTopRightRadius: 10,
    borderBottomRightRadius: 10,
  },
  head: text('bold', 14),
  close: {
    position: 'absolute',
    top: -11,
    right: -11,
    width: 24,
    height: 24,
    borderRadius: 12,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.lightBlack,
  },
});
