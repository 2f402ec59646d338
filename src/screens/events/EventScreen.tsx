import { useEffect, useEffectEvent, useLayoutEffect } from 'react';
import { Text, View } from 'react-native';
import type { EventRecord } from '@/api/EventRecord';
import { AboveKeyboard } from '@/platform/AboveKeyboard';
import { clearEventComments, eventCommentPages, getEventComments } from '@/state/comments';
import { selectCommonState } from '@/state/common';
import { eventKey } from '@/state/events/eventCopies';
import { shownEvent } from '@/state/events/events';
import { clearCurrentEvent, getEventByIdRequest } from '@/state/events/eventsActions';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectIsGuest, selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { restrictionTexts } from '@/texts/restrictionTexts';
import { mayEdit } from '@/ui/events/attendance';
import { EditButton } from '@/ui/events/EditButton';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { Loader } from '@/ui/frame/Loader';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { PagedList } from '@/ui/lists/PagedList';
import { EventBody } from './EventBody';
import { EventComment } from './EventComment';

/** The comments below an event. Guests don't see any, so none are asked for. */
function useDiscussion(eventId: string) {
  const dispatch = useAppDispatch();
  const comments = useAppSelector((state) => state.comments);
  const isGuest = useAppSelector(selectIsGuest);
  useLayoutEffect(() => () => void dispatch(clearEventComments()), [dispatch]);

  const loadMore = () => void dispatch(getEventComments({ eventId, page: eventCommentPages.nextPage(comments) }));
  const list = isGuest ? { items: [], loading: false, failed: false, hasMore: false, loadMore } : { ...eventCommentPages.read(comments), loadMore };
  return { list, isGuest, count: comments.eventCommentsCount };
}

/** All about an event, in a series about one of its dates. */
export function EventScreen() {
  const { event: told } = useRouteParams<'Calendar', 'Event'>();
  const language = useLanguage();
  const dispatch = useAppDispatch();
  const ownId = useAppSelector(selectUser)?._id;
  const { restrictions } = useAppSelector(selectCommonState);
  const { record: event, loading, failed, reason } = shownEvent.read(useAppSelector(({ events }) => events), eventKey(told));
  const { list, isGuest, count } = useDiscussion(told._id);

  const load = useEffectEvent(() => {
    const { _id, isRecurring, startDate, endDate, title } = told;
    dispatch(getEventByIdRequest(_id, isRecurring, startDate, endDate, title ? told : undefined));
  });
  useEffect(() => load(), [told]);
  useLayoutEffect(() => () => void dispatch(clearCurrentEvent()), [dispatch]);

  const { eventLabels: texts, screenTitles } = language;
  const heading = ({ comments = [] }: EventRecord) => {
    if (isGuest) return restrictionTexts(language, restrictions).commentsOnlyForMembers;
    const total = count ?? comments.length;
    return total > 0 ? `${texts.commentsLabel} (${total})` : texts.noCommentsLabel;
  };

  const header = (
    <View>
      {event ? <EventBody event={event} /> : loading ? <View className="h-40"><Loader isLoading positionRelative /></View> : null}
      {failed && reason && <Text role="alert" className="p-4 text-center font-regular text-base text-muted">{reason}</Text>}
      {event && <Text role="heading" className="bg-background-primary px-4 py-2 text-center font-regular text-base text-muted">{heading(event)}</Text>}
    </View>
  );
  return (
    <Layout
      headerComponent={<BackButton title={screenTitles.eventDetailsTitle} rightBlock={event && mayEdit(event, ownId) ? <EditButton event={event} /> : undefined} />}
    >
      <AboveKeyboard>
        <PagedList list={list} header={header} empty={<></>} renderItem={(comment) => <EventComment comment={comment} eventId={told._id} />} />
      </AboveKeyboard>
    </Layout>
  );
}
