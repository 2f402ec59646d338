import { useEffect, useState, type ReactElement } from 'react';
import { leftBehind } from '@/api/noAnswer';
import { startAsking } from '@/ui/dialogs/asking';

/**
 * A dialog that an action waits for. Closing it ends the action without a message:
 *
 * const { ask, dialog } = useQuestion();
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
      setDialog(draw((given) => end(() => resolve(given)), () => end(() => reject(leftBehind()))));
    });

  return { ask, dialog };
}
