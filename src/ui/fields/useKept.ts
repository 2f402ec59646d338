import { storage } from '@/platform/storage/storage';
import { store, useAppDispatch, useAppSelector } from '@/state/store';
import { clearDraft, selectDraft, write } from '@/state/writing';

/** What is on its way, by its owner. The answer may never come to a session that has ended. */
const sent = new Map<string, { value: unknown; token?: string; answer: Promise<unknown> }>();

/**
 * `useState` for what a member types without a form: `const [text = '', setText] = useKept<string>('report/anna')`. It is there
 * again, whatever took the screen away, until it is set to `undefined`: given up, or sent.
 *
 * What others get goes out by the third, `await send(() => dispatch(createKreise(form)))`: once, also when the member has left it
 * meanwhile and finds it there again. It ends with the answer, and keeps what has been typed since.
 */
export function useKept<Value>(owner: string) {
  const dispatch = useAppDispatch();
  const value = useAppSelector((state) => selectDraft(state, owner).along) as Value | undefined;
  const set = (along?: Value) => void dispatch(along === undefined ? clearDraft(owner) : write({ owner, along }));

  const send = async <Answer>(request: () => Promise<Answer>) => {
    const token = storage.getString('token');
    const last = sent.get(owner);
    const running = last && last.value === value && last.token === token ? (last.answer as Promise<Answer>) : request();
    sent.set(owner, { value, token, answer: running });
    try {
      const answer = await running;
      if (selectDraft(store.getState(), owner).along === value) set();
      return answer;
    } finally {
      if (sent.get(owner)?.answer === running) sent.delete(owner);
    }
  };
  return [value, set, send] as const;
}
