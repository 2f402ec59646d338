import { useState } from 'react';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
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
    /** `place` is that of the folder that is left. Folders are double-clicked elsewhere: the second click isn't for what lies in this one. */
    navigateToFolder: (id: string, title: string, place: number) => {
      ignoreNextTap();
      setCurrentPath({ id, title, place: 0, prevFolder: { ...currentPath, place } });
    },
    goToParentFolder,
    startAtTop: () => setCurrentPath({ ...currentPath, place: 0 }),
  };
}
