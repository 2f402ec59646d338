import { useState } from 'react';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { useBackButton } from '@/ui/frame/useWayBack';

export interface FolderPath {
  id: string;
  title: string;
  /** The place in its list when the member left it. */
  place: number;
  prevFolder?: FolderPath;
}

const root: FolderPath = { id: '', title: 'Root', place: 0 };

export function useFolderPath(opened?: { id: string; title: string }) {
  const [currentPath, setCurrentPath] = useState<FolderPath>(opened?.id ? { ...opened, place: 0, prevFolder: root } : root);
  const goToParentFolder = () => setCurrentPath(({ prevFolder }) => prevFolder ?? root);
  useBackButton(goToParentFolder, !currentPath.id);
  return {
    currentPath,
    /** `place` is where the way back leads to in the list. A double click opens only one folder. */
    navigateToFolder: (id: string, title: string, place: number) => {
      ignoreNextTap();
      setCurrentPath((left) => ({ id, title, place: 0, prevFolder: { ...left, place } }));
    },
    goToParentFolder,
    startAtTop: () => setCurrentPath((path) => ({ ...path, place: 0 })),
  };
}
