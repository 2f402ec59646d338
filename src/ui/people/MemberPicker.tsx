import { useState } from 'react';
import type { FoundMember } from '@/api/search';
import { useFound } from '@/state/search/useFound';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';

interface HitsProps {
  values: readonly ({ _id: string } | string)[];
  onSelect: (member: FoundMember) => unknown;
  /** Without it, no tick can be taken back. */
  onDelete?: (member: FoundMember) => unknown;
  leftOut?: readonly string[];
}

interface Props extends HitsProps {
  open: boolean;
  onClose: () => void;
  title?: string;
}

/** Finds members by name, and hands on each choice at once. */
export function MemberPicker({ open, onClose, title, ...hits }: Props) {
  const { searchModal } = useLanguage();
  return (
    <CountriesModal showModal={open} onPress={onClose} modalTitle={title ?? searchModal.pleaseSelect}>
      <Hits {...hits} />
    </CountriesModal>
  );
}

/** Drawn only while the picker is open, so that it asks for no members before. */
function Hits({ values, onSelect, onDelete, leftOut = [] }: HitsProps) {
  const { zorvelScreen } = useLanguage();
  const { text, search, ...found } = useFound('picker');
  /** The ticks of members whose answer is on its way. Without `onDelete` they stay: `values` may not hold everybody. */
  const [ticked, setTicked] = useState<string[]>([]);
  const select = async (member: FoundMember) => {
    const untick = () => setTicked((all) => all.filter((id) => id !== member._id));
    setTicked((all) => [...all, member._id]);
    try {
      await onSelect(member);
      if (onDelete) untick();
    } catch (refusal) {
      untick();
      throw refusal;
    }
  };

  return (
    <MultipleSearchableInput
      value={text}
      onChange={search}
      placeholder={zorvelScreen.searchMember}
      data={{ ...found, items: found.items.filter(({ _id }) => !leftOut.includes(_id)) }}
      detailOf={({ zorv, wohnort }) => zorv?.[0]?.zorvelname ?? wohnort}
      values={[...values, ...ticked]}
      onSelect={select}
      deleteItemHandler={onDelete}
      disableUnselect={!onDelete}
    />
  );
}
