import type { ReactNode } from 'react';
import type { MentoringData } from '@/api/mentoring';
import { getMentoringData } from '@/state/mentoring/mentoring';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { Loader } from '@/ui/frame/Loader';
import { TryAgain } from '@/ui/lists/TryAgain';

/** Waits for the programme's data, which loads when its screens open. */
export function BaseData({ children }: { children: (data: MentoringData) => ReactNode }) {
  const dispatch = useAppDispatch();
  const data = useAppSelector(({ mentoring }) => mentoring.data);
  const { failed, reason } = useAppSelector(({ mentoring }) => mentoring.dataOpening);
  if (data) return children(data);
  return failed ? <TryAgain alone reason={reason} onPress={() => dispatch(getMentoringData())} /> : <Loader isLoading />;
}
