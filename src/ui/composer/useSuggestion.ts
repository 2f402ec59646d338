import { useEffect, useRef, useState } from 'react';

interface Suggested {
  text: string;
  id?: string;
}

interface Options {
  ask: (controller: AbortController) => Promise<Suggested>;
  /** Stands in for a suggestion that can't be had. */
  otherwise: string;
}

const start = { value: '', id: '', loading: false, isOwn: false };

/** A text that the back end suggests. Whatever the member has typed himself stays, also when a suggestion comes late. */
export function useSuggestion({ ask, otherwise }: Options) {
  const [state, setState] = useState(start);
  const running = useRef<AbortController>(undefined);
  useEffect(() => () => running.current?.abort(), []);

  const take = (controller: AbortController, { text, id = '' }: Suggested) =>
    setState((last) => (running.current !== controller ? last : last.isOwn ? { ...last, loading: false } : { value: text, id, loading: false, isOwn: false }));

  return {
    ...state,
    /** Also in place of what was typed: the member has asked for it. */
    generate: async () => {
      running.current?.abort();
      const controller = new AbortController();
      running.current = controller;
      setState((last) => ({ ...last, loading: true, isOwn: false }));
      take(controller, await ask(controller).catch(() => ({ text: otherwise })));
    },
    abort: () => running.current?.abort(),
    type: (value: string) => setState((last) => ({ ...last, value, id: '', isOwn: true })),
    reset: () => {
      running.current?.abort();
      running.current = undefined;
      setState(start);
    },
  };
}

export type Suggestion = ReturnType<typeof useSuggestion>;
