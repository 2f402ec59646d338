import type { SharedCategory } from '../../src/api/search';
import { interestText } from '../../src/ui/people/interestText';
import type { Member } from './members';

const listOf = (value: string[] | string | undefined) => (Array.isArray(value) ? value : [value]);

/** The current position, also from records that hold it in fields of their own. */
export function positionOf({ beruf, firma, branche, taetigkeitsfeld }: Member) {
  return Array.isArray(beruf) ? { ...beruf[0] } : { name: beruf, company: firma, industry: branche, activity: taetigkeitsfeld };
}

export const confirmed = ({ zorv = [] }: Member) => zorv.filter(({ verified }) => verified === 1);

/** Kinds of things that members fill in. */
export type ValueKind = Exclude<SharedCategory, 'zorvelid'>;

const read: Record<ValueKind, (member: Member) => (string | undefined)[]> = {
  funktion: (member) => confirmed(member).flatMap(({ charge }) => listOf(charge)),
  stadt: ({ wohnort }) => [wohnort],
  postcode: ({ postcode }) => [postcode],
  land: ({ country }) => [country],
  industry: (member) => [positionOf(member).industry],
  company: (member) => [positionOf(member).company],
  beruf: (member) => [positionOf(member).name],
  activity: (member) => listOf(positionOf(member).activity),
  interessen: ({ interessen = [] }) => interessen.map(interestText),
  studiengang: ({ education = [] }) => education.map(({ studiengang }) => studiengang),
  hochschule: ({ education = [] }) => education.map(({ hochschule }) => hochschule),
};

export const isValueKind = (name: string | undefined): name is ValueKind => name !== undefined && Object.hasOwn(read, name);

/** What a member has filled in of a kind by which others find him, each once. */
export const valuesOf = (member: Member, kind: ValueKind) => new Set(read[kind](member).flatMap((value) => value?.trim() || []));
