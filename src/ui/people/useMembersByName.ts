import { useFound } from '@/state/search/useFound';

/** All members whose name fits the text, for a `SearchList` or a picker. */
export const useMembersByName = (text: string, perPage = 30) => useFound('name', text.trim(), perPage);
