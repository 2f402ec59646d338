import { useState } from 'react';
import { Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { AlertModal } from '@/ui/dialogs/AlertModal';
import { Loader } from '@/ui/frame/Loader';
import { fullName } from '@/ui/people/fullName';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { TextLink } from '@/ui/press/TextLink';
import { TextField } from '@/ui/writing/TextField';
import { SuggestButton } from './SuggestButton';
import type { Suggestion } from './useSuggestion';

interface Props {
  subject: Suggestion;
  kreiseName?: string;
  /** A post without a text: nothing can be suggested for it. */
  withoutGeneration: boolean;
  onSend: () => unknown;
  onClose: () => void;
}

export function SubjectModal({ subject, kreiseName = '', withoutGeneration, onSend, onClose }: Props) {
  const { global, btn } = useLanguage();
  const user = useAppSelector(selectUser);
  const isOptional = user?.subjectSuggestion === 'optional';
  const [editable, setEditable] = useState(isOptional || withoutGeneration);
  const [hasAsked, setHasAsked] = useState(!isOptional || subject.value !== '');
  const { value, loading } = subject;
  const generate = () => {
    setHasAsked(true);
    return subject.generate();
  };

  return (
    <AlertModal showModal modalTitle={global.postSubject} modalHandler={onClose} message={user?.subjectSuggestion === 'standard' ? global.standardMessage : undefined}>
      {isOptional && (
        <View className="mb-4">
          <Text className="text-center font-regular text-sm text-text">{global.optionalMessage}</Text>
          <Text className="mt-1 text-center font-regular text-xs text-muted">
            {global.optionalMessageNote}
            <TextLink address={global.chatGPTTermsLink}>{global.chatGPTTerms}</TextLink>
            {global.optionalMessageNoteEnding}
          </Text>
        </View>
      )}
      <View>
        <TextField value={value} onChangeHandler={subject.type} label={global.postSubject} disabled={!editable} uneditableValue={`[${fullName(user ?? {})}] `} />
        <Loader isLoading={loading} />
      </View>
      <View className="mt-4 flex-row flex-wrap items-start justify-center gap-x-3">
        <ButtonBackground label={editable ? btn.sendBtn : global.fits} buttonWidth="auto" disabled={value === '' || loading} onPress={onSend} />
        {!withoutGeneration && <SuggestButton suggestion={subject} onPress={generate} />}
        {isOptional && !hasAsked ? (
          <ButtonBackground label={global.generate} buttonWidth="auto" background={theme.BUTTON_SECONDARY} onPress={() => void generate()} />
        ) : editable ? (
          <ButtonBackground
            label={global.defaultSubject}
            buttonWidth="auto"
            background={theme.BUTTON_SECONDARY}
            disabled={loading}
            onPress={() => subject.type(global.contributionTo(kreiseName))}
          />
        ) : (
          <ButtonBackground label={global.change} buttonWidth="auto" background={theme.BUTTON_SECONDARY} disabled={loading} onPress={() => setEditable(true)} />
        )}
      </View>
    </AlertModal>
  );
}
