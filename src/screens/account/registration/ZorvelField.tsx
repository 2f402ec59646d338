import type { UseQueryResult } from '@tanstack/react-query';
import { useFormikContext } from 'formik';
import { useState } from 'react';
import { View } from 'react-native';
import type { ZorvelNameEntry } from '@/api/zorvel';
import { selectCommonState } from '@/state/common';
import { reasonOf } from '@/state/reasonOf';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { Label } from '@/ui/fields/Label';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { Loader } from '@/ui/frame/Loader';
import { TryAgain } from '@/ui/lists/TryAgain';
import { Button } from '@/ui/press/Button';
import type { SignUpValues } from './signUpData';

interface Props {
  offer: UseQueryResult<ZorvelNameEntry[]>;
  isGuest: boolean;
}

/** The organisation units that somebody belongs to, or as a guest is interested in. */
export function ZorvelField({ offer: { data, isFetching, error, refetch }, isGuest }: Props) {
  const { signUpManual, searchModal } = useLanguage();
  const { maximal_membership_count: most } = useAppSelector(selectCommonState);
  const { values: { zorv }, errors, touched, setFieldValue, setFieldTouched } = useFormikContext<SignUpValues>();
  const [isOpen, setIsOpen] = useState(false);

  const label = isGuest ? signUpManual.zorvelGuest : signUpManual.zorvel;
  if (!data) {
    return (
      <View className="mb-4 w-full">
        <Label>{label}</Label>
        {isFetching ? <View className="h-20"><Loader isLoading positionRelative /></View> : <TryAgain reason={reasonOf(error)} onPress={() => refetch()} />}
      </View>
    );
  }
  if (data.length < 2) return null;

  const open = () => {
    void setFieldTouched('zorv');
    setIsOpen(true);
  };
  const remove = ({ _id }: { _id: string }) => void setFieldValue('zorv', zorv.filter((unit) => unit._id !== _id));

  return (
    <>
      <Button variant="input" label={label} value={label} touched={Boolean(touched.zorv)} error={typeof errors.zorv === 'string' ? errors.zorv : undefined} onPress={open} />
      {zorv.length > 0 && (
        <View className="mb-4 w-full gap-2">
          {zorv.map((unit) => <MultipleModalItem key={unit._id} item={unit} deleteItemHandler={remove} />)}
        </View>
      )}
      <CountriesModal showModal={isOpen} onPress={() => setIsOpen(false)} modalTitle={searchModal.pleaseSelect}>
        <MultipleSearchableInput
          placeholder={label}
          data={data.map(({ _id, zorvelname }) => ({ _id, name: zorvelname }))}
          values={zorv}
          onSelect={(unit) => void setFieldValue('zorv', [...zorv, unit])}
          deleteItemHandler={remove}
          disabled={zorv.length >= most}
        />
      </CountriesModal>
    </>
  );
}
