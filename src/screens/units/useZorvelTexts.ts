import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ZorvelRecord } from '@/api/zorvel';
import { showResponse } from '@/state/response';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { clearDraft, selectDraft, write } from '@/state/writing';
import { useLanguage } from '@/texts/LanguageContext';
import { showToast } from '@/ui/dialogs/showToast';
import { saveZorvel } from './saveZorvel';
import { changeOf, storedText, type ZorvelField } from './zorvelFields';

/**
 * The texts of a unit while they are typed: a field shows what stands in it, whatever the server answers meanwhile. Each field
 * begins with `valueOf` and keeps its own text, so that a letter draws nothing else.
 */
export function useZorvelTexts(unit: ZorvelRecord) {
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  const owner = `zorvel/${unit._id}`;
  /** Refused texts, also those of an earlier visit. */
  const kept = Object.entries(useAppSelector((state) => selectDraft(state, owner)).along ?? {}) as [ZorvelField, string][];
  const refused = useRef(new Map(kept));
  /** What the server hasn't taken yet, or not since the field was entered. */
  const typed = useRef(new Map(kept));
  /** Typed into, and not left since. */
  const open = useRef(new Set<ZorvelField>());
  const leaving = useRef<Promise<boolean>>(Promise.resolve(true));

  const valueOf = (field: ZorvelField) => typed.current.get(field) ?? storedText(unit, field);
  const save = (field: ZorvelField, text: string) => dispatch(saveZorvel(unit, field, (stored) => changeOf(stored, field, text)));

  const type = (field: ZorvelField, text: string) => {
    open.current.add(field);
    typed.current.set(field, text);
  };
  /** Saves with each letter. Why it is refused is said when the field is left, which saves once more. */
  const change = (field: ZorvelField, text: string) => {
    type(field, text);
    save(field, text).catch(() => {});
  };

  const keep = () => dispatch(refused.current.size ? write({ owner, along: Object.fromEntries(refused.current) }) : clearDraft(owner));
  const saveAndTell = async (field: ZorvelField) => {
    const text = valueOf(field);
    try {
      const isSaved = await save(field, text);
      if (refused.current.delete(field)) keep();
      if (typed.current.get(field) === text) typed.current.delete(field);
      if (isSaved) showToast({ type: 'success', text: messages.changesSaved });
      return true;
    } catch (error) {
      refused.current.set(field, text);
      keep();
      dispatch(showResponse(error));
      return false;
    }
  };
  const leave = (field: ZorvelField) => {
    open.current.delete(field);
    const before = leaving.current;
    leaving.current = saveAndTell(field).then(async (isSaved) => (await before) && isSaved);
  };

  /** Ends with whether all of it is saved. */
  const finish = async () => {
    new Set([...open.current, ...refused.current.keys()]).forEach(leave);
    const isSaved = await leaving.current;
    leaving.current = Promise.resolve(true);
    return isSaved;
  };

  // Whoever leaves by the menu, a tab or the back key takes no focus from the field first.
  const saveRest = useEffectEvent(() => [...open.current].forEach(leave));
  useEffect(() => {
    if (!isOpen) saveRest();
  }, [isOpen]);
  useEffect(() => () => saveRest(), []);

  return { valueOf, type, change, leave, finish };
}

export type ZorvelTexts = ReturnType<typeof useZorvelTexts>;
