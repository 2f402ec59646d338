import type { FoundMember } from '@/api/search';
import { getUserFieldProps, type MemberField } from '@/ui/people/getUserFieldProps';

const inOneLine = (value: string[] | string | undefined) => (Array.isArray(value) ? value.join(', ') : value);

function linesOf(member: FoundMember, field: MemberField) {
  const { beruf, zorv: [home] = [] } = member;
  if (field === 'beruf') return [Array.isArray(beruf) ? beruf[0]?.name : beruf];
  if (field === 'zorv') return [home?.zorvelname, inOneLine(home?.charge)];
  return [inOneLine(member[field])];
}

/** The lines below a member's name, in a list that was opened by this route. */
export const infoLines = (member: FoundMember, route: string) => (getUserFieldProps(route) ?? []).flatMap((field) => linesOf(member, field)).filter(Boolean);
