import { useAppDispatch, useAppSelector } from '@/state/store';
import { clearDraft, selectDraft, write } from '@/state/writing';

/**
 * `useState` for what a member types without a form: `const [text = '', setText] = useKept<string>('report/anna')`. It is there
 * again, whatever took the screen away, until it is set to `undefined`: sent, or given up.
 */
export function useKept<Value>(owner: string) {
  const dispatch = useAppDispatch();
  const value = useAppSelector((state) => selectDraft(state, owner).along) as Value | undefined;
  const set = (along?: Value) => void dispatch(along === undefined ? clearDraft(owner) : write({ owner, along }));
  return [value, set] as const;
}
