/*
 * Collects what the member map shows: people who are active, no guests and not opted out, and the
 * units that carry a name. Guests are refused before any data is read.
 */
import type { MapMarkers } from '../../src/api/map';
import { positionOf } from '../data/places';
import { storedFiles } from '../server/storedFiles';
import { refuse } from '../server/answers';
import { get } from '../server/router';

export const mapRoutes = [
  get('/map', ({ data, me }): MapMarkers => {
    if (me.isGuest) return refuse(403, 'Die Karte ist nur für Mitglieder zugänglich.');
    // A member who has not set showOnMap appears, since just an explicit false hides. Of the
    // member's own units, flatMap drops those unverified or unnamed.
    return {
      users: data.members.where(({ active, isGuest, showOnMap }) => active && !isGuest && showOnMap !== false).map((member) => ({
        _id: member._id,
        fullName: `${member.name} ${member.lastname}`.trim(),
        photo: member.photo && `${storedFiles}/avatars/${member.photo}`,
        geolocation: positionOf(member.postcode),
        zorv: member.zorv?.flatMap(({ zorvelname, verified }) => (verified && zorvelname ? zorvelname : [])),
        postcode: member.postcode,
        city: member.wohnort,
      })),
      zorvel: data.zorvel.where(({ zorvelname }) => Boolean(zorvelname)).map(({ _id, zorvelname, geolocation }) => ({ _id, zorvelname, geolocation })),
    };
  }),
];
