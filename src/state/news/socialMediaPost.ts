import type { PostRecord } from '@/api/PostRecord';
import type { PostEntity, SocialMedia } from '@/api/posts';

/** The dialog that offers to repost a new post on social media. */
export interface SocialMediaPostDraft {
  show: boolean;
  value: string;
  media: SocialMedia[];
  loading: boolean;
  editable: boolean;
  kreiseId: string | string[];
  /** 1 is the question, 2 the caption, 3 the publishing. */
  step: number;
  originalText: string;
}

export const noSocialMediaPost: SocialMediaPostDraft = {
  show: false, value: '', media: [], loading: false, editable: false, kreiseId: '', step: 0, originalText: '',
};

const linksOf = (files: { url?: string }[], type: SocialMedia['type']) => files.flatMap(({ url }) => (url ? [{ link: url, type }] : []));

/** Undefined if no circle offers it, or if there is no picture. */
export function offerSocialMediaPost(created: readonly PostRecord[], { content, images, videos }: PostEntity): SocialMediaPostDraft | undefined {
  const reposted = created.filter(({ socialPosting }) => socialPosting);
  const media = [...linksOf(images, 'image'), ...linksOf(videos, 'video')];
  if (reposted.length === 0 || media.length === 0) return undefined;
  return {
    ...noSocialMediaPost,
    show: true,
    step: 1,
    value: content ? '' : 'Ein:e Nutzer:in unser App hat ein neues Bild geteilt!',
    media,
    kreiseId: reposted.flatMap(({ kreise }) => kreise ?? []),
    originalText: content,
  };
}
