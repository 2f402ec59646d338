import type { MapEntry, MapMarkers } from '@/api/map';
import type { MapPin } from '@/platform/map/mapClusters';

/** A member or a unit with a place on the map. Only units have no `fullName`. */
export interface EntryPin extends MapPin {
  entry: MapEntry;
}

export interface MapFilter {
  members: boolean;
  units: boolean;
  /** The names of the units whose members are shown. The units themselves are always shown. */
  selected: readonly string[];
}

export const unitNames = ({ zorvel }: MapMarkers = {}) => [...new Set((zorvel ?? []).flatMap(({ zorvelname }) => zorvelname || []))];

/** An entry without a position, or with one at 0°, has no pin. */
const pinOf = (entry: MapEntry): EntryPin[] => {
  const { latitude, longitude } = entry.geolocation ?? {};
  return latitude && longitude ? [{ id: entry._id, latitude, longitude, entry }] : [];
};

export function pinsOf({ users, zorvel }: MapMarkers = {}, { members, units, selected }: MapFilter): EntryPin[] {
  const chosen = new Set(selected);
  const ofThem = members ? (users ?? []).filter(({ zorv }) => zorv?.some((name) => chosen.has(name))) : [];
  return [...ofThem, ...(units ? zorvel ?? [] : [])].flatMap(pinOf);
}
