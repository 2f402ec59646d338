import { useQuery } from '@tanstack/react-query';
import { globalSearch, globalSearchByName, type GlobalHits, type GlobalSearchAnswer } from '@/api/search';
import { queryClient } from '@/api/queryClient';
import { withoutDoubles } from '@/state/lists/pagedList';
import { wholeAnswer } from '@/state/lists/wholeAnswer';

type GroupName = keyof GlobalHits;

const idOf = (hit: { _id?: string; name?: string }) => hit._id ?? hit.name ?? '';

/** Adds a further page of a group. An empty one has come to the end, whatever the total says. */
function withPage<Name extends GroupName>(known: GlobalSearchAnswer, name: Name, answer: GlobalSearchAnswer): GlobalSearchAnswer {
  const { data = [], total } = known[name] ?? {};
  const { data: more = [], page } = answer[name] ?? {};
  const hits = withoutDoubles([...data, ...more], idOf);
  return { ...known, [name]: { data: hits, page, total: more.length > 0 ? total : hits.length } };
}

/** Looks for a text in everything that the member may see. Without one it asks for nothing, and an answer on its way is dropped. */
export function useGlobalSearch(text: string) {
  const queryKey = ['global search', text];
  const answer = useQuery(
    { queryKey, queryFn: ({ signal }) => globalSearch(text, signal), enabled: text !== '', staleTime: Infinity, gcTime: 0 },
    queryClient,
  );
  const { data: groups = {} } = answer;

  const loadMoreOf = async (name: GroupName) => {
    const answer = await globalSearchByName(text, (groups[name]?.page ?? 1) + 1, name);
    queryClient.setQueryData<GlobalSearchAnswer>(queryKey, (known) => known && withPage(known, name, answer));
  };
  return { groups, loadMoreOf, ...wholeAnswer(answer) };
}
