import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ZorvelRecord } from '@/api/zorvel';
import { showResponse } from '@/state/response';
import { store, useAppDispatch } from '@/state/store';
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
  const owner = `texts/${unit._id}`;
  /** Typed into, and not left since. */
  const open = useRef(new Set<ZorvelField>());
  const leaving = useRef<Promise<boolean>>(Promise.resolve(true));

  /** What the server hasn't taken yet, also of an earlier visit. */
  const unsaved = () => (selectDraft(store.getState(), owner).along ?? {}) as Partial<Record<ZorvelField, string>>;
  /** Or left over from an earlier visit. */
  const refused = useRef(new Set(Object.keys(unsaved()) as ZorvelField[]));
  const valueOf = (field: ZorvelField) => unsaved()[field] ?? storedText(unit, field);
  const save = async (field: ZorvelField, text: string) => {
    const isSaved = await dispatch(saveZorvel(unit, field, (stored) => changeOf(stored, field, text)));
    const { [field]: newest, ...others } = unsaved();
    if (isSaved && newest === text) dispatch(Object.keys(others).length > 0 ? write({ owner, along: others }) : clearDraft(owner));
    return isSaved;
  };

  const type = (field: ZorvelField, text: string) => {
    open.current.add(field);
    dispatch(write({ owner, along: { ...unsaved(), [field]: text } }));
  };
  /** Saves with each letter. Why it is refused is said when the field is left, which saves once more. */
  const change = (field: ZorvelField, text: string) => {
    type(field, text);
    save(field, text).catch(() => {});
  };

  const saveAndTell = async (field: ZorvelField) => {
    try {
      if (await save(field, valueOf(field))) showToast({ type: 'success', text: messages.changesSaved });
      refused.current.delete(field);
      return true;
    } catch (error) {
      refused.current.add(field);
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
    new Set([...open.current, ...refused.current]).forEach(leave);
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
