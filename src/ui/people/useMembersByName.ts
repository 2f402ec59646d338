import { searchRequest, type FoundMember } from '@/api/search';
import { usePagedList } from '@/state/lists/usePagedList';

/** All members whose name fits the text, for a `SearchList` or a picker. */
export const useMembersByName = (text: string, perPage = 30) =>
  usePagedList<FoundMember>({
    question: ['members by name', text.trim(), perPage],
    idOf: ({ _id }) => _id,
    load: async (page) => {
      const { Data } = await searchRequest(false, perPage, 'name', page, text.trim());
      return { items: Data?.list ?? [], total: Data?.total };
    },
  });
