import type { PostRecord } from '@/api/PostRecord';
import { forgetKeptDraft } from '@/state/keptDrafts';
import { holdsSame, mediaActions, selectMediaState } from '@/state/media/media';
import type { AppThunk, RootState } from '@/state/store';
import { clearDraft, isEmpty, selectDraft, write } from '@/state/writing';
import { cancelEditing, startEditing } from './news';

/** A changed post has a draft of its own: the new one that was begun stays. */
export const editOwner = (postId: string) => `edit/${postId}`;

/** The draft still is the post that it was made from. */
const isUnchanged = (state: RootState, post: PostRecord) => {
  const { text, along } = selectDraft(state, editOwner(post._id));
  return text === (post.content ?? '') && !along && holdsSame(selectMediaState(state, editOwner(post._id)), post);
};

/** Puts a post into the composer under this feed. Changes that were begun, or refused, are there again. */
export const editPost =
  (post: PostRecord, feedId: string): AppThunk =>
  (dispatch, getState) => {
    const owner = editOwner(post._id);
    const { editingPost } = getState().news;
    // It would hide what the post has become by the next time.
    if (editingPost && isUnchanged(getState(), editingPost)) dispatch(cancelPostEditing(editingPost._id));
    if (isEmpty(selectDraft(getState(), owner), selectMediaState(getState(), owner))) {
      dispatch(write({ owner, text: post.content ?? '' }));
      dispatch(mediaActions.setEditingAttachments({ owner, images: post.images, videos: post.videos, documents: post.documents }));
      forgetKeptDraft(owner); // nothing has been changed yet
    }
    dispatch(startEditing({ post, feedId }));
  };

/** After a refusal, unless the member corrects another post by now. */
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
    dispatch(mediaActions.deleteAllAttachments(editOwner(postId)));
  };
