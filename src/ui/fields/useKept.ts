import { sendOnce } from '@/state/drafts/sending';
import { clearDraft, selectDraft, write } from '@/state/drafts/writing';
import { useAppDispatch, useAppSelector } from '@/state/store';

/**
 * `useState` for what a member types without a form: `const [text = '', setText] = useKept<string>('report/anna')`. It is there
 * again, whatever took the screen away, until it is set to `undefined`: given up, or sent.
 *
 * The third value sends it by `sendOnce`: `await send(() => dispatch(createKreise(form)), find)`.
 */
export function useKept<Value>(owner: string) {
  const dispatch = useAppDispatch();
  const value = useAppSelector((state) => selectDraft(state, owner).along) as Value | undefined;
  const set = (along?: Value) => void dispatch(along === undefined ? clearDraft(owner) : write({ owner, along }));
  const send = <Made>(request: () => Promise<Made>, find?: () => Promise<Made | undefined>) => dispatch(sendOnce(owner, value, request, find));
  return [value, set, send] as const;
}
