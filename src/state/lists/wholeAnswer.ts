import type { UseQueryResult } from '@tanstack/react-query';
import { reasonOf } from '@/state/reasonOf';

type Question = Pick<UseQueryResult, 'data' | 'error' | 'fetchStatus' | 'refetch'>;

/**
 * What a `PagedList` needs to know of answers that hold the whole list:
 *
 * const answer = useQuery({ queryKey: ['circles'], queryFn: getCircles }, queryClient);
 * <PagedList list={{ ...wholeAnswer(answer), items: answer.data ?? [] }} renderItem={…} />
 */
export function wholeAnswer(...questions: Question[]) {
  const isRunning = questions.some(({ fetchStatus }) => fetchStatus !== 'idle'); // without a connection it waits
  const refused = questions.filter(({ error }) => error);
  return {
    // What is shown already may be asked for again without a sign.
    loading: isRunning && questions.some(({ data }) => data === undefined),
    failed: refused.length > 0 && !isRunning,
    reason: reasonOf(refused[0]?.error),
    hasMore: false,
    loadMore: () => refused.forEach(({ refetch }) => void refetch()),
  };
}
