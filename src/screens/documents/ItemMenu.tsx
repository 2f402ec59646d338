import type { ReactNode } from 'react';
import { theme } from '@/platform/config';
import { useSpokenNames } from '@/texts/spokenNames';
import { BottomSheetWrapper } from '@/ui/dialogs/BottomSheetWrapper';
import { Icon } from '@/ui/icons/Icon';

export function ItemMenu({ id, name, children }: { id: string; name: string; children: ReactNode }) {
  const spoken = useSpokenNames();
  return (
    <BottomSheetWrapper entry={id}>
      <BottomSheetWrapper.Trigger label={`${spoken('more')}: ${name}`} style={{ alignItems: 'center' }}>
        <Icon name="dots-horizontal" color={theme.BUTTON_SECONDARY} />
      </BottomSheetWrapper.Trigger>
      <BottomSheetWrapper.Modal>{children}</BottomSheetWrapper.Modal>
    </BottomSheetWrapper>
  );
}
