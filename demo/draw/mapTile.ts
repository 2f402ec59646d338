import { readFileSync } from 'node:fs';
import type { Position } from 'geojson';
import geojsonvt from 'geojson-vt';
import { feature } from 'topojson-client';
import type { GeometryCollection, Topology } from 'topojson-specification';
import { towns } from '../data/places';

/** Points along one side of a tile. */
const side = 4096;

/** Russia and Fiji go on beyond 180°, not back around the world. Antarctica does go around it. */
function unwrap(ring: Position[]) {
  const longitudes = ring.map(([longitude = 0]) => longitude);
  const isTorn = ring.some(([longitude = 0], place) => Math.abs(longitude - (longitudes[place - 1] ?? longitude)) > 180);
  return isTorn && ring.every(([, latitude = 0]) => latitude > -60) ? ring.map(([x = 0, y = 0]) => [x < 0 ? x + 360 : x, y]) : ring;
}

/** The outlines of all countries, cut into tiles. Read for the first one: most visits see no map. */
function cutWorld() {
  const file = require.resolve('world-atlas/countries-50m.json');
  const world = JSON.parse(readFileSync(file, 'utf8')) as Topology<{ countries: GeometryCollection }>;
  const { features } = feature(world, world.objects.countries);
  for (const { geometry } of features) {
    if (geometry.type === 'MultiPolygon') geometry.coordinates = geometry.coordinates.map((polygon) => polygon.map(unwrap));
  }
  return geojsonvt({ type: 'FeatureCollection', features }, { maxZoom: 20, indexMaxZoom: 0, extent: side, tolerance: 10 });
}
let world: ReturnType<typeof cutWorld> | undefined;

type Ring = [x: number, y: number][];

const outline = (ring: Ring) => `M${ring.map(([x, y]) => `${x} ${y}`).join('L')}Z`;

function place(longitude: number, latitude: number, zoom: number) {
  const angle = (latitude * Math.PI) / 180;
  const scale = 2 ** zoom;
  return [(longitude / 360 + 0.5) * scale, (0.5 - Math.asinh(Math.tan(angle)) / (2 * Math.PI)) * scale] as const;
}

/** A name may reach into the tiles around its own. */
const names = (zoom: number, column: number, row: number) =>
  towns.map(({ city, longitude, latitude }) => {
    const [x, y] = place(longitude, latitude, zoom);
    const isNear = Math.abs(x - column - 0.5) < 1 && Math.abs(y - row - 0.5) < 1;
    return isNear ? `<text x="${Math.round((x - column) * side)}" y="${Math.round((y - row) * side)}">${city}</text>` : '';
  });

/** A square piece of the map as an SVG picture. */
export function mapTile(zoom: number, column: number, row: number) {
  world ??= cutWorld();
  const countries = world.getTile(zoom, column, row)?.features ?? [];
  const land = countries.flatMap(({ geometry }) => (geometry as object as Ring[]).map(outline)).join(''); // the types know points alone
  return `<svg xmlns="http://www.w3.org/2000/svg" width="256" height="256" viewBox="0 0 ${side} ${side}">
<rect width="${side}" height="${side}" fill="#c9dfe8"/>
<path d="${land}" fill="#f5f3ec" stroke="#bdb6a8" stroke-width="14" stroke-linejoin="round"/>
<g font-family="sans-serif" font-size="${zoom > 8 ? 220 : 180}" text-anchor="middle" fill="#5d6669" stroke="#f5f3ec" stroke-width="50" paint-order="stroke">
${zoom > 5 ? names(zoom, column, row).join('') : ''}</g></svg>`;
}
