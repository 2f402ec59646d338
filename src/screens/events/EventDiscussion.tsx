import { useLayoutEffect, useRef } from 'react';
import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { AboveKeyboard } from '@/platform/fields/AboveKeyboard';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { clearEventComments, eventCommentPages, getEventComments } from '@/state/comments';
import { selectCommonState } from '@/state/common';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectIsGuest } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { restrictionTexts } from '@/texts/restrictionTexts';
import { Afterwards } from '@/ui/frame/Afterwards';
import { hasNothing, PagedList } from '@/ui/lists/PagedList';
import { wholeList } from '@/ui/lists/wholeList';
import { EventBody } from './EventBody';
import { EventComment } from './EventComment';
import { EventCommentBar } from './EventCommentBar';

/** The event with its comments, which guests don't see. */
export function EventDiscussion({ event }: { event: EventRecord }) {
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const isGuest = useAppSelector(selectIsGuest);
  const comments = useAppSelector((state) => state.comments);
  const { restrictions } = useAppSelector(selectCommonState);
  const { _id: eventId } = event;
  const view = useRef<ListHandle>(null);
  useLayoutEffect(() => () => void dispatch(clearEventComments()), [dispatch]);

  const loadMore = () => void dispatch(getEventComments({ eventId, page: eventCommentPages.nextPage(comments) }));
  const list = isGuest ? wholeList([]) : { ...eventCommentPages.read(comments), loadMore };

  const { eventLabels: texts } = language;
  const count = comments.eventCommentsCount ?? event.comments?.length ?? 0;
  const heading = count > 0 ? `${texts.commentsLabel} (${count})` : texts[hasNothing(list) ? 'noCommentsLabel' : 'commentsLabel'];
  const header = (
    <View>
      <EventBody event={event} />
      <Text role="heading" className="bg-background-primary px-4 py-2 text-center font-regular text-base text-muted">
        {isGuest ? restrictionTexts(language, restrictions).commentsOnlyForMembers : heading}
      </Text>
    </View>
  );
  return (
    <AboveKeyboard bar={!isGuest && <Afterwards><EventCommentBar event={event} onSent={() => view.current?.showRow(0)} /></Afterwards>}>
      <PagedList handle={view} list={list} header={header} empty={<></>} renderItem={(comment) => <EventComment comment={comment} eventId={eventId} />} />
    </AboveKeyboard>
  );
}
