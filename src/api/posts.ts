import type { AttachmentRecord } from './AttachmentRecord';
import { path } from './address';
import { client, patient } from './client';
import { directList, directRequest } from './directRequest';
import { unlessGone } from './gone';
import type { MemberLine, PollQuestion, PostPage, PostRecord, SurveyOption, Vote } from './PostRecord';

/** A new post. */
export interface PostEntity {
  content: string;
  /** The own id. */
  poster: string;
  /** "news", or the ids of the circles that get it. */
  post_type: 'news' | string[];
  showToGuests: 'yes' | 'no' | 'ask';
  questions: PollQuestion[];
  subject?: string;
  /** Of an accepted suggestion, in place of `subject`. */
  subjectId?: string;
  images: AttachmentRecord[];
  videos: AttachmentRecord[];
  documents: AttachmentRecord[];
}

/** Moves a post to the top once, or keeps it there until `value`. */
export type PinRequest = { value: 'single'; type: 'custom' } | { value: string; type: 'date' };

/** A circle that a post of the main feed may go to. */
export interface KreisToPost {
  _id: string;
  name: string;
  /** Preselected in the list. */
  isTicked: boolean;
}

export interface SocialMedia {
  link: string;
  type: 'image' | 'video';
}

const feedPage = (feed: string, page: number, limit: number) =>
  client.get<PostPage>(path`/v2/post/${feed}/${page}/${limit}`, { query: { showPinned: false } });

export const getNewsList = (page: number, limit = 5) => feedPage('news', page, limit);
export const getNewsListById = (kreiseId: string, page: number, limit = 5) => feedPage(kreiseId, page, limit);
/** `id` is "news" or a circle's. */
export const getPinnedPosts = (id: string, page: number) => client.get<PostPage>(path`/v2/post/${id}/pinned`, { query: { page } });
export const getNewsById = (postId: string) => directRequest<PostRecord>('GET', path`/v2/postbyid/${postId}`);

/** `Data` holds one post for each circle that it went to. */
export const addNews = (postEntity: PostEntity) => directList<PostRecord>('POST', '/v4/post', { body: postEntity });
/** Takes the whole post with its changes. */
export const editPost = (post: PostRecord & { awsUpload?: boolean }) => client.put<PostRecord>(path`/v2/post/${post._id}`, post);
export const deleteNews = (postId: string) => directRequest('DELETE', path`/v2/post/${postId}`).catch(unlessGone);
export const pinPostReq = (postId: string, body: PinRequest) => client.post<unknown>(path`/v2/post/${postId}/pin`, body);
export const unpinPostReq = (postId: string) => client.post<unknown>(path`/v2/post/${postId}/unpin`);

export type SurveyResult = { _id: string; survey: SurveyOption[] };

export const surveyAddVote = (postId: string, optionId: string) =>
  client.post<SurveyResult>(path`/v2/post/${postId}/add-vote/${optionId}`);
export const surveyRemoveVote = (postId: string, optionId: string) =>
  client.post<SurveyResult>(path`/v2/post/${postId}/remove-vote/${optionId}`);
export const surveyGetVotes = (postId: string, optionId: string, page: number, limit = 5) =>
  client.getList<Vote>(path`/v2/post/${postId}/list-vote/${optionId}`, { query: { limit, page } });

/** Both answer with the whole post. */
export const addVote = (postId: string, questionId: string, optionId: string) =>
  client.post<PostRecord>(path`/v2/post/${postId}/add-vote-new/${questionId}/${optionId}`);
export const removeVote = (postId: string, optionId: string) =>
  client.post<PostRecord>(path`/v2/post/${postId}/remove-vote-new/${optionId}`);
export const getVotes = (postId: string, optionId: string) =>
  client.getList<MemberLine>(path`/v2/post/${postId}/list-vote-new/${optionId}`);

export const getKreiseToPost = () => client.get<{ data: KreisToPost[] }>('/v2/kreise/newsfeed-list', { quiet: true });

/** Texts take their time to be written. */
const suggestion = (controller: AbortController) => ({ timeout: 30000, signal: controller.signal });
export const generateSubject = (prompt: string, controller: AbortController) =>
  client.post<{ subject: string; _id: string }>('/v2/post/subject', { prompt }, suggestion(controller));
export const generateSocialText = (originalText: string, controller: AbortController) =>
  client.post<{ text: string }>('/v4/social-media/generate-text', { originalText }, suggestion(controller));
export const createSocialMediaPost = (kreise: string[], caption: string, media: SocialMedia[]) =>
  client.post<unknown>('/v4/social-media/post', { kreise, caption, media }, patient);
