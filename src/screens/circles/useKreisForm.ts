import { useState } from 'react';
import type { KreisRecord } from '@/api/kreise';
import { ignoreNextTap } from '@/platform/press/ignoreNextTap';
import { editKreise, getKreiseById, shownKreis } from '@/state/kreise/kreise';
import { holdsSame, isUploading, selectMediaState } from '@/state/media/media';
import { uploadsEnded } from '@/state/media/uploads';
import { useChangedFiles } from '@/state/media/useChangedFiles';
import { ifSoon } from '@/state/records/newest';
import { changedIn } from '@/state/records/over';
import { store, useAppDispatch } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { showToast } from '@/ui/dialogs/showToast';
import { begunForms, useKeptForm } from '@/ui/fields/useKeptForm';
import { photosOf } from '@/ui/files/photosOf';
import { useFormWayBack } from '@/ui/frame/useFormWayBack';

/** An administrator's changes of a circle: its name, its description and its pictures. */
export function useKreisForm(kreis: KreisRecord, isAdmin: boolean) {
  const { messages, invalidInputs, btn } = useLanguage();
  const dispatch = useAppDispatch();
  const { id, name = '', description = '' } = kreis;
  const owner = `kreis/${id}`;
  const [wantsToEdit, setIsEditing] = useState(() => begunForms().includes(owner) || Boolean(store.getState().media[owner]));
  const isEditing = wantsToEdit && isAdmin;

  /** The circle as it is by now. The page may have been open for long, and what got no answer may be stored. */
  const renew = () => dispatch(getKreiseById({ id }));
  const form = useKeptForm(owner, {
    initialValues: { name, description },
    enableReinitialize: true,
    validate: (typed) => (typed.name.trim() ? {} : { name: invalidInputs.fieldRequired }),
    onSubmit: async (typed, _helpers, sent) => {
      await uploadsEnded(owner);
      // Unchanged fields aren't sent, and the pictures are stored as a whole: another administrator may have changed them.
      const photo = (pictures.hasChanged || sent.length > 0) && pictures.read({ images: photosOf(await renew().unwrap()) }).images;
      const payload = { ...changedIn({ name, description }, typed, ...sent), ...(photo && { photo }) };
      try {
        if (Object.keys(payload).length > 0) await dispatch(editKreise({ kreiseId: id, payload })).unwrap();
      } catch (failure) {
        void renew();
        throw failure;
      }
      showToast({ type: 'success', text: messages.changesSaved });
    },
  });
  const pictures = useChangedFiles(owner, { images: photosOf(kreis) }, isEditing);
  const begin = async () => {
    await ifSoon<unknown>(renew(), undefined);
    setIsEditing(true);
    ignoreNextTap(); // the same button saves
  };
  const end = () => {
    setIsEditing(false);
    pictures.clear();
  };
  /** Resolves to whether nothing is left to save. */
  const save = async () => {
    await form.submitForm();
    const images = photosOf(shownKreis.read(store.getState().kreise, id).record ?? kreis);
    const isWhole = !isUploading(selectMediaState(store.getState(), owner)); // more may have been picked during the save
    const isSaved = isWhole && !begunForms().includes(owner) && holdsSame(pictures.read({ images }), { images });
    if (isSaved) end();
    return isSaved;
  };
  const saveAndLeave = async (leave: () => void) => {
    if (await save()) leave();
  };
  const drop = () => {
    form.resetForm();
    end();
  };
  // A save that is running may be refused: until then it doesn't count as unsaved.
  const isUnsaved = isEditing && (form.dirty || pictures.hasChanged) && !form.isSubmitting;
  const goBack = useFormWayBack(isUnsaved ? { saveLabel: btn.saveBtn, save: saveAndLeave, drop } : undefined);
  return { isEditing, owner, form, pictures, begin, save, goBack };
}
