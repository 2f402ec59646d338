import type { PostRecord } from '@/api/PostRecord';
import { pinPostReq, unpinPostReq } from '@/api/posts';
import { deleteNews, movePost, renewPost, submitEditing, type FeedType } from '@/state/news/news';
import { hideResponse, showResponse } from '@/state/response';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { pinRequest, type Pinning } from './pinRequest';

interface Options {
  post: PostRecord;
  type: FeedType;
  scrollToTop: () => void;
  setLoading: (loading: boolean) => void;
}

/** The actions of a post's menu. */
export function usePostActions({ post, type, scrollToTop, setLoading }: Options) {
  const { post: texts, privacy, global, btn } = useLanguage();
  const dispatch = useAppDispatch();

  /** Without an answer it may be done. */
  const lookAgain = async () => {
    const { pinToTop = false } = (await dispatch(renewPost(post._id))) ?? post;
    if (pinToTop !== (post.pinToTop ?? false)) dispatch(movePost({ postId: post._id, pinToTop, moveToTop: pinToTop }));
  };
  const whileBusy = async (run: () => Promise<unknown>) => {
    setLoading(true);
    const failed = (error: unknown) => {
      void lookAgain();
      throw error;
    };
    await run().catch(failed).finally(() => setLoading(false));
  };

  const pinPost = (pinning: Pinning) =>
    whileBusy(async () => {
      await pinPostReq(post._id, pinRequest(pinning, Date.now()));
      dispatch(movePost({ postId: post._id, pinToTop: pinning !== 'once', moveToTop: true }));
      scrollToTop();
    });

  const unpinPost = () =>
    whileBusy(async () => {
      await unpinPostReq(post._id);
      dispatch(movePost({ postId: post._id, pinToTop: false }));
    });

  const handleShowToGuests = () =>
    whileBusy(async () => {
      const isShown = post.showToGuests === 'yes';
      await dispatch(submitEditing({ postEntity: { _id: post._id, showToGuests: isShown ? 'no' : 'yes' }, type })).unwrap();
      dispatch(showResponse({ message: isShown ? privacy.post.ifShownModal : privacy.post.ifHiddenModal }));
    });

  const deletePost = () => {
    dispatch(hideResponse());
    return whileBusy(() => dispatch(deleteNews({ postId: post._id })).unwrap());
  };
  const openDeleteModal = () =>
    dispatch(
      showResponse({
        title: global.deletePost,
        message: post.isEvent ? texts.deleteEventPost : texts.deletePost,
        options: [<ButtonBackground key="delete" label={btn.ok} onPress={deletePost} />],
      }),
    );

  return { pinPost, unpinPost, handleShowToGuests, openDeleteModal };
}
