import { useEffect, useRef, useState } from 'react';

interface Suggested {
  text: string;
  id?: string;
}

interface Options {
  ask: (controller: AbortController) => Promise<Suggested>;
  /** Stands in for a suggestion that can't be had. */
  otherwise: string;
  onAnswer?: () => void;
}

const start = { value: '', id: '', loading: false, isOwn: false };

/** A text that the back end suggests. Whatever the member has typed himself stays, also when a suggestion comes late. */
export function useSuggestion({ ask, otherwise, onAnswer }: Options) {
  const [state, setState] = useState(start);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const take = (controller: AbortController, { text, id = '' }: Suggested, mayReplace: (last: typeof start) => boolean) => {
    if (running.current !== controller) return;
    onAnswer?.();
    setState((last) => (mayReplace(last) ? { value: text, id, loading: false, isOwn: false } : { ...last, loading: false }));
  };

  return {
    ...state,
    /** Also in place of what was typed before: the member has asked for it. */
    generate: async (standIn = otherwise) => {
      running.current?.abort();
      const controller = new AbortController();
      running.current = controller;
      setState((last) => ({ ...last, loading: true }));
      await ask(controller).then(
        (suggested) => take(controller, suggested, ({ isOwn, value }) => !isOwn || value === state.value),
        () => take(controller, { text: standIn }, ({ isOwn, value }) => !isOwn || value === ''),
      );
    },
    abort: () => running.current?.abort(),
    type: (value: string) => setState((last) => ({ ...last, value, id: '', isOwn: true })),
    /** After a refusal. What only stood in is made anew: it may name circles that are chosen otherwise by then. */
    giveBack: () => setState((last) => (last.value || last.loading || !(state.id || state.isOwn) ? last : state)),
    reset: () => {
      running.current?.abort();
      running.current = undefined;
      setState(start);
    },
  };
}

export type Suggestion = ReturnType<typeof useSuggestion>;
