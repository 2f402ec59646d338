import { useState } from 'react';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { selectUser } from '@/state/users/users';
import { updateUserRequest } from '@/state/users/usersActions';
import { useLanguageContext } from '@/texts/LanguageContext';
import { SelectFieldInput } from './SelectFieldInput';
import { SelectModal } from './SelectModal';

const offered = ['GER', 'ENG', 'SP', 'FRA', 'ITA', 'CIN', 'JAP', 'KOR', 'HNG', 'RUS', 'NLD', 'NOR'] as const;

/** Changes the language of the signed-in member's profile; in `offlineMode` that of the device alone. */
export function LanguageSwitch({ offlineMode = false }: { offlineMode?: boolean }) {
  const dispatch = useAppDispatch();
  const user = useAppSelector(selectUser);
  const { langId, language, setLanguage } = useLanguageContext();
  const { switchLanguage } = language;
  const [open, setOpen] = useState(false);

  const choose = (name: string) => {
    const code = offered.find((each) => switchLanguage[each] === name);
    if (!code) return;
    if (offlineMode || !user) setLanguage(code);
    else dispatch(updateUserRequest({ language: code })); // the app changes its language when the profile is stored
  };

  return (
    <>
      <SelectFieldInput label={switchLanguage.placeholder} value={switchLanguage[langId]} busy={language.key !== langId} onPress={() => setOpen(true)} />
      <SelectModal
        showModal={open}
        modalHandler={() => setOpen(false)}
        modalTitle={switchLanguage.title}
        data={offered.map((code) => switchLanguage[code])}
        modalName="language"
        currentLanguage={switchLanguage[langId]}
        selectItemHandler={choose}
      />
    </>
  );
}
