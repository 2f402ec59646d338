import { useState } from 'react';
import { activityType } from '@/editions/activityType';
import { isChosen, toggleOption } from '@/editions/chosenOptions';
import { config } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { MultipleSelectModal } from '@/ui/fields/MultipleSelectModal';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';

const labels = activityType.map(({ label }) => label);
/** One edition has too many to scroll through. */
const withSearch = config.APP_NAME === 'iyq';

export function ActivityField({ chosen, onChange }: { chosen: string[]; onChange: (chosen: string[]) => void }) {
  const { activityLabel } = useLanguage().profileProfession;
  const [isOpen, setIsOpen] = useState(false);
  const values = labels.filter((label) => isChosen(chosen, label));
  const toggle = (label: string) => onChange(toggleOption(chosen, label));
  const close = () => setIsOpen(false);
  return (
    <>
      <SelectFieldInput label={activityLabel} onPress={() => setIsOpen(true)} />
      {withSearch ? (
        <CountriesModal showModal={isOpen} onPress={close} modalTitle={activityLabel}>
          <MultipleSearchableInput placeholder={activityLabel} data={labels} values={values} onSelect={toggle} deleteItemHandler={toggle} />
        </CountriesModal>
      ) : (
        <MultipleSelectModal showModal={isOpen} modalHandler={close} modalTitle={activityLabel} data={labels} values={values} selectItemHandler={toggle} deleteItemHandler={toggle} />
      )}
    </>
  );
}
