import type { ComponentProps } from 'react';
import { LateDialog } from '@/ui/dialogs/LateDialog';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import type { SurveyVotesModal } from './SurveyVotesModal';

const Modal = lazyScreen(async () => (await import('./SurveyVotesModal')).SurveyVotesModal);

export const SurveyVotes = (props: ComponentProps<typeof SurveyVotesModal>) => (
  <LateDialog>
    <Modal {...props} />
  </LateDialog>
);
