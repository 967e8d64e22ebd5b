import { useEffect, useState } from 'react';
import { ActivityIndicator, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import * as Animated from '@/platform/animated';
import { onBackOrEscape } from '@/platform/back';
import { Icon } from '@/platform/Icon';
import { isIos } from '@/platform/os';
import { ActionCreators, selectIsBusy, useAppDispatch, useAppSelector, useAppStore } from '@/store';

/** What is answered by then leaves the screen as it is. */
const VEIL_AFTER_MS = 300;
const FADE_MS = 200;

/** Takes every touch while a request that counts is under way, and soon dims the screen. */
export function ProgressBarComponent() {
  const dispatch = useAppDispatch();
  const store = useAppStore();
  const visible = useAppSelector(
    // Android's splash is still up until `showLoader`.
    (state) => selectIsBusy(state) && (isIos || Boolean(state.localReducer.showLoader)),
  );

  useEffect(() => {
    dispatch(
      selectIsBusy(store.getState()) ? ActionCreators.showProgressBar() : ActionCreators.hideProgressBar(),
    );
  }, [dispatch, store]);

  return visible ? <Progress /> : null;
}

function Progress() {
  const [opacity] = useState(() => new Animated.Value(0));

  useEffect(() => {
    const veil = setTimeout(() => {
      Animated.timing(opacity, { toValue: 1, duration: FADE_MS, onlyFades: true }).start();
    }, VEIL_AFTER_MS);
    const release = onBackOrEscape(() => true);
    return () => {
      clearTimeout(veil);
      release();
    };
  }, [opacity]);

  return (
    // An iPhone lets touches through what can't be seen, so the veil itself can't take them.
    <View role="progressbar" accessibilityLabel="Loading" style={StyleSheet.absoluteFill}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity }]}>
        <View style={styles.loader}>
          <ActivityIndicator size={60} color={Colors.frogGreen} style={StyleSheet.absoluteFill} />
          <Icon name="leaf" size={24} color={Colors.frogGreen} />
        </View>
      </Animated.View>
    </View>
  );
}

const styles = StyleSheet.create({
  dim: { alignItems: 'center', justifyContent: 'center', backgroundColor: Colors.dimTranparent },
  loader: {
    width: 80,
    height: 80,
    borderRadius: 40,
    alignItems: 'center',
    justifyContent: 'center',
    backgroundColor: Colors.white,
  },
});
