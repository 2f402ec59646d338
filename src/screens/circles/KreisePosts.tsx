import { useEffect } from 'react';
import type { KreisRecord } from '@/api/kreise';
import type { UserProfile } from '@/api/UserProfile';
import { theme } from '@/platform/config';
import { getKreiseById, shownKreis } from '@/state/kreise/kreise';
import { changeSubscription } from '@/state/kreise/kreisMembership';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { confirm } from '@/ui/dialogs/confirm';
import { Afterwards } from '@/ui/frame/Afterwards';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { TryAgain } from '@/ui/lists/TryAgain';
import { KreisFeed } from '@/ui/posts/KreisFeed';
import { useBusyPress } from '@/ui/press/useBusyPress';
import { closeKreis } from './closeKreis';
import { KreiseHeader } from './KreiseHeader';

/** Members of a unit can't leave its circle. */
const mayLeave = ({ allowUnsubscribe, zorvelname }: KreisRecord, user: UserProfile | null) =>
  Boolean(allowUnsubscribe) && !(zorvelname && user?.zorv?.some((membership) => membership.zorvelname === zorvelname));

export function KreisePosts() {
  const { circles, btn } = useLanguage();
  const { kreiseId } = useRouteParams<'KreisePostsStack', 'KreisePosts'>();
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { id, record: kreis, loading, failed, reason } = shownKreis.read(useAppSelector((state) => state.kreise), kreiseId);

  // With an open request the circle is loaded again: the member may have been let in.
  const isOpen = id !== null && !kreis?.request;
  useEffect(() => {
    if (!isOpen) void dispatch(getKreiseById({ id: kreiseId }));
  }, [dispatch, isOpen, kreiseId]);

  const subscription = useBusyPress(async (changed: KreisRecord) => {
    const leavesForGood = changed.is_subscribed && changed.is_private;
    const question = { title: circles.unsubscribeAlert, confirm: circles.continueAlert, dismiss: btn.cancelBtn };
    if (leavesForGood && !(await confirm(question))) return;
    await dispatch(changeSubscription(changed, !changed.is_subscribed));
    if (leavesForGood) closeKreis(changed.id); // its posts can't be read any more
  });

  const hasPosts = useAppSelector(({ news: { kreise } }) => kreise.feedId === kreiseId && kreise.news.length > 0);
  const hasText = useAppSelector(({ writing }) => writing[`post/${kreiseId}`] !== undefined);
  // Posts and texts stay on the screen when the circle is loaded again or gone.
  const showsFeed = !failed || hasPosts || hasText;
  const showsBar = !loading || hasText;
  const canChange = kreis !== null && !loading && !failed && (!kreis.is_subscribed || mayLeave(kreis, user));

  return (
    <Layout
      headerComponent={
        <KreiseHeader kreis={kreis} isMissing={failed} onChange={canChange ? () => subscription.press(kreis) : undefined} isChanging={subscription.busy} />
      }
      background={theme.BACKGROUND_SECONDARY}
    >
      {failed && (hasPosts || !hasText) && <TryAgain alone={!hasPosts} reason={reason} onPress={() => dispatch(getKreiseById({ id: kreiseId }))} />}
      {showsFeed && <Afterwards><KreisFeed type="kreise" kreiseId={kreiseId} kreis={showsBar ? kreis : null} /></Afterwards>}
    </Layout>
  );
}
