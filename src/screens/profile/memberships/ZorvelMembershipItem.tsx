import { useState } from 'react';
import { Text, View } from 'react-native';
import type { ZorvelToEnter } from '@/api/zorvel';
import { config, theme } from '@/platform/config';
import { selectCommonState } from '@/state/common';
import { useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { cn } from '@/ui/cn';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { DatePicker } from '@/ui/fields/DatePicker';
import { Input } from '@/ui/fields/Input';
import { Label } from '@/ui/fields/Label';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { RemoveButton } from '@/ui/press/RemoveButton';
import { dateToString } from '@/ui/words/dateToString';
import { storedDay, storeDay } from '@/ui/words/storedDay';
import { PickerField } from '../PickerField';
import { isLocked, offeredFunctions, type EditedMembership } from './memberships';

interface Props {
  zorvel: EditedMembership;
  isFirst: boolean;
  units: readonly ZorvelToEnter[];
  loadUnits: () => unknown;
  onChange: (id: string, news: Partial<EditedMembership>) => void;
  onRemove: (entry: EditedMembership) => unknown;
}

export function ZorvelMembershipItem({ zorvel, isFirst, units, loadUnits, onChange, onRemove }: Props) {
  const { profileZorvelScreen: texts, profileKorp, signUpManual, searchModal } = useLanguage();
  const { data, function_read_only: hasFixedFunctions, user_can_remove_zorvel: canRemove } = useAppSelector(selectCommonState);
  const [picker, setPicker] = useState<'unit' | 'functions' | 'date'>();
  const { _id, zorvelname = '', charge, status, rezeptionsdatum, logincode = '', type, createRequest: isNew, verified, allowUnsubscribe } = zorvel;
  const locked = isLocked(zorvel);
  const canChoose = config.APP_NAME !== 'qeo' && !hasFixedFunctions;
  const isTyped = type === 'create' || type === 'requestNew';

  const change = (news: Partial<EditedMembership>) => onChange(_id, news);
  const open = (name: typeof picker) => () => {
    setPicker(name);
    loadUnits();
  };
  const close = () => setPicker(undefined);
  const removeFunction = (name: string) => change({ charge: charge.filter((each) => each !== name) });

  return (
    <View className={cn('w-full gap-6', !isFirst && 'border-t border-icon-background pt-2')}>
      {(isNew || !isFirst) && (
        <View className="min-h-touch flex-row items-center justify-between">
          <Text className="shrink font-regular text-sm text-muted">{locked && texts.waitingActivation}</Text>
          {(isNew || (allowUnsubscribe && canRemove)) && (
            <RemoveButton icon="close" of={zorvelname || profileKorp.verband} color={theme.BUTTON_SECONDARY} onPress={() => onRemove(zorvel)} />
          )}
        </View>
      )}
      {isTyped ? (
        <Input placeholder={texts.zorvelname} value={zorvelname} hint={type === 'create' ? texts.createHint : texts.requestHint} onChangeText={(name) => change({ zorvelname: name })} />
      ) : (
        <SelectFieldInput label={profileKorp.verband} value={zorvelname} disabled={locked || (isFirst && !isNew)} onPress={open('unit')} />
      )}
      {type === 'requestExisting' && !verified && (
        <Input placeholder={`${signUpManual.loginCode} (optional)`} value={logincode} readOnly={locked} autoCapitalize="none" autoCorrect={false} onChangeText={(code) => change({ logincode: code })} />
      )}
      {(canChoose || charge.length > 0) && (
        <View className="gap-2">
          {canChoose && <SelectFieldInput label={profileKorp.function} disabled={locked} onPress={open('functions')} />}
          {config.APP_NAME !== 'qeo' && hasFixedFunctions && <Label>{profileKorp.function}</Label>}
          {charge.map((name, place) => <MultipleModalItem key={place} item={name} deleteItemHandler={hasFixedFunctions ? undefined : removeFunction} />)}
        </View>
      )}
      {config.WITH_ZORVEL_STATUS && <PickerField label={texts.status} value={status} disabled={locked} options={data.zorvelStatuses} onChange={(label) => change({ status: label })} />}
      <SelectFieldInput label={profileKorp.dateOfJoin} value={dateToString(rezeptionsdatum, 'MM.YYYY')} disabled={locked} onPress={open('date')} />

      <CountriesModal showModal={picker === 'unit'} onPress={close} modalTitle={searchModal.pleaseSelect}>
        <MultipleSearchableInput
          placeholder={profileKorp.verband}
          data={units.map((unit) => ({ _id: unit._id, name: unit.zorvelname }))}
          values={[zorvelname]}
          onSelect={({ name }) => change({ zorvelname: name })}
        />
      </CountriesModal>
      <CountriesModal showModal={picker === 'functions'} onPress={close} modalTitle={searchModal.pleaseSelect}>
        <MultipleSearchableInput
          placeholder={profileKorp.function}
          data={offeredFunctions(units, zorvelname)}
          values={charge}
          onSelect={(name) => change({ charge: [name, ...charge] })}
          deleteItemHandler={removeFunction}
        />
      </CountriesModal>
      {picker === 'date' && (
        <DatePicker
          showModal
          modalHandler={close}
          modalName="date"
          date={storedDay(rezeptionsdatum)}
          minimumDate={null}
          dateHandler={(_name, date) => change({ rezeptionsdatum: storeDay(date) })}
        />
      )}
    </View>
  );
}
