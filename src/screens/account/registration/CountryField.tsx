import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { useCountries } from '@/ui/fields/useCountries';
import { Button } from '@/ui/press/Button';
import type { SignUpValues } from './signUpData';

export function CountryField() {
  const { signUpManual, searchModal } = useLanguage();
  const { values: { country }, errors, setFieldValue, setFieldTouched } = useFormikContext<SignUpValues>();
  const { countries, countriesMap } = useCountries();
  const shown = countriesMap[country] ?? country;
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');

  const open = () => {
    void setFieldTouched('country');
    setIsOpen(true);
  };

  return (
    <>
      <Button variant="input" label={signUpManual.country} value={shown} touched error={errors.country} onPress={open} />
      <CountriesModal showModal={isOpen} onPress={() => setIsOpen(false)} modalTitle={searchModal.landTitle}>
        <MultipleSearchableInput
          value={search}
          onChange={setSearch}
          placeholder={`${signUpManual.searchCountry}...`}
          data={countries}
          values={[shown]}
          onSelect={({ id }) => void setFieldValue('country', id)}
          deleteItemHandler={() => void setFieldValue('country', '')}
        />
      </CountriesModal>
    </>
  );
}
