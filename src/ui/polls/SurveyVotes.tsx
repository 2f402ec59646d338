import type { ComponentProps } from 'react';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { SurveyVotesModal } from './SurveyVotesModal';

const Modal = lazyScreen(async () => (await import('./SurveyVotesModal')).SurveyVotesModal);

/** Loads the list of voters when it's first opened. */
export const SurveyVotes = (props: ComponentProps<typeof SurveyVotesModal>) => (
  <LateDialog>
    <Modal {...props} />
  </LateDialog>
);
