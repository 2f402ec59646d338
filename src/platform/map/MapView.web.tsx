/*
 * Shows a Leaflet map and lets React draw the pins on it. `MapView` sets up the container, and the
 * components inside it reach the map through its context. `Pins` remembers the area and zoom of
 * its last look, asks `clustersOf` for the spots there and gives each to a `MapMarker`. A pressed
 * pin gets its label in a popup; a pressed cluster hands over its pins or moves the map, which
 * leads to another look and new spots.
 */
import { DivIcon, type DivIconOptions, type LeafletKeyboardEvent, type Marker as LeafletMarker } from 'leaflet';
import { useEffect, useRef, useState } from 'react';
import { createPortal } from 'react-dom';
import { Pressable } from 'react-native';
import { AttributionControl, MapContainer, Marker, Popup, TileLayer, useMap, useMapEvents, ZoomControl } from 'react-leaflet';
import { theme } from '@/platform/config';
import { environment } from '@/platform/environment';
import { pressKeys } from '@/platform/press/pressKeys';
import { clustersOf, type MapPin, type PinSpot } from './mapClusters';
import { mapRules } from './mapRules';
import type { MapViewProps } from './MapView';

const { MAP_TILES, MAP_SOURCE } = environment;

/**
 * The anchor is the point of the box that stands on the coordinate: the middle of the lower edge
 * for a pin, the centre for a cluster.
 */
const pinBox: DivIconOptions = { iconSize: [70, 64], iconAnchor: [35, 64] };
const clusterBox: DivIconOptions = { iconSize: [48, 48], iconAnchor: [24, 24] };

interface MapMarkerProps<Pin extends MapPin> extends Pick<MapViewProps<Pin>, 'renderPin' | 'renderCluster' | 'nameOf'> {
  spot: PinSpot<Pin>;
  onPress: (spot: PinSpot<Pin>) => void;
}

/**
 * Markers are live elements here, not pictures, so nothing has to wait until their content has
 * loaded.
 */
const nothing = () => {};

/** For keyboards: a label comes far behind its pin in the page. */
const takeFocus = (label: HTMLElement | null) => label?.querySelector<HTMLElement>('[role=button]')?.focus({ preventScroll: true });

/** React draws into the marker, which is safe for names that look like HTML. */
function MapMarker<Pin extends MapPin>({ spot, onPress, renderPin, renderCluster, nameOf }: MapMarkerProps<Pin>) {
  // Stays the same as long as the marker lives: Leaflet puts this element into the icon, and the
  // portal below draws into it.
  const [content] = useState(() => document.createElement('div'));
  // Kept in state, since another icon object would make Leaflet set up the marker's element again,
  // without the title that the effect below has given it.
  const [icon] = useState(() => new DivIcon({ ...(spot.cluster ? clusterBox : pinBox), html: content, className: '' }));
  const marker = useRef<LeafletMarker>(null);
  const name = nameOf(spot);
  useEffect(() => marker.current?.getElement()?.setAttribute('title', name), [name]); // the marker's own title would stay in the first language
  const pressByKey = ({ originalEvent }: LeafletKeyboardEvent) => {
    if (originalEvent.key !== 'Enter' && originalEvent.key !== ' ') return;
    originalEvent.preventDefault();
    onPress(spot);
  };
  return (
    <>
      <Marker ref={marker} position={[spot.latitude, spot.longitude]} icon={icon} eventHandlers={{ click: () => onPress(spot), keydown: pressByKey }} />
      {createPortal(spot.cluster ? renderCluster(spot.cluster.count, nothing) : renderPin(spot.pin, nothing), content)}
    </>
  );
}

