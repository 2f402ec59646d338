import { useState } from 'react';
import { ScrollView, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { DialogFrame } from '@/ui/dialogs/DialogFrame';
import { EntryField } from '@/ui/fields/EntryField';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { useBusyPress } from '@/ui/press/useBusyPress';

interface Props {
  mode: 'createFolder' | 'renameFolder' | 'renameFile';
  title?: string;
  modalHandler: () => void;
  /** Rejects if the name is refused. The dialog then stays open. */
  onSave: (name: string) => Promise<unknown>;
}

export function FolderModal({ mode, title = '', modalHandler, onSave }: Props) {
  const { downloads, btn } = useLanguage();
  const [text, setText] = useState(title);
  const action = { createFolder: downloads.create, renameFolder: downloads.renameFolder, renameFile: downloads.rename }[mode];
  const { press: save, busy } = useBusyPress(async () => {
    await onSave(text);
    modalHandler();
  });
  const canSave = text !== '' && !busy;

  return (
    <DialogFrame title={mode === 'createFolder' ? downloads.createNewFolder : downloads.renameFolder} onClose={modalHandler} className="max-w-[340px]">
      <ScrollView className="shrink grow-0" contentContainerClassName="gap-4 px-4 pb-2 pt-5" keyboardShouldPersistTaps="handled">
        <EntryField
          autoFocus
          selectTextOnFocus
          readOnly={busy}
          value={text}
          onChangeText={setText}
          onSubmitEditing={canSave ? save : undefined}
          placeholder={downloads.newFolderPlaceholder}
          aria-label={downloads.newFolderPlaceholder}
        />
        <View>
          <ButtonBackground label={action} disabled={!canSave} onPress={save} />
          <ButtonBackground label={btn.cancelBtn} background={theme.BUTTON_SECONDARY} onPress={modalHandler} />
        </View>
      </ScrollView>
    </DialogFrame>
  );
}
