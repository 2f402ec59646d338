import { readFileSync } from 'node:fs';
import type { Position } from 'geojson';
import geojsonvt from 'geojson-vt';
import { feature } from 'topojson-client';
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
  const world = JSON.parse(readFileSync(file, 'utf8')) as { objects: { countries: object } };
  const { features } = feature(world, world.objects.countries);
  for (const { geometry } of features) {
    if (geometry.type === 'MultiPolygon') geometry.coordinates = geometry.coordinates.map((polygon) => polygon.map(unwrap));
  }
  return geojsonvt({ type: 'FeatureCollection', features }, { maxZoom: 20, indexMaxZoom: 0, extent: side, tolerance: 10 });
}
let world: ReturnType<typeof cutWorld> | undefined;

/** For finding one's way, beside the towns of the members. */
const cities: [name: string, latitude: number, longitude: number][] = [
  ...towns.map(({ city, latitude, longitude }) => [city, latitude, longitude] as [string, number, number]),
  ['Hannover', 52.37, 9.73], ['Bremen', 53.08, 8.8], ['Rostock', 54.09, 12.1], ['Schwerin', 53.63, 11.41], ['Magdeburg', 52.13, 11.62],
  ['Dresden', 51.05, 13.74], ['Cottbus', 51.76, 14.33], ['Kassel', 51.31, 9.49], ['Münster', 51.96, 7.63], ['Bielefeld', 52.02, 8.53],
  ['Göttingen', 51.53, 9.93], ['Frankfurt', 50.11, 8.68], ['Würzburg', 49.79, 9.95], ['Nürnberg', 49.45, 11.08], ['Regensburg', 49.01, 12.1],
  ['Stuttgart', 48.78, 9.18], ['Ulm', 48.4, 9.99], ['Freiburg', 48, 7.85], ['Saarbrücken', 49.24, 7], ['Trier', 49.76, 6.64],
  ['Amsterdam', 52.37, 4.9], ['Brüssel', 50.85, 4.35], ['Paris', 48.86, 2.35], ['Zürich', 47.37, 8.54], ['Wien', 48.21, 16.37], ['Prag', 50.08, 14.44],
  ['Posen', 52.41, 16.93], ['Kopenhagen', 55.68, 12.57], ['Mailand', 45.46, 9.19], ['Salzburg', 47.8, 13.04], ['Innsbruck', 47.27, 11.39],
];

type Ring = [x: number, y: number][];

const outline = (ring: Ring) => `M${ring.map(([x, y]) => `${x} ${y}`).join('L')}Z`;

function place(longitude: number, latitude: number, zoom: number) {
  const angle = (latitude * Math.PI) / 180;
  const scale = 2 ** zoom;
  return [(longitude / 360 + 0.5) * scale, (0.5 - Math.asinh(Math.tan(angle)) / (2 * Math.PI)) * scale] as const;
}

/** A name may reach into the tiles around its own. */
const names = (zoom: number, column: number, row: number) =>
  cities.map(([name, latitude, longitude]) => {
    const [x, y] = place(longitude, latitude, zoom);
    const isNear = Math.abs(x - column - 0.5) < 1 && Math.abs(y - row - 0.5) < 1;
    return isNear ? `<text x="${Math.round((x - column) * side)}" y="${Math.round((y - row) * side)}">${name}</text>` : '';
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
