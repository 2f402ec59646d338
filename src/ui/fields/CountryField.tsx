import { useState, type ComponentProps } from 'react';
import { oncePainted } from '@/platform/device/painted';
import { useLanguage } from '@/texts/LanguageContext';
import { Button } from '@/ui/press/Button';
import { CountriesModal } from './CountriesModal';
import { MultipleSearchableInput } from './MultipleSearchableInput';
import { useCountries } from './useCountries';

interface Props extends Pick<ComponentProps<typeof Button>, 'error' | 'unverifiedFields'> {
  label: string;
  value: string;
  onChange: (country: string) => void;
  onOpen: () => void;
}

export function CountryField({ label, value, onChange, onOpen, ...state }: Props) {
  const { signUpManual, searchModal } = useLanguage();
  const { countries, countriesMap } = useCountries();
  const shown = countriesMap[value] ?? value;
  const [isOpen, setIsOpen] = useState(false);
  const open = () => {
    setIsOpen(true);
    oncePainted(onOpen); // the form checks all of its fields then, which can wait
  };
  return (
    <>
      <Button variant="input" label={label} value={shown} touched onPress={open} {...state} />
      <CountriesModal showModal={isOpen} onPress={() => setIsOpen(false)} modalTitle={searchModal.landTitle}>
        <MultipleSearchableInput
          placeholder={`${signUpManual.searchCountry}...`}
          data={countries}
          values={[shown]}
          onSelect={({ id }) => onChange(id)}
          deleteItemHandler={() => onChange('')}
        />
      </CountriesModal>
    </>
  );
}
