import { useEffect, useState, type ReactElement } from 'react';
import { startAsking } from '@/ui/dialogs/asking';

/** What a dialog that was closed without an answer ends with. Nobody is told. */
const givenUp = new Error('The dialog was closed.');

/**
 * Dialogs to wait for. Closing one ends the whole action that has asked:
 *
 * const { ask, dialog, unlessGivenUp } = useQuestion();
 * const scope = await ask<Scope>((answer, giveUp) => <ScopeModal onSelect={answer} onClose={giveUp} />);
 */
export function useQuestion() {
  const [dialog, setDialog] = useState<ReactElement>();
  useEffect(() => (dialog ? startAsking() : undefined), [dialog]);

  const ask = <Answer,>(draw: (answer: (given: Answer) => void, giveUp: () => void) => ReactElement) =>
    new Promise<Answer>((resolve, reject) => {
      const end = (settle: () => void) => {
        setDialog(undefined);
        settle();
      };
      setDialog(draw((given) => end(() => resolve(given)), () => end(() => reject(givenUp))));
    });

  const unlessGivenUp = (action: Promise<unknown>) =>
    action.catch((error: unknown) => {
      if (error !== givenUp) throw error;
    });

  return { ask, dialog, unlessGivenUp };
}
