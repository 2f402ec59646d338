import Supercluster from 'supercluster';

export interface MapPin {
  id: string;
  latitude: number;
  longitude: number;
}

/** Pins that would cover each other. */
interface PinCluster<Pin> {
  count: number;
  pins: () => Pin[];
  /** The zoom at which the cluster falls apart. */
  opensAt: () => number;
}

export type PinSpot<Pin extends MapPin> = { key: string; latitude: number; longitude: number } &
  ({ pin: Pin; cluster?: undefined } | { cluster: PinCluster<Pin>; pin?: undefined });

/** In degrees. An area across the date line begins with the greater longitude. */
interface MapArea {
  west: number;
  south: number;
  east: number;
  north: number;
}

/** The width of the whole world at zoom 0, in points. */
export const tileSize = 256;
/** How far apart pins have to be, in points. */
const radius = 50;
/** The room of each pin among those of one place, in points. */
const room = { width: 60, height: 80, inARow: 5 };

/** Many pins share one place, such as a postcode or a town. */
function placesOf<Pin extends MapPin>(pins: readonly Pin[]) {
  const places = new Map<string, [Pin, ...Pin[]]>();
  for (const pin of pins) {
    const name = `${pin.latitude} ${pin.longitude}`;
    const there = places.get(name);
    if (there) there.push(pin);
    else places.set(name, [pin]);
  }
  return [...places.values()];
}

/** Spreads the pins of one place, so that each can be tapped at this zoom. */
function sideBySide<Pin extends MapPin>(pins: Pin[], zoom: number): PinSpot<Pin>[] {
  const degrees = 360 / (tileSize * 2 ** zoom);
  const columns = Math.min(pins.length, room.inARow);
  return pins.map((pin, number) => {
    const right = ((number % columns) - (columns - 1) / 2) * room.width * degrees;
    const down = Math.floor(number / columns) * room.height * degrees * Math.cos((pin.latitude * Math.PI) / 180);
    return { key: pin.id, latitude: pin.latitude - down, longitude: pin.longitude + right, pin };
  });
}

/**
 * The pins and clusters for any view of the map. At the greatest zoom each pin stands alone; with `staysMerged` clusters remain, so that
 * nobody learns which member is where. Results are kept.
 */
export function clustersOf<Pin extends MapPin>(pins: readonly Pin[], greatestZoom: number, staysMerged: boolean) {
  const index = new Supercluster<{ pins: Pin[] }, { count: number }>({
    radius,
    extent: tileSize,
    maxZoom: staysMerged ? greatestZoom : greatestZoom - 1,
    map: ({ pins: there }) => ({ count: there.length }),
    reduce: (sum, { count }) => {
      sum.count += count;
    },
  });
  index.load(placesOf(pins).map((there) => ({
    type: 'Feature',
    properties: { pins: there },
    geometry: { type: 'Point', coordinates: [there[0].longitude, there[0].latitude] },
  })));

  const known = new Map<string, PinSpot<Pin>[]>();
  const once = (name: string, find: () => PinSpot<Pin>[]) => {
    const spots = known.get(name) ?? find();
    known.set(name, spots);
    return spots;
  };

  return ({ west, south, east, north }: MapArea, zoom: number): PinSpot<Pin>[] =>
    index.getClusters([west, south, east, north], zoom).flatMap(({ properties, geometry }) => {
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      if ('pins' in properties) {
        const { pins: there } = properties;
        const standsAlone = there.length === 1 || (!staysMerged && zoom >= greatestZoom);
        const key = `${latitude} ${longitude}`;
        return once(`${key} ${standsAlone}`, () => {
          if (standsAlone) return sideBySide(there, greatestZoom);
          return [{ key, latitude, longitude, cluster: { count: there.length, pins: () => there, opensAt: () => greatestZoom } }];
        });
      }
      const { cluster_id: id, count } = properties;
      return once(String(id), () => [{
        key: `${id} ${count}`,
        latitude,
        longitude,
        cluster: {
          count,
          pins: () => index.getLeaves(id, Infinity).flatMap((leaf) => ('pins' in leaf.properties ? leaf.properties.pins : [])),
          opensAt: () => Math.min(index.getClusterExpansionZoom(id), greatestZoom),
        },
      }]);
    });
}
