import { memo, useEffect, useRef, useState } from 'react';
import { StyleSheet, Text, View } from 'react-native';
import GoogleMap, { type Details, Marker, Polygon, type Region } from 'react-native-maps';
import { settings } from '@/core/config/settings';
import { Colors } from '@/core/look/Colors';
import { text } from '@/core/look/Fonts';
import placeholder from '@/res/images/map_placeholder.jpg';
import { type MapSociety, type MapView, NAME_WIDTH, namesWithRoom } from './mapNames';
import { isIos } from './os';
import { Picture } from './Picture';

export interface AreaMapProps {
  /** Another record moves the map there. Without one a picture stands in for the map. */
  view?: MapView;
  societies?: MapSociety[];
  /** False: the map keeps still under every finger. */
  isMovable?: boolean;
  /** A hand begins to move the map away from its point. */
  onMove?: () => void;
  /** The map rests where a hand has left it. */
  onRest?: (view: MapView) => void;
  onSocietyPress?: (society: MapSociety) => void;
  /** What screen readers call it; without one it is decoration. */
  label?: string;
}

/** Without its key Google's map ends the app as soon as it is drawn. */
const HAS_MAP = isIos || settings.googleMapsKeyAndroid !== '';
const MOVE_MS = 500;
const NONE: MapSociety[] = [];

/** A map of streets and societies. It fills its place. */
export function AreaMap({ view, ...props }: AreaMapProps) {
  if (view && HAS_MAP) return <Streets {...props} view={view} />;
  return <Picture source={placeholder} style={styles.fill} />;
}

function Streets(props: AreaMapProps & { view: MapView }) {
  const { view, societies = NONE, isMovable = true, onMove, onRest, onSocietyPress, label } = props;
  const map = useRef<GoogleMap>(null);
  const [size, setSize] = useState({ width: 0, height: 0 });
  const [resting, setResting] = useState(view);
  // The map gives a centre back a little beside the one that was set, so that one is kept.
  const now = useRef({ sent: view, place: view, isInHand: false, isTouched: false });

  useEffect(() => {
    if (view === now.current.sent) return;
    now.current = { sent: view, place: view, isInHand: false, isTouched: false };
    map.current?.animateToRegion(regionOf(view, size), MOVE_MS);
  }, [view, size]);

  const take = () => {
    if (now.current.isInHand) return;
    now.current.isInHand = true;
    onMove?.();
  };

  const touch = () => {
    now.current.isTouched = true;
  };

  const rest = (region: Region, { isGesture }: Details) => {
    const { place, isInHand, isTouched } = now.current;
    const pixel = region.latitudeDelta / size.height;
    const isAway =
      Math.abs(region.latitude - place.latitude) > pixel ||
      Math.abs(region.longitude - place.longitude) > pixel * 2;
    // Of gestures, Apple's map tells drags alone: two fingers and a double tap look like an animation.
    const isByHand = isInHand || isGesture || (isIos && isTouched);
    // An animation that the next one has overtaken.
    if (isAway && !isByHand) return;

    const { latitude, longitude } = isAway ? region : place;
    now.current.place = { latitude, longitude, span: region.latitudeDelta };
    now.current.isInHand = false;
    setResting(now.current.place);
    if (isAway || isInHand) onRest?.(now.current.place);
  };

  const named = namesWithRoom(societies, resting, size.height);
  return (
    <View
      style={styles.fill}
      pointerEvents={isMovable ? 'auto' : 'none'}
      onTouchStart={touch}
      // Fingers may be at it when the map is sent elsewhere.
      onTouchMove={touch}
      onLayout={({ nativeEvent }) => setSize(nativeEvent.layout)}
    >
      {size.height > 0 && (
        <GoogleMap
          ref={map}
          accessibilityLabel={label}
          initialRegion={regionOf(view, size)}
          // Else two fingers would pull the map away from under the pin.
          scrollDuringRotateOrZoomEnabled={false}
          rotateEnabled={false}
          pitchEnabled={false}
          toolbarEnabled={false}
          moveOnMarkerPress={false}
          loadingEnabled
          loadingIndicatorColor={Colors.cadmiumGreen}
          onPanDrag={take}
          onRegionChangeComplete={rest}
          style={styles.fill}
        >
          {societies.map((society, index) => (
            <Society key={index} society={society} hasName={named.has(society)} onPress={onSocietyPress} />
          ))}
        </GoogleMap>
      )}
    </View>
  );
}

interface SocietyProps {
  society: MapSociety;
  hasName: boolean;
  onPress?: (society: MapSociety) => void;
}

const Society = memo(({ society, hasName, onPress }: SocietyProps) => {
  const { name, point, outline, isUnderPin } = society;
  // The map keeps a picture of each marker. Left on, it would take new ones all the time.
  const [isNew, setNew] = useState(true);
  // biome-ignore lint/correctness/useExhaustiveDependencies: with another name the marker looks different
  useEffect(() => {
    setNew(true);
    const timer = setTimeout(() => setNew(false), 500);
    return () => clearTimeout(timer);
  }, [hasName, name]);

  return (
    <>
      {outline.length > 0 && (
        <Polygon
          coordinates={outline}
          fillColor={Colors.polygonClr}
          strokeColor={Colors.polygonBorderClr}
          strokeWidth={3}
        />
      )}
      {!isUnderPin && (
        <Marker
          coordinate={point}
          anchor={{ x: 0.5, y: DOT / 2 / MARKER }}
          // The same for Apple's map.
          centerOffset={{ x: 0, y: (MARKER - DOT) / 2 }}
          accessibilityLabel={name}
          tracksViewChanges={isNew}
          onPress={() => onPress?.(society)}
        >
          {/* Apple's map measures the first native view, which would be the dot. */}
          <View collapsable={false} style={styles.marker}>
            <View style={styles.dot} />
            {hasName && (
              <Text numberOfLines={1} allowFontScaling={false} style={styles.name}>
                {name}
              </Text>
            )}
          </View>
        </Marker>
      )}
    </>
  );
});

function regionOf({ latitude, longitude, span }: MapView, size: { width: number; height: number }): Region {
  return { latitude, longitude, latitudeDelta: span, longitudeDelta: (span * size.width) / size.height };
}

const DOT = 14;
const MARKER = 36;

const styles = StyleSheet.create({
  fill: { flex: 1 },
  marker: { width: NAME_WIDTH, height: MARKER, alignItems: 'center' },
  dot: {
    width: DOT,
    height: DOT,
    borderRadius: DOT / 2,
    borderWidth: 4,
    borderColor: Colors.darkSkyBlueTwo,
    backgroundColor: Colors.white,
  },
  name: {
    marginTop: 2,
    paddingHorizontal: 6,
    paddingVertical: 2,
    borderRadius: 4,
    overflow: 'hidden',
    ...text('medium', 'xSmall', Colors.blackDark),
    backgroundColor: Colors.white,
  },
});
