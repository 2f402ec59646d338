import type { PostRecord } from '@/api/PostRecord';
import { mediaActions } from '@/state/media/media';
import type { AppThunk } from '@/state/store';
import { clearDraft, selectDraft, write } from '@/state/writing';
import { cancelEditing, startEditing } from './news';

/** A changed post has a draft of its own: the new one that was begun stays. */
export const editOwner = (postId: string) => `edit/${postId}`;

/** Puts a post into the composer under this feed. Changes that were begun, or refused, are there again. */
export const editPost =
  (post: PostRecord, feedId: string): AppThunk =>
  (dispatch, getState) => {
    const owner = editOwner(post._id);
    const isBegun = getState().writing[owner] !== undefined && selectDraft(getState(), owner).text !== '';
    if (!isBegun) {
      dispatch(write({ owner, text: post.content ?? '' }));
      dispatch(mediaActions.setEditingAttachments({ owner, images: post.images, videos: post.videos, documents: post.documents }));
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
