/*
 * Checks what `clustersOf` finds: which pins merge at a zoom, how far a cluster opens, how pins of
 * one place are spread, and what a view across the date line holds. The last test brings its own
 * pins; the others share five, three of them at one place.
 */
import { clustersOf } from './mapClusters';

const world = { west: -180, south: -85, east: 180, north: 85 };
const pin = (id: string, latitude: number, longitude: number) => ({ id, latitude, longitude });
const erfurt = ['a', 'b', 'c'].map((id) => pin(id, 50.977, 11.029));
const pins = [...erfurt, pin('weimar', 50.98, 11.329), pin('equally far north', 50.977, 7)];

const idsAt = (zoom: number, staysMerged: boolean) =>
  clustersOf(pins, 12, staysMerged)(world, zoom).map(({ pin: alone, cluster }) => (cluster ? cluster.pins().map(({ id }) => id).sort() : alone.id));

test('pins that would cover each other are one, and it holds them alone', () => {
  expect(idsAt(6, true)).toEqual([['a', 'b', 'c', 'weimar'], 'equally far north']);
  expect(idsAt(12, true)).toEqual([['a', 'b', 'c'], 'weimar', 'equally far north']);
});

test('a cluster comes closer until it falls apart, but not further than the map does', () => {
  const [near] = clustersOf(pins, 12, true)(world, 6);
  const [nearest] = clustersOf(pins, 12, true)(world, 12);
  // Weimar lies 0.3 degrees from the others: 27 points at zoom 7, 55 at zoom 8, and 50 part them.
  // The second cluster is one place, which no zoom parts, so the limit of 12 is its answer.
  expect([near?.cluster?.opensAt(), nearest?.cluster?.opensAt()]).toEqual([8, 12]);
});

test('where no cluster stays, pins of one place stand side by side', () => {
  const spots = clustersOf(pins, 20, false)(world, 20).filter(({ pin: alone }) => alone?.latitude === 50.977 && alone.longitude > 8);
  const points = spots.map(({ longitude }) => (longitude / 360) * 256 * 2 ** 20).sort((one, other) => one - other);
  const gaps = points.slice(1).map((point, place) => Math.round(point - (points[place] ?? 0)));
  expect(gaps).toEqual([60, 60]);
});

test('a view that reaches around the far side of the world shows what lies there', () => {
  const fiji = [pin('west', -17, 178), pin('east', -17, -175), pin('far', 50, 10)];
  // East of 180 the count goes on: -175 is 185 here and lies inside.
  const seen = clustersOf(fiji, 12, true)({ west: 170, south: -30, east: 190, north: 0 }, 8);
  expect(seen.map(({ key }) => key).sort()).toEqual(['east', 'west']);
});
