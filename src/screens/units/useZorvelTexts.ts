import { useIsFocused } from '@react-navigation/native';
import { useEffect, useEffectEvent, useRef } from 'react';
import type { ZorvelRecord } from '@/api/zorvel';
import { clearDraft, selectDraft, write } from '@/state/drafts/writing';
import { showResponse } from '@/state/response';
import { store, useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { showToast } from '@/ui/dialogs/showToast';
import { saveZorvel } from './saveZorvel';
import { changeOf, storedText, type ZorvelField } from './zorvelFields';

/** A text that isn't saved yet. */
interface Unsaved {
  text: string;
  /** What the server may have stored. If it has another text, somebody else has written since. */
  before: readonly string[];
}

/**
 * The texts of a unit while they are typed: a field shows what stands in it, whatever the server answers meanwhile. Each field
 * begins with `valueOf` and keeps its own text, so that a letter draws nothing else.
 */
export function useZorvelTexts(unit: ZorvelRecord) {
  const { messages } = useLanguage();
  const dispatch = useAppDispatch();
  const isOpen = useIsFocused();
  const owner = `unit/${unit._id}`;
  /** The fields that were typed into and not left since. */
  const open = useRef(new Set<ZorvelField>());
  const leaving = useRef<Promise<unknown>>(Promise.resolve());

  /** The texts that aren't saved yet, also those of an earlier visit. */
  const unsaved = () => (selectDraft(store.getState(), owner).along ?? {}) as Partial<Record<ZorvelField, Unsaved>>;
  const keep = (field: ZorvelField, text: string, before: readonly string[]) => void dispatch(write({ owner, along: { ...unsaved(), [field]: { text, before } } }));
  const forget = (field: ZorvelField) => {
    const others = { ...unsaved() };
    delete others[field];
    dispatch(Object.keys(others).length > 0 ? write({ owner, along: others }) : clearDraft(owner));
  };
  /** The fields whose text was refused, or is left over from an earlier visit. */
  const refused = useRef(new Set<ZorvelField>());
  const valueOf = (field: ZorvelField) => unsaved()[field]?.text ?? storedText(unit, field);
  const save = async (field: ZorvelField, text: string) => {
    const changes = (stored: ZorvelRecord) => {
      const newest = unsaved()[field];
      if (newest && refused.current.has(field) && !newest.before.includes(storedText(stored, field))) return void forget(field); // somebody else has written since
      if (newest) keep(field, newest.text, [storedText(stored, field), text]); // if no answer comes, either text may be stored
      return changeOf(stored, field, text);
    };
    const isSaved = await dispatch(saveZorvel(unit._id, field, changes));
    if (isSaved && unsaved()[field]?.text === text) forget(field);
    return isSaved;
  };

  /** Shows the texts of an earlier visit again, unless somebody else has written since. */
  const begin = (latest: ZorvelRecord) => {
    for (const [field, text] of Object.entries(unsaved()) as [ZorvelField, Unsaved][]) {
      if (text.before.includes(storedText(latest, field))) refused.current.add(field);
      else forget(field);
    }
  };

  const type = (field: ZorvelField, text: string) => {
    open.current.add(field);
    refused.current.delete(field);
    keep(field, text, unsaved()[field]?.before ?? [storedText(unit, field)]);
  };
  /** Saves with each letter. A refusal is shown when the field is left, which saves once more. */
  const change = (field: ZorvelField, text: string) => {
    type(field, text);
    save(field, text).catch(() => {});
  };

  const saveAndTell = async (field: ZorvelField) => {
    try {
      if (await save(field, valueOf(field))) showToast({ type: 'success', text: messages.changesSaved });
      refused.current.delete(field);
    } catch (error) {
      refused.current.add(field);
      dispatch(showResponse(error));
    }
  };
  const leave = (field: ZorvelField) => {
    open.current.delete(field);
    leaving.current = Promise.all([leaving.current, saveAndTell(field)]);
  };

  /** The message about a refused text takes the focus from the field again: only what was typed since is saved. */
  const blur = (field: ZorvelField) => {
    if (open.current.has(field)) leave(field);
  };

  /** Ends with whether all texts are saved. */
  const finish = async () => {
    new Set([...open.current, ...refused.current]).forEach(leave);
    await leaving.current;
    return refused.current.size === 0;
  };

  // The menu, a tab and the back key leave the screen without a blur.
  const saveRest = useEffectEvent(() => [...open.current].forEach(leave));
  useEffect(() => {
    if (!isOpen) saveRest();
  }, [isOpen]);
  useEffect(() => () => saveRest(), []);

  return { valueOf, begin, type, change, leave: blur, finish };
}

export type ZorvelTexts = ReturnType<typeof useZorvelTexts>;
