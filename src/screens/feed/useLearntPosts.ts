import { useEffect, useState } from 'react';
import type { PostRecord } from '@/api/PostRecord';
import { postImagePath } from '@/ui/imagePath';
import { learnPictureSize, pictureSize } from '@/ui/pictureSizes';

/** How long a picture may keep the posts below it waiting. */
const patience = 1000;

/** A single picture is shown in its own proportions; several stand in tiles of a fixed height. */
function singlePicture({ images = [] }: PostRecord) {
  const [picture, ...others] = images.filter(({ url }) => url);
  return others.length === 0 ? postImagePath('full', picture?.url)?.uri : undefined;
}

/** The posts up to the first one whose height isn't known yet: nothing that is being read is ever pushed aside. */
export function useLearntPosts(posts: readonly PostRecord[]) {
  const [learnt, setLearnt] = useState<ReadonlySet<string>>(new Set());
  const isUnknown = (address: string | undefined): address is string => address !== undefined && !learnt.has(address) && !pictureSize(address);
  const first = posts.findIndex((post) => isUnknown(singlePicture(post)));
  const waiting = first < 0 ? '' : posts.slice(first).map(singlePicture).filter(isUnknown).join(' ');

  useEffect(() => {
    for (const address of waiting.split(' ').filter(Boolean)) {
      const end = new Promise((resolve) => setTimeout(resolve, patience));
      void Promise.race([learnPictureSize(address), end]).then(() => setLearnt((last) => new Set(last).add(address)));
    }
  }, [waiting]);
  return first < 0 ? posts : posts.slice(0, first);
}
