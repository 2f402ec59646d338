import { useEffect, useEffectEvent, useState } from 'react';
import type { PostRecord } from '@/api/PostRecord';
import { postImagePath } from '@/ui/imagePath';
import { learnPictureSize, pictureSize } from '@/ui/pictureSizes';
import { learnLinkInfo, linkInfo } from '@/ui/useLinkInfo';
import { previewedLink } from './previewedLink';

/** How long a post may keep those below it waiting. */
const patience = 1000;

/** A single picture is shown in its own proportions; several stand in tiles of a fixed height. */
function singlePicture({ images = [] }: PostRecord) {
  const [picture, ...others] = images.filter(({ url }) => url);
  return others.length === 0 ? postImagePath('full', picture?.url)?.uri : undefined;
}

/** Asks for what the height of a post depends on. Nothing if that is known. */
function lessonOf(post: PostRecord) {
  const picture = singlePicture(post);
  const link = previewedLink(post);
  if (picture && !pictureSize(picture)) return () => learnPictureSize(picture);
  return link && linkInfo(link) === undefined ? () => learnLinkInfo(link) : undefined;
}

/** The posts up to the first one whose height isn't known yet: nothing that is being read is ever pushed aside. */
export function useLearntPosts(posts: readonly PostRecord[]) {
  const [learnt, setLearnt] = useState<ReadonlySet<string>>(new Set());
  const unknown = posts.filter((post) => !learnt.has(post._id) && lessonOf(post));
  const waiting = unknown.map(({ _id }) => _id).join(' ');

  const learn = useEffectEvent(() => {
    for (const post of unknown) {
      const end = new Promise((resolve) => setTimeout(resolve, patience));
      void Promise.race([lessonOf(post)?.(), end]).then(() => setLearnt((last) => (last.has(post._id) ? last : new Set(last).add(post._id))));
    }
  });
  useEffect(() => learn(), [waiting]);
  return unknown[0] ? posts.slice(0, posts.indexOf(unknown[0])) : posts;
}
