import type { PostRecord } from '@/api/PostRecord';
import type { PostEntity, SocialMedia } from '@/api/posts';

/** The dialog that offers to repost a new post on social media. */
export interface SocialMediaPostDraft {
  show: boolean;
  /** The caption. */
  value: string;
  media: SocialMedia[];
  /** A caption is being written. */
  loading: boolean;
  editable: boolean;
  /** The circles to repost for. */
  kreiseId: string | string[];
  /** 1 asks, 2 shows the caption, 3 publishes. */
  step: number;
  originalText: string;
}

export const noSocialMediaPost: SocialMediaPostDraft = {
  show: false, value: '', media: [], loading: false, editable: false, kreiseId: '', step: 0, originalText: '',
};

const linksOf = (files: { url?: string }[], type: SocialMedia['type']) => files.flatMap(({ url }) => (url ? [{ link: url, type }] : []));

/** Nothing where no circle offers it, or where there is no picture to show. */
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
