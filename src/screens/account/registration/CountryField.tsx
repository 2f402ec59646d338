import { useFormikContext } from 'formik';
import { useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { countries, countriesMap } from '@/ui/fields/countries';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { Button } from '@/ui/press/Button';
import type { SignUpValues } from './signUpData';

export function CountryField() {
  const { signUpManual, searchModal } = useLanguage();
  const { values: { country }, errors, setFieldValue, setFieldTouched } = useFormikContext<SignUpValues>();
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');

  const open = () => {
    void setFieldTouched('country');
    setIsOpen(true);
  };

  return (
    <>
      <Button variant="input" label={signUpManual.country} value={countriesMap[country] ?? country} touched error={errors.country} onPress={open} />
      <CountriesModal showModal={isOpen} onPress={() => setIsOpen(false)} modalTitle={searchModal.landTitle}>
        <MultipleSearchableInput
          value={search}
          onChange={setSearch}
          placeholder={`${signUpManual.searchCountry}...`}
          data={countries}
          values={[country]}
          onSelect={({ id }) => void setFieldValue('country', id)}
          deleteItemHandler={() => void setFieldValue('country', '')}
        />
      </CountriesModal>
    </>
  );
}