function Pins<Pin extends MapPin>(props: MapViewProps<Pin>) {
  const { pins, greatestZoom, onCrowd, renderPin, renderCluster, renderLabel, openerOf, nameOf } = props;
  const map = useMap();
  // Takes in a quarter of the view more on each side, so that short drags need no new spots.
  const look = () => ({ area: map.getBounds().pad(0.25), zoom: map.getZoom() });
  const [{ area, zoom }, setView] = useState(look);
  const [pressed, setPressed] = useState<string>();
  useMapEvents({
    // Clicks on a marker don't arrive here, as Leaflet by default doesn't pass them on to the map.
    click: () => setPressed(undefined),
    zoomend: () => setView(look()),
    move: () => {
      // `area` is the widened one of the last look. In a view 400 pixels wide, new spots are
      // looked for after 100 to one side.
      if (!area.contains(map.getBounds())) setView(look());
    },
  });

  const clustersIn = clustersOf(pins, greatestZoom, Boolean(onCrowd));
  const spots = clustersIn({ west: area.getWest(), east: area.getEast(), south: area.getSouth(), north: area.getNorth() }, zoom);
  // Searched among the present spots, so the label goes when its pin merges into a cluster or is
  // left behind.
  const labelled = spots.find(({ key }) => key === pressed);

  const press = (spot: PinSpot<Pin>) => {
    // With a limit of 12 and `onCrowd` given, a cluster pressed at zoom 9 moves the map, and one
    // pressed at 12 hands over its pins.
    if (!spot.cluster) setPressed(spot.key);
    else if (onCrowd && zoom >= greatestZoom) onCrowd(spot.cluster.pins());
    else map.setView([spot.latitude, spot.longitude], spot.cluster.opensAt());
  };

  return (
    <>
      {spots.map((spot) => (
        <MapMarker key={spot.key} spot={spot} onPress={press} renderPin={renderPin} renderCluster={renderCluster} nameOf={nameOf} />
      ))}
      {labelled?.pin && (
        <Popup
          key={labelled.key}
          position={[labelled.latitude, labelled.longitude]}
          offset={[0, -60]}
          closeButton={false}
          closeOnClick={false}
          eventHandlers={{ remove: () => setPressed((key) => (key === labelled.key ? undefined : key)) }}
        >
          <div ref={takeFocus}>
            <Pressable role="button" {...pressKeys} disabled={!openerOf(labelled.pin)} onPress={openerOf(labelled.pin)}>{renderLabel(labelled.pin)}</Pressable>
          </div>
        </Popup>
      )}
    </>
  );
}

/** Fits a map that was hidden, or whose window has another size, to its place, with the same view. */
function Fill({ name }: { name: string }) {
  const map = useMap();
  useEffect(() => {
    const element = map.getContainer();
    element.setAttribute('role', 'region');
    element.setAttribute('aria-label', name);
    const observer = new ResizeObserver(() => {
      // While hidden, the element has no width to fit the map to. The observer calls again when it
      // is shown.
      if (element.clientWidth) map.invalidateSize({ animate: false });
    });
    observer.observe(element);
    return () => observer.disconnect();
  }, [map, name]);
  return null;
}

/**
 * The first zoom lets about 512 pixels show `span` degrees: 45 gives log2(720 / 45) = 4. The
 * container reads `start` when it is made, so another one later doesn't move the map.
 */
export function MapView<Pin extends MapPin>(props: MapViewProps<Pin>) {
  const { start, greatestZoom, names } = props;
  return (
    <>
      <style href="map" precedence="default">{mapRules(theme)}</style>
      <MapContainer
        key={greatestZoom} // the map takes no other limit later
        center={[start.latitude, start.longitude]}
        zoom={Math.round(Math.log2((2 * 360) / start.span))}
        minZoom={3}
        maxZoom={greatestZoom}
        maxBounds={[[-85, -Infinity], [85, Infinity]]}
        worldCopyJump
        zoomControl={false}
        attributionControl={false}
      >
        {MAP_TILES && <TileLayer url={MAP_TILES} attribution={MAP_SOURCE} maxZoom={greatestZoom} maxNativeZoom={18} />}
        {MAP_SOURCE && <AttributionControl prefix={false} />}
        <ZoomControl key={names.closer} position="bottomright" zoomInTitle={names.closer} zoomOutTitle={names.further} />
        <Pins {...props} />
        <Fill name={names.map} />
      </MapContainer>
    </>
  );
}
