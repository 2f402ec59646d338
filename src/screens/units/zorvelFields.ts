import type { ZorvelRecord } from '@/api/zorvel';

const addressParts = ['address', 'zipCode', 'city', 'country'] as const;
type AddressPart = (typeof addressParts)[number];

/** What is typed into the page of a unit. */
export type ZorvelField = 'description' | 'email' | 'locationName' | 'establishmentDate' | 'organization' | AddressPart;

const isAddressPart = (field: ZorvelField): field is AddressPart => addressParts.some((part) => part === field);

export const storedText = (unit: ZorvelRecord, field: ZorvelField) =>
  (isAddressPart(field) ? unit.geo?.location?.[field] : unit[field]) ?? '';

/** The server takes the address as a whole. */
export const changeOf = (unit: ZorvelRecord, field: ZorvelField, text: string): Partial<ZorvelRecord> =>
  isAddressPart(field) ? { geo: { ...unit.geo, location: { ...unit.geo?.location, [field]: text } } } : { [field]: text };
