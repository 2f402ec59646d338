import type { PostRecord } from '@/api/PostRecord';
import { forgetKeptDraft } from '@/state/drafts/keptDrafts';
import { putDraft, refillBar } from '@/state/drafts/sending';
import { clearDraft, isEmpty, selectDraft } from '@/state/drafts/writing';
import { holdsSame, selectMediaState } from '@/state/media/media';
import type { AppThunk, RootState } from '@/state/store';
import { cancelEditing, startEditing } from './news';

/** A changed post has a draft of its own: a new post that was begun stays. */
export const editOwner = (postId: string) => `edit/${postId}`;

/** What the composer changes of a post. */
const contentOf = ({ content = '', images, videos, documents }: PostRecord) => ({ content, images, videos, documents });

/** The draft holds no changes. */
const isUnchanged = (state: RootState, post: PostRecord) => {
  const { text, along } = selectDraft(state, editOwner(post._id));
  return text === (post.content ?? '') && !along && holdsSame(selectMediaState(state, editOwner(post._id)), post);
};

/** Puts a post into the composer of this feed, with the changes that were begun earlier. */
export const editPost =
  (post: PostRecord, feedId: string): AppThunk =>
  (dispatch, getState) => {
    const owner = editOwner(post._id);
    const { editingPost } = getState().news;
    // A draft without changes would hide later changes of the post.
    if (editingPost && isUnchanged(getState(), editingPost)) dispatch(cancelPostEditing(editingPost._id));
    dispatch(refillBar(owner)); // the app may have ended while a change was on its way
    if (isEmpty(selectDraft(getState(), owner), selectMediaState(getState(), owner))) {
      const opened = contentOf(post);
      dispatch(putDraft(owner, { text: opened.content, opened }, opened));
      forgetKeptDraft(owner); // the device needn't keep it yet
    }
    dispatch(startEditing({ post, feedId }));
  };

/** After a refusal the post is in the composer again, unless the member edits another one by now. */
export const resumeEditing =
  (post: PostRecord, feedId: string): AppThunk =>
  (dispatch, getState) => {
    const { writing, news } = getState();
    if (writing[editOwner(post._id)] && !news.editingPost) dispatch(startEditing({ post, feedId }));
  };

export const cancelPostEditing =
  (postId: string): AppThunk =>
  (dispatch) => {
    dispatch(cancelEditing());
    dispatch(clearDraft(editOwner(postId)));
  };
