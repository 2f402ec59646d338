import { useState } from 'react';
import type { FoundMember } from '@/api/search';
import { useFound } from '@/state/search/useFound';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';

interface HitsProps {
  /** Who is ticked: records or ids. */
  values: readonly ({ _id: string } | string)[];
  onSelect: (member: FoundMember) => unknown;
  /** Without it, whoever is ticked stays so. */
  onDelete?: (member: FoundMember) => unknown;
  /** The ids of those who aren't offered. */
  leftOut?: readonly string[];
}

interface Props extends HitsProps {
  open: boolean;
  onClose: () => void;
  title?: string;
}

/** Finds members by name. It hands on each choice at once; for a single one, the caller replaces the one before. */
export function MemberPicker({ open, onClose, title, ...hits }: Props) {
  const { searchModal } = useLanguage();
  return (
    <CountriesModal showModal={open} onPress={onClose} modalTitle={title ?? searchModal.pleaseSelect}>
      <Hits {...hits} />
    </CountriesModal>
  );
}

/** Drawn only while the picker is open, so that nothing is asked before. */
function Hits({ values, onSelect, onDelete, leftOut = [] }: HitsProps) {
  const { zorvelScreen } = useLanguage();
  const { text, search, ...found } = useFound('picker');
  /** Their tick doesn't wait for the answer. Where it can't be taken back, long lists may never tell of them. */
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
