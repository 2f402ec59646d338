import { useState } from 'react';
import { useBackButton } from '@/ui/frame/useWayBack';

/** The open folder, and the way back through those above it. */
export interface FolderPath {
  /** Empty at the top level. */
  id: string;
  title: string;
  /** What stood first in its list when it was left. */
  place: number;
  prevFolder?: FolderPath;
}

const root: FolderPath = { id: '', title: 'Root', place: 0 };

export function useFolderPath(opened?: { id: string; title: string }) {
  const [currentPath, setCurrentPath] = useState<FolderPath>(opened?.id ? { ...opened, place: 0, prevFolder: root } : root);
  const goToParentFolder = () => setCurrentPath(currentPath.prevFolder ?? root);
  useBackButton(goToParentFolder, !currentPath.id);
  return {
    currentPath,
    /** `place` is that of the folder that is left. */
    navigateToFolder: (id: string, title: string, place: number) => setCurrentPath({ id, title, place: 0, prevFolder: { ...currentPath, place } }),
    goToParentFolder,
    startAtTop: () => setCurrentPath({ ...currentPath, place: 0 }),
  };
}
