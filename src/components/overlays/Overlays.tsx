import { type ReactNode, useEffect, useRef, useState } from 'react';
import { Pressable, StyleSheet, View } from 'react-native';
import { Colors } from '@/core/look/Colors';
import { screenHeight } from '@/core/look/sizes';
import * as Animated from '@/platform/animated';
import { Behind } from '@/platform/Behind';
import { onBackOrEscape } from '@/platform/back';
import { takeFocus } from '@/platform/focus';
import { useKeyboardSpace } from '@/platform/keyboardSpace';
import { useAppStore } from '@/store';
import { Boundary } from '../pages/Boundary';
import { HastyTaps, OwnLayer } from './HastyTaps';
import { closeTopLayer, dropLayer, giveUpLayer, type Layer, useLayers } from './layers';

const MOVE_MS = 220;
/** A finger that was on its way when a sheet came was meant for something else. */
const ON_ITS_WAY_MS = 300;

/** Draws the screens, and above them the sheets, popups and dialogs that are open. */
export function Overlays({ children }: { children: ReactNode }) {
  const layers = useLayers();
  const top = layers.findLast((layer) => !layer.leaving);
  const bottom = useKeyboardSpace(top !== undefined);
  return (
    <HastyTaps layer={top?.id}>
      <Behind covered={top !== undefined}>
        <View style={[StyleSheet.absoluteFill, { bottom }]}>{children}</View>
      </Behind>
      {layers.map((layer) => (
        <Behind key={layer.id} covered={layer !== top}>
          <MovingLayer layer={layer} />
        </Behind>
      ))}
    </HastyTaps>
  );
}

function MovingLayer({ layer }: { layer: Layer }) {
  const { id, leaving = false, placement } = layer;
  const store = useAppStore();
  const [shown] = useState(() => new Animated.Value(0));
  const content = useRef<View>(null);
  const paddingBottom = useKeyboardSpace();
  const [isNew, setNew] = useState(true);

  useEffect(() => {
    const timer = setTimeout(setNew, ON_ITS_WAY_MS, false);
    return () => clearTimeout(timer);
  }, []);

  useEffect(() => {
    const motion = Animated.timing(shown, { toValue: leaving ? 0 : 1, duration: MOVE_MS });
    motion.start(({ finished }) => {
      if (finished && leaving) dropLayer(id);
    });
    return () => motion.stop();
  }, [id, leaving, shown]);

  useEffect(() => {
    if (leaving) return;
    takeFocus(content.current);
    return onBackOrEscape(closeTopLayer);
  }, [leaving]);

  const rise = shown.interpolate({ inputRange: [0, 1], outputRange: [screenHeight / 2, 0] });
  return (
    // A second tap must not reach what the first one has closed.
    <View style={[StyleSheet.absoluteFill, { paddingBottom }]} pointerEvents={leaving ? 'none' : 'auto'}>
      <Animated.View style={[StyleSheet.absoluteFill, styles.dim, { opacity: shown }]}>
        <Pressable
          aria-hidden
          tabIndex={-1}
          testID={layer.outsideTestID}
          style={StyleSheet.absoluteFill}
          onPress={layer.onOutsideTap}
        />
      </Animated.View>
      <Animated.View
        pointerEvents="box-none"
        style={[
          styles[placement],
          { opacity: shown },
          placement === 'bottom' && { transform: [{ translateY: rise }] },
        ]}
      >
        <View
          ref={content}
          role="dialog"
          aria-modal
          accessibilityLabel={layer.label}
          tabIndex={-1}
          pointerEvents="box-none"
          style={placement === 'bottom' ? styles.fit : styles.fill}
        >
          <OwnLayer value={id}>
            <Boundary store={store} instead={() => <GivenUp layer={layer} />}>
              {layer.content}
            </Boundary>
          </OwnLayer>
        </View>
      </Animated.View>
      {isNew && <View collapsable={false} style={StyleSheet.absoluteFill} />}
    </View>
  );
}

/** In place of what can't be drawn: the screen below is free again. */
function GivenUp({ layer }: { layer: Layer }) {
  useEffect(() => giveUpLayer(layer), [layer]);
  return null;
}

const styles = StyleSheet.create({
  dim: { backgroundColor: Colors.dimTranparent },
  bottom: { flex: 1, justifyContent: 'flex-end' },
  center: { flex: 1, padding: 16 },
  full: { flex: 1 },
  fill: { flex: 1, justifyContent: 'center' },
  // Above a keyboard a high sheet has less room.
  fit: { flexShrink: 1 },
});
