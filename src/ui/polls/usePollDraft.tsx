import { useState } from 'react';
import { clearDraft, formOwner } from '@/state/drafts/writing';
import { useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { SurveyQuestionFormValues } from './initialSurvey';

const PollEditor = lazyScreen(async () => (await import('./PollEditor')).PollEditor);

/** The poll that belongs to a text: its buttons for the writing bar, and its editor. */
export function usePollDraft(owner: string, poll: SurveyQuestionFormValues | undefined, setPoll: (poll: SurveyQuestionFormValues | undefined) => void) {
  const { surveys } = useLanguage();
  const dispatch = useAppDispatch();
  const [isOpen, setIsOpen] = useState(false);
  const save = (saved: SurveyQuestionFormValues) => {
    setPoll(saved);
    setIsOpen(false);
  };
  const giveUp = () => {
    dispatch(clearDraft(formOwner(`${owner}/poll`)));
    setPoll(undefined);
    setIsOpen(false);
  };
  /** A new poll takes the place of the saved one, with the changes that were begun. */
  const begin = () => {
    if (poll) giveUp();
    setIsOpen(true);
  };

  return {
    bar: {
      hasMore: Boolean(poll?.text),
      additionalBtn: [{ text: surveys.createModalTitle, iconName: 'poll' as const, onPress: begin }],
      survey: { surveyAdded: Boolean(poll), showModal: () => setIsOpen(true), deleteSurvey: giveUp },
    },
    editor: isOpen && (
      <LateDialog>
        <PollEditor owner={owner} poll={poll} onSave={save} onGiveUp={giveUp} onHide={() => setIsOpen(false)} />
      </LateDialog>
    ),
  };
}
