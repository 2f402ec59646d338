/*
 * Builds the list of places once at load, real towns first and then made-up villages, and looks up
 * a position by postcode. The villages borrow their `unit` from a town picked by chance, so a new
 * unit among the towns can spread to them.
 */
import { Chance } from './chance';

/** Where members live. `unit` is the regional group there. */
export interface Place {
  unit: string;
  postcode: string;
  city: string;
  latitude: number;
  longitude: number;
}

const place = (unit: string, postcode: string, city: string, latitude: number, longitude: number): Place => ({ unit, postcode, city, latitude, longitude });

export const towns: [Place, ...Place[]] = [
  place('berlin', '10405', 'Berlin', 52.536, 13.425),
  place('berlin', '14467', 'Potsdam', 52.4, 13.058),
  place('hamburg', '20359', 'Hamburg', 53.551, 9.963),
  place('hamburg', '24103', 'Kiel', 54.319, 10.134),
  place('rhein-ruhr', '45127', 'Essen', 51.458, 7.014),
  place('rhein-ruhr', '50667', 'Köln', 50.938, 6.957),
  place('muenchen', '80331', 'München', 48.136, 11.573),
  place('muenchen', '83022', 'Rosenheim', 47.856, 12.126),
  place('leipzig', '04109', 'Leipzig', 51.34, 12.372),
  place('leipzig', '99084', 'Erfurt', 50.977, 11.029),
  place('bodensee', '78462', 'Konstanz', 47.661, 9.175),
  place('stuttgart', '72070', 'Tübingen', 48.52, 9.053),
];

const beginnings = ['Alten', 'Neuen', 'Ober', 'Unter', 'Langen', 'Schön', 'Birken', 'Buchen', 'Eichen', 'Linden', 'Wald', 'Wiesen', 'Steinen', 'Mühlen', 'Hohen', 'Nieder', 'Rosen', 'Sonnen', 'Krumm', 'Weiden', 'Grün', 'Silber', 'Tannen', 'Kirsch', 'Apfel'];
const endings = ['bach', 'berg', 'born', 'brück', 'burg', 'dorf', 'eck', 'fels', 'feld', 'furt', 'garten', 'grund', 'hain', 'hausen', 'heide', 'heim', 'hof', 'holz', 'horst', 'kamp', 'kirchen', 'moor', 'mühle', 'rode', 'roth', 'see', 'stedt', 'stein', 'tal', 'wald', 'walde', 'wang', 'weiler', 'werder', 'wiese', 'winkel', 'zell', 'au', 'ingen', 'leben'];

const chance = new Chance(11);

/**
 * 25 beginnings times 40 endings give 1000 names. Dropping as many as there are towns, now 12,
 * keeps the total: `Altenbach` to `Altengrund` go, and `Altenhain` is the first, with postcode
 * 30000. The last gets 30987, and no town's postcode lies in between.
 */
const villages = beginnings.flatMap((beginning) => endings.map((ending) => beginning + ending)).slice(towns.length).map((city, index) =>
  place(chance.pick(towns).unit, String(30000 + index), city, 48.2 + chance.next() * 5.4, 7.8 + chance.next() * 4.3));

/** A thousand in all. */
export const allPlaces: [Place, ...Place[]] = [...towns, ...villages];

/**
 * Postcodes are strings, so the leading zero of `04109` counts. Of two places with one postcode
 * the later would win.
 */
const byPostcode = new Map(allPlaces.map((each) => [each.postcode, each]));

/** Nobody's address is on the map: a member stands where the postcode is. */
export function positionOf(postcode: string | undefined) {
  // The empty object lets an unknown postcode be destructured without throwing; the result is then
  // `undefined`.
  const { latitude, longitude } = byPostcode.get(postcode ?? '') ?? {};
  return latitude && longitude ? { latitude, longitude } : undefined;
}
