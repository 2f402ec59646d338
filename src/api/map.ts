import { client } from './client';

interface Position {
  latitude?: number;
  longitude?: number;
}

/** A member or a unit. Only members have a `fullName`. */
export interface MapEntry {
  _id: string;
  fullName?: string;
  zorvelname?: string;
  photo?: string;
  geolocation?: Position;
  zorv?: string[];
  postcode?: string;
  city?: string;
}

export interface MapMarkers {
  users?: MapEntry[];
  zorvel?: MapEntry[];
}

export const mapGetMarkers = () => client.get<MapMarkers>('/map');
