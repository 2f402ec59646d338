import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent } from 'react';
import { markAsTold, selectMentoringState } from '@/state/mentoring/mentoring';
import { untoldChanges } from '@/state/mentoring/requests';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';

/** Tells what the other side has decided, one message after the other. */
export function useUntoldChanges() {
  const { mentoringScreen: texts } = useLanguage();
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  const isReading = useAppSelector(({ response }) => response.showResponse);
  const user = useAppSelector(selectUser);
  const { requests, told } = useAppSelector(selectMentoringState);
  const changes = user ? untoldChanges(requests, user) : [];
  const next = changes.find(({ request }) => !told[request._id]);

  const tellNext = useEffectEvent(() => {
    if (!next) return;
    const { request: { _id, sender, receiver }, message } = next;
    const { name = '', lastname = '' } = user?.isMentor ? sender : receiver;
    void dispatch(markAsTold(_id));
    if (message) dispatch(showResponse({ title: texts.mentorat, message: texts[message](name, lastname) }));
  });
  const nextId = next?.request._id;
  useEffect(() => {
    if (isOpen && !isReading && nextId) tellNext();
  }, [isOpen, isReading, nextId]);

  /** What was told, and the association could not take note of at the last visit. */
  const noteAgain = useEffectEvent(() => {
    for (const { request: { _id } } of changes) if (told[_id] === 'failed') void dispatch(markAsTold(_id));
  });
  useEffect(() => {
    if (isOpen) noteAgain();
  }, [isOpen]);
}
