import type { KreisToPost } from '@/api/posts';
import { useLanguage } from '@/texts/LanguageContext';
import { SearchModal } from '@/ui/dialogs/SearchModal';

interface Props {
  isOpen: boolean;
  circles: readonly KreisToPost[];
  onConfirm: (chosen: KreisToPost[]) => unknown;
  onClose: () => void;
}

export function CircleChooser({ isOpen, circles, onConfirm, onClose }: Props) {
  const { global } = useLanguage();
  return (
    <SearchModal
      isOpen={isOpen}
      handleClose={onClose}
      data={circles}
      preselectedValues={circles.filter(({ isTicked }) => isTicked)}
      maxSelectedCount={9999}
      onConfirm={onConfirm}
      modalTitle={global.selectChatTitle}
      message={global.selectChatDesc}
    />
  );
}
