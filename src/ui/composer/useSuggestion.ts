import { useEffect, useRef, useState } from 'react';

interface Suggested {
  text: string;
  id?: string;
  /** It is kept like the member's own words: no stand-in replaces it. */
  isOwn?: boolean;
}

interface Options {
  ask: (controller: AbortController) => Promise<Suggested>;
  /** The text to use when the back end suggests none. */
  otherwise: string;
  onAnswer?: () => void;
}

const start = { value: '', id: '', loading: false, isOwn: false };

/** A text that the back end suggests. A late suggestion never replaces what the member has typed himself. */
export function useSuggestion({ ask, otherwise, onAnswer }: Options) {
  const [state, setState] = useState(start);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const take = (controller: AbortController, { text, id = '', isOwn = false }: Suggested, mayReplace: (last: typeof start) => boolean) => {
    if (running.current !== controller) return;
    onAnswer?.();
    setState((last) => (mayReplace(last) ? { value: text, id, loading: false, isOwn } : { ...last, loading: false }));
  };

  return {
    ...state,
    /** The member has asked for a new suggestion: it replaces what he had typed before. */
    generate: async (standIn = otherwise) => {
      running.current?.abort();
      const controller = new AbortController();
      running.current = controller;
      setState((last) => ({ ...last, loading: true }));
      await ask(controller).then(
        (suggested) => take(controller, suggested, ({ value }) => value === state.value),
        () => take(controller, { text: standIn }, ({ isOwn }) => !isOwn),
      );
    },
    abort: () => running.current?.abort(),
    type: (value: string) => setState((last) => ({ ...last, value, id: '', isOwn: value !== '' && value !== otherwise })),
    /** After a refusal, the suggestion or the member's own text comes back. A stand-in doesn't: other circles may be chosen by then. */
    giveBack: () => setState((last) => (last.value || last.loading || !(state.id || state.isOwn) ? last : state)),
    reset: () => {
      running.current?.abort();
      running.current = undefined;
      setState(start);
    },
  };
}

export type Suggestion = ReturnType<typeof useSuggestion>;
