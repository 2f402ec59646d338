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
  /** The zoom at which it falls apart. */
  opensAt: () => number;
}

/** What is drawn at one place: a pin, or a cluster of them. */
export type PinSpot<Pin extends MapPin> = { key: string; latitude: number; longitude: number } &
  ({ pin: Pin; cluster?: undefined } | { cluster: PinCluster<Pin>; pin?: undefined });

/** In degrees; the first longitude may be the greater one. */
export interface MapArea {
  west: number;
  south: number;
  east: number;
  north: number;
}

/** Points along one side of the world at zoom 0, on both maps. */
export const tileSize = 256;
/** How far apart pins must be to be shown, in points. */
const radius = 50;
/** The room of one pin among those that share a place, in points. */
const room = { width: 60, height: 80, inARow: 5 };

/** Moves pins of one place so far apart that at this zoom they stand side by side. Seen from further away, that is nothing. */
function sideBySide<Pin extends MapPin>(pins: readonly Pin[], zoom: number) {
  const degrees = 360 / (tileSize * 2 ** zoom);
  const standing = new Map<string, number>();
  return pins.map((pin) => {
    const { latitude, longitude } = pin;
    const place = `${latitude} ${longitude}`;
    const number = standing.get(place) ?? 0;
    standing.set(place, number + 1);
    const right = (number % room.inARow) * room.width * degrees;
    const down = Math.floor(number / room.inARow) * room.height * degrees * Math.cos((latitude * Math.PI) / 180);
    return { pin, latitude: latitude - down, longitude: longitude + right };
  });
}

/**
 * Which pins stand alone and which are drawn as one, for any view of the map. At the greatest zoom either each pin stands alone,
 * or clusters stay (`staysMerged`): then nobody learns who of those close by is where.
 */
export function clustersOf<Pin extends MapPin>(pins: readonly Pin[], greatestZoom: number, staysMerged: boolean) {
  const placed = staysMerged ? pins.map((pin) => ({ ...pin, pin })) : sideBySide(pins, greatestZoom);
  const index = new Supercluster<{ pin: Pin }>({ radius, extent: tileSize, maxZoom: staysMerged ? greatestZoom : greatestZoom - 1 });
  index.load(placed.map(({ pin, longitude, latitude }) => ({ type: 'Feature', properties: { pin }, geometry: { type: 'Point', coordinates: [longitude, latitude] } })));

  return ({ west, south, east, north }: MapArea, zoom: number): PinSpot<Pin>[] =>
    index.getClusters([west, south, east, north], zoom).map(({ properties, geometry }) => {
      const [longitude = 0, latitude = 0] = geometry.coordinates;
      if ('pin' in properties) return { key: properties.pin.id, latitude, longitude, pin: properties.pin };
      const { cluster_id: id, point_count: count } = properties;
      return {
        key: `${id} ${count}`,
        latitude,
        longitude,
        cluster: {
          count,
          pins: () => index.getLeaves(id, Infinity).flatMap((leaf) => ('pin' in leaf.properties ? leaf.properties.pin : [])),
          opensAt: () => Math.min(index.getClusterExpansionZoom(id), greatestZoom),
        },
      };
    });
}
