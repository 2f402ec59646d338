import { useEffect, useRef, useState, type ReactElement } from 'react';
import { AccessibilityInfo, useWindowDimensions, View } from 'react-native';
import NativeMap, { Marker, PROVIDER_GOOGLE, type Region } from 'react-native-maps';
import { columnWidth } from '@/platform/frame/columnWidth';
import { clustersOf, tileSize, type MapPin, type PinSpot } from './mapClusters';

export interface MapViewProps<Pin extends MapPin> {
  pins: readonly Pin[];
  /** The middle of the map, and its width in degrees. */
  start: { latitude: number; longitude: number; span: number };
  greatestZoom: number;
  /** Called for a cluster at the greatest zoom. Without it there are none: pins of one place stand side by side. */
  onCrowd?: (pins: Pin[]) => void;
  /** 70 wide and 64 high, with the tip at the lower edge. Calls `onDrawn` when its picture has loaded. */
  renderPin: (pin: Pin, onDrawn: () => void) => ReactElement;
  /** 48 wide and high. */
  renderCluster: (count: number, onDrawn: () => void) => ReactElement;
  /** Stands above the pressed pin. */
  renderLabel: (pin: Pin) => ReactElement;
  /** Opens what the label leads to, if anything. */
  openerOf: (pin: Pin) => (() => void) | undefined;
  /** For screen readers. */
  nameOf: (spot: PinSpot<Pin>) => string;
  names: { map: string; closer: string; further: string };
}

/** The map draws a marker as a picture, and renews it only until it is complete. */
function MapMarker({ spot, name, anchorY, render, onPress }: {
  spot: PinSpot<MapPin>;
  name?: string;
  anchorY: number;
  render: (onDrawn: () => void) => ReactElement;
  onPress: () => void;
}) {
  const [isDrawn, setDrawn] = useState(false);
  return (
    <Marker coordinate={spot} anchor={{ x: 0.5, y: anchorY }} title={name} tracksViewChanges={!isDrawn} onPress={onPress}>
      {render(() => setDrawn(true))}
    </Marker>
  );
}

function useScreenReader() {
  const [isOn, setIsOn] = useState(false);
  useEffect(() => {
    void AccessibilityInfo.isScreenReaderEnabled().then(setIsOn);
    const subscription = AccessibilityInfo.addEventListener('screenReaderChanged', setIsOn);
    return () => subscription.remove();
  }, []);
  return isOn;
}

const pinHeight = 60;

/** The map may report the greatest zoom a little too small. */
const tolerance = 0.05;

/** A map with pins. Those that would cover each other are drawn as one, with their number. */
export function MapView<Pin extends MapPin>(props: MapViewProps<Pin>) {
  const { pins, start, greatestZoom, onCrowd, renderPin, renderCluster, renderLabel, openerOf, nameOf, names } = props;
  const width = Math.min(useWindowDimensions().width, columnWidth);
  const map = useRef<NativeMap>(null);
  const [{ latitude, longitude, latitudeDelta, longitudeDelta }, setRegion] = useState<Region>({ ...start, latitudeDelta: start.span, longitudeDelta: start.span });
  const clustersIn = clustersOf(pins, greatestZoom, Boolean(onCrowd));
  const zoom = Math.floor(Math.log2((360 * width) / (tileSize * longitudeDelta)) + tolerance);
  const area = { west: longitude - longitudeDelta, east: longitude + longitudeDelta, south: latitude - latitudeDelta, north: latitude + latitudeDelta };

  const spots = clustersIn(area, zoom);
  // The title of a marker is spoken. Without a screen reader it is left out: the map would show it in a bubble above our label.
  const isSpoken = useScreenReader();
  const titleOf = (spot: PinSpot<Pin>) => (isSpoken ? nameOf(spot) : undefined);
  const [pressed, setPressed] = useState<string>();
  const labelled = spots.find(({ key }) => key === pressed);

  const press = ({ key, cluster, latitude, longitude }: PinSpot<Pin>) => {
    if (!cluster) setPressed(key);
    else if (onCrowd && zoom >= greatestZoom) onCrowd(cluster.pins());
    else map.current?.animateCamera({ center: { latitude, longitude }, zoom: cluster.opensAt() });
  };

  return (
    <NativeMap
      ref={map}
      provider={PROVIDER_GOOGLE}
      accessibilityLabel={names.map}
      style={{ flex: 1 }}
      initialRegion={{ ...start, latitudeDelta: start.span, longitudeDelta: start.span }}
      maxZoomLevel={greatestZoom}
      showsPointsOfInterests={false}
      toolbarEnabled={false}
      rotateEnabled={false}
      pitchEnabled={false}
      onRegionChangeComplete={setRegion}
      onPress={({ nativeEvent }) => {
        if (nativeEvent.action !== 'marker-press') setPressed(undefined);
      }}
    >
      {spots.map((spot) => (
        <MapMarker
          key={spot.key}
          spot={spot}
          name={titleOf(spot)}
          anchorY={spot.cluster ? 0.5 : 1}
          render={(onDrawn) => (spot.cluster ? renderCluster(spot.cluster.count, onDrawn) : renderPin(spot.pin, onDrawn))}
          onPress={() => press(spot)}
        />
      ))}
      {/* The label is a marker, too: not every system reports taps on the map's own labels. */}
      {labelled?.pin && (
        <Marker key={`label ${labelled.key}`} title={titleOf(labelled)} coordinate={labelled} anchor={{ x: 0.5, y: 1 }} zIndex={1} onPress={openerOf(labelled.pin)}>
          <View style={{ paddingBottom: pinHeight }}>{renderLabel(labelled.pin)}</View>
        </Marker>
      )}
    </NativeMap>
  );
}
