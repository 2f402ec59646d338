import { useState } from 'react';
import { longWord, State } from '@/app/development/State';
import { BirthdayPicker } from '@/ui/fields/BirthdayPicker';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { DatePicker } from '@/ui/fields/DatePicker';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { MultipleSelectModal } from '@/ui/fields/MultipleSelectModal';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { SelectModal } from '@/ui/fields/SelectModal';
import { useCountries } from '@/ui/fields/useCountries';
import { MemberPicker } from '@/ui/people/MemberPicker';
import { Button } from '@/ui/press/Button';

const topics = ['Alle', 'Berufseinstieg', 'Führung', longWord];
const withOrWithout = (list: string[], text: string) => (list.includes(text) ? list.filter((each) => each !== text) : [...list, text]);

export function Pickers() {
  const { countries } = useCountries();
  const [shown, setShown] = useState('');
  const [date, setDate] = useState('');
  const [country, setCountry] = useState('Deutschland');
  const [chosenMembers, setMembers] = useState(['bert']);
  const [chosenTopics, setTopics] = useState(['Führung']);
  const [status, setStatus] = useState('');
  const close = () => setShown('');
  const toggleTopic = (text: string) =>
    setTopics(text !== 'Alle' ? withOrWithout(chosenTopics, text) : chosenTopics.length === topics.length - 1 ? [] : topics.slice(1));
  const toggleMember = ({ _id }: { _id: string }) => setMembers(withOrWithout(chosenMembers, _id));

  return (
    <>
      <State name="SelectFieldInput: empty, filled, long, open, off">
        <SelectFieldInput label="Status" value={status} onPress={() => setShown('status')} />
        <SelectFieldInput label="Status" value="Aktives Mitglied" />
        <SelectFieldInput label={longWord} value={`${longWord} in Köln`} />
        <SelectFieldInput label="Branche" isOpen />
        <SelectFieldInput label="Branche" value="Maschinenbau" disabled />
      </State>
      <State name="Chips">
        <MultipleModalItem item="Bezirk Nordrhein" deleteItemHandler={() => undefined} />
        <MultipleModalItem item={{ name: `${longWord} Mecklenburg-Vorpommern` }} deleteItemHandler={() => undefined} />
        <MultipleModalItem item="keine" deleteItemHandler={() => undefined} />
      </State>
      <State name={`Pickers. Last date: ${date}`}>
        <Button label="DatePicker" onPress={() => setShown('date')} />
        <Button label="BirthdayPicker" onPress={() => setShown('birthday')} />
        <Button label="MultipleSelectModal" onPress={() => setShown('topics')} />
        <Button label="Country" onPress={() => setShown('country')} />
        <Button label="MemberPicker: several, without Anna" onPress={() => setShown('members')} />
        <Button label="MemberPicker: one" onPress={() => setShown('member')} />
        <Button label="MemberPicker: only to add" onPress={() => setShown('more members')} />
      </State>

      <SelectModal
        showModal={shown === 'status'}
        modalHandler={close}
        modalTitle="Status"
        modalName="status"
        data={['Aktives Mitglied', { label: `Mitglied der ${longWord}` }, '', 'Ehrenmitglied']}
        selectItemHandler={setStatus}
      />
      <DatePicker
        showModal={shown === 'date'}
        modalHandler={close}
        modalName="start"
        date={new Date(2025, 0, 31, 14, 30)}
        minimumDate={null}
        dateHandler={(_name, picked) => setDate(picked.toString())}
      />
      <BirthdayPicker showModal={shown === 'birthday'} closeModal={close} onSubmit={(picked) => setDate(picked.toString())} />
      <MultipleSelectModal
        showModal={shown === 'topics'}
        modalHandler={close}
        modalTitle="Themen"
        data={topics}
        values={chosenTopics}
        selectItemHandler={toggleTopic}
        deleteItemHandler={toggleTopic}
      />
      <CountriesModal showModal={shown === 'country'} onPress={close} modalTitle="Wähle ein Land">
        <MultipleSearchableInput
          placeholder="Land"
          data={countries}
          values={[country]}
          onSelect={({ id }) => setCountry(id)}
          deleteItemHandler={() => setCountry('')}
        />
      </CountriesModal>
      <MemberPicker open={shown === 'members'} onClose={close} values={chosenMembers} onSelect={toggleMember} onDelete={toggleMember} leftOut={['anna']} />
      <MemberPicker open={shown === 'member'} onClose={close} title="Ansprechperson" values={chosenMembers} onSelect={({ _id }) => setMembers([_id])} />
      <MemberPicker open={shown === 'more members'} onClose={close} values={chosenMembers} onSelect={toggleMember} />
    </>
  );
}
