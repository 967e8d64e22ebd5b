import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import placeholder from '@/res/images/map_placeholder.jpg';
import type { AreaMapProps } from './AreaMap';
import { neededCode } from './newBuild';
import { Picture } from './Picture';
import type { openStreets, StreetsProps } from './streets';

const TRY_AGAIN_MS = 2000;

/** A map of streets and societies. It fills its place. */
export function AreaMap({ view, ...props }: AreaMapProps) {
  if (view) return <Streets {...props} view={view} />;
  return <Picture source={placeholder} style={styles.fill} />;
}

function Streets(props: StreetsProps) {
  const { view, societies, label } = props;
  const box = useRef<HTMLDivElement>(null);
  const [streets, setStreets] = useState<ReturnType<typeof openStreets>>();
  const latest = useRef(props);
  latest.current = props;

  useEffect(() => {
    let close = () => {};
    let timer: ReturnType<typeof setTimeout>;
    let isGone = false;
    const attempt = () =>
      neededCode(import('./streets')).then(
        (code) => {
          if (isGone) return;
          const opened = code.openStreets(box.current!, latest);
          close = opened.close;
          setStreets(opened);
        },
        () => {
          if (!isGone) timer = setTimeout(attempt, TRY_AGAIN_MS);
        },
      );
    attempt();
    return () => {
      isGone = true;
      clearTimeout(timer);
      close();
    };
  }, []);
  useEffect(() => streets?.send(view), [streets, view]);
  useEffect(() => streets?.draw(societies ?? []), [streets, societies]);

  return (
    <View style={styles.ground}>
      <div ref={box} className="area-map" role="application" aria-label={label} aria-hidden={!label} />
    </View>
  );
}

const styles = StyleSheet.create({
  fill: { flex: 1 },
  // Shows until the map's code and its first tiles have come.
  ground: { flex: 1, backgroundColor: '#f2efe9' },
});
