import type { UseQueryResult } from '@tanstack/react-query';
import { reasonOf } from '@/state/reasonOf';

type Question = Pick<UseQueryResult, 'data' | 'error' | 'fetchStatus' | 'refetch'>;

/**
 * For a `PagedList` whose entries come in one answer:
 *
 * const answer = useQuery({ queryKey: ['circles'], queryFn: getCircles }, queryClient);
 * <PagedList list={{ ...wholeAnswer(answer), items: answer.data ?? [] }} renderItem={…} />
 */
export function wholeAnswer(...questions: Question[]) {
  const isRunning = questions.some(({ fetchStatus }) => fetchStatus !== 'idle'); // without a connection it is paused
  const refused = questions.filter(({ error }) => error);
  return {
    // Items that are shown already are renewed without a spinner.
    loading: isRunning && questions.some(({ data }) => data === undefined),
    failed: refused.length > 0 && !isRunning,
    reason: reasonOf(refused[0]?.error),
    hasMore: false,
    loadMore: () => refused.forEach(({ refetch }) => void refetch()),
  };
}
