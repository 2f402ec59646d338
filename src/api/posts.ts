import type { AttachmentRecord } from './AttachmentRecord';
import { path } from './address';
import { client, patient } from './client';
import { directList, directRequest } from './directRequest';
import { unlessGone } from './gone';
import type { MemberLine, PollQuestion, PostPage, PostRecord, SurveyOption, Vote } from './PostRecord';

export interface PostEntity {
  content: string;
  poster: string;
  /** "news", or the ids of the circles. */
  post_type: 'news' | string[];
  showToGuests: 'yes' | 'no' | 'ask';
  questions: PollQuestion[];
  subject?: string;
  /** The id of an accepted suggestion, instead of `subject`. */
  subjectId?: string;
  images: AttachmentRecord[];
  videos: AttachmentRecord[];
  documents: AttachmentRecord[];
}

/** "single" moves a post to the top once; a date keeps it there until then. */
export type PinRequest = { value: 'single'; type: 'custom' } | { value: string; type: 'date' };

export interface KreisToPost {
  _id: string;
  name: string;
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
/** `id` is "news" or a circle's id. */
export const getPinnedPosts = (id: string, page: number) => client.get<PostPage>(path`/v2/post/${id}/pinned`, { query: { page } });
export const getNewsById = (postId: string) => directRequest<PostRecord>('GET', path`/v2/postbyid/${postId}`);

/** `Data` holds a post for each circle. */
export const addNews = (postEntity: PostEntity) => directList<PostRecord>('POST', '/v4/post', { body: postEntity });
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

/** Both return the whole post. */
export const addVote = (postId: string, questionId: string, optionId: string) =>
  client.post<PostRecord>(path`/v2/post/${postId}/add-vote-new/${questionId}/${optionId}`);
export const removeVote = (postId: string, optionId: string) =>
  client.post<PostRecord>(path`/v2/post/${postId}/remove-vote-new/${optionId}`);
export const getVotes = (postId: string, optionId: string) =>
  client.getList<MemberLine>(path`/v2/post/${postId}/list-vote-new/${optionId}`);

export const getKreiseToPost = () => client.get<{ data: KreisToPost[] }>('/v2/kreise/newsfeed-list', { quiet: true });

const suggestion = (controller: AbortController) => ({ timeout: 30000, signal: controller.signal });
export const generateSubject = (prompt: string, controller: AbortController) =>
  client.post<{ subject: string; _id: string }>('/v2/post/subject', { prompt }, suggestion(controller));
export const generateSocialText = (originalText: string, controller: AbortController) =>
  client.post<{ text: string }>('/v4/social-media/generate-text', { originalText }, suggestion(controller));
export const createSocialMediaPost = (kreise: string[], caption: string, media: SocialMedia[]) =>
  client.post<unknown>('/v4/social-media/post', { kreise, caption, media }, patient);
