declare module 'topojson-client' {
  import type { FeatureCollection } from 'geojson';

  /** What an object of the file draws, in degrees. */
  export function feature(topology: object, object: object): FeatureCollection;
}
