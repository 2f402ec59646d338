import { searchRequest, type Found } from '@/api/search';
import { usePagedList } from '@/state/lists/usePagedList';

/** Whatever fits the text in one category of the search. Members have an id, most values only their name. */
export const useFound = <Category extends keyof Found>(category: Category, text: string, perPage = 30) =>
  usePagedList<Found[Category]>({
    question: ['search', category, text, perPage],
    idOf: ({ _id, name = '' }) => _id ?? name,
    load: async (page) => {
      const { Data } = await searchRequest(category, page, text, perPage);
      return { items: Data?.list, total: Data?.total };
    },
  });
