import { useQuery } from '@tanstack/react-query';
import { useState } from 'react';
import { getKreiseForEvents } from '@/api/kreise';
import { queryClient } from '@/api/queryClient';
import { wholeAnswer } from '@/state/lists/wholeAnswer';
import { idOf, ownId } from '@/state/session/me';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { searchEntries } from '@/ui/fields/pickerEntries';
import { Button } from '@/ui/press/Button';
import type { EventFormValues } from './eventForm';

type Circle = EventFormValues['invitedKreises'][number];

interface Props {
  circles: Circle[];
  error?: string;
  onOpen: () => void;
  onChange: (circles: Circle[]) => void;
}

/** The circles whose members are invited. */
export function Circles({ circles, error, onOpen, onChange }: Props) {
  const { eventLabels: texts } = useLanguage();
  const [isOpen, setIsOpen] = useState(false);
  const [search, setSearch] = useState('');
  const answer = useQuery({ queryKey: ['kreiseForEvents', ownId()], queryFn: () => getKreiseForEvents(ownId()) }, queryClient);
  const offered = answer.data?.filter(({ isPostAllowed }) => isPostAllowed) ?? [];
  const list = { ...wholeAnswer(answer), items: searchEntries(offered, search) };

  const open = () => {
    onOpen();
    setIsOpen(true);
    if (list.failed) list.loadMore();
  };
  const remove = (circle: Circle) => onChange(circles.filter((each) => idOf(each) !== idOf(circle)));

  return (
    <>
      <Button variant="input" label={texts.gruppenchat} touched={Boolean(error)} error={error} onPress={open} />
      {circles.map((circle) => <MultipleModalItem key={idOf(circle)} item={circle} deleteItemHandler={remove} />)}
      <CountriesModal showModal={isOpen} modalTitle={texts.selectZorvel} onPress={() => setIsOpen(false)}>
        <MultipleSearchableInput
          value={search}
          onChange={setSearch}
          placeholder={texts.selectZorvel}
          data={list}
          values={circles}
          alleIsValue
          onSelect={({ _id, name }) => onChange([...circles, { _id, name }])}
          deleteItemHandler={remove}
        />
      </CountriesModal>
    </>
  );
}
