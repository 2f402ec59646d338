import { startTransition, useEffect, useEffectEvent, useState } from 'react';
import type { PostRecord } from '@/api/PostRecord';
import { postImagePath } from '@/ui/files/imagePath';
import { learnPictureSize, pictureSize } from '@/ui/files/pictureSizes';
import { learnLinkInfo, linkInfo } from '@/ui/words/useLinkInfo';
import { previewedLink } from './previewedLink';

/** In milliseconds. How long the posts below wait for the height of one. */
const patience = 1000;

/** A single picture is shown in its own proportions; several stand in tiles of a fixed height. */
function singlePicture({ images = [] }: PostRecord) {
  const [picture, ...others] = images.filter(({ url }) => url);
  return others.length === 0 ? postImagePath('full', picture?.url)?.uri : undefined;
}

const withoutLesson = new WeakSet<PostRecord>();

/** What the height of a post depends on. Nothing where it can't be read. */
function partsOf(post: PostRecord): { picture?: string; link?: string } {
  try {
    return { picture: singlePicture(post), link: previewedLink(post) };
  } catch {
    return {};
  }
}

/** A function that asks for what is still missing to know the height of a post, if anything is. */
function lessonOf(post: PostRecord) {
  if (withoutLesson.has(post)) return undefined;
  const { picture, link } = partsOf(post);
  if (picture && !pictureSize(picture)) return () => learnPictureSize(picture);
  if (link && linkInfo(link) === undefined) return () => learnLinkInfo(link);
  withoutLesson.add(post);
  return undefined;
}

/**
 * The posts up to the first new one whose height isn't known yet: nothing that is being read is ever pushed aside.
 * Those that were on the screen stay there, also below one that is added or changed.
 */
export function useLearntPosts(posts: readonly PostRecord[]) {
  const [learnt, setLearnt] = useState<ReadonlySet<string>>(new Set());
  const [before, setBefore] = useState<readonly PostRecord[]>([]);
  const further = posts.slice(posts.findLastIndex(({ _id }) => before.some((post) => post._id === _id)) + 1);
  const unknown = further.filter((post) => !learnt.has(post._id) && lessonOf(post));
  const waiting = unknown.map(({ _id }) => _id).join(' ');

  const settle = ({ _id }: PostRecord) => startTransition(() => setLearnt((last) => (last.has(_id) ? last : new Set(last).add(_id))));
  const learn = useEffectEvent(() => {
    for (const post of unknown) {
      const end = new Promise((resolve) => setTimeout(resolve, patience));
      void Promise.race([lessonOf(post)?.(), end]).then(() => settle(post));
    }
  });
  useEffect(() => learn(), [waiting]);

  const shown = unknown[0] ? posts.slice(0, posts.indexOf(unknown[0])) : posts;
  if (shown.at(-1)?._id !== before.at(-1)?._id) setBefore(shown);
  return shown;
}
