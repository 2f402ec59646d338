import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useState } from 'react';
import { changeOf, markAsTold, selectMentoringState } from '@/state/mentoring/mentoring';
import { untoldChanges } from '@/state/mentoring/requests';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';

/** Tells the member what the other side has decided, one message after the other. */
export function useUntoldChanges() {
  const { mentoringScreen: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  const isReading = useAppSelector(({ response }) => response.showResponse);
  const user = useAppSelector(selectUser);
  const { requests, requestsOpening: { id, loading, failed }, told } = useAppSelector(selectMentoringState);
  const changes = user ? untoldChanges(requests, user) : [];
  const next = changes.find(({ request }) => !told[changeOf(request)]);

  // The changes that were loaded before the tab was opened may be old: they wait for the next answer.
  const [earlier, setEarlier] = useState(id);
  if (!isOpen && earlier !== id) setEarlier(id);
  const isUpToDate = isOpen && id !== earlier && !loading && !failed;

  const tellNext = useEffectEvent(() => {
    if (!next) return;
    const { request, message } = next;
    const { name = '', lastname = '' } = user?.isMentor ? request.sender : request.receiver;
    void dispatch(markAsTold(request));
    if (message) dispatch(showResponse({ title: texts.mentorat, message: texts[message](name, lastname) }));
  });
  const nextChange = next && changeOf(next.request);
  useEffect(() => {
    if (isUpToDate && !isReading && nextChange) tellNext();
  }, [isUpToDate, isReading, nextChange]);

  /** Marks those changes as seen that couldn't be marked before. */
  const noteAgain = useEffectEvent(() => {
    for (const { request } of changes) if (told[changeOf(request)] === 'failed') void dispatch(markAsTold(request));
  });
  useEffect(() => {
    if (isUpToDate) noteAgain();
  }, [isUpToDate]);
}
