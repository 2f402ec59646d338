import { useState } from 'react';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { KreiseSubscriber } from '@/ui/people/KreiseSubscriber';
import type { EntryPin } from './mapEntries';

/** Who stands at one place of the map. */
export function ClusterMembers({ pins, onClose }: { pins: readonly EntryPin[]; onClose: () => void }) {
  const { searchModal, searchInput } = useLanguage();
  const [search, setSearch] = useState('');
  const members = pins.map(({ entry: { _id, fullName: name, photo, postcode, city } }) =>
    ({ _id, name, photo, wohnort: [postcode, city].filter(Boolean).join(' ') }));
  return (
    <CountriesModal showModal onPress={onClose} modalTitle={searchModal.pleaseSelect}>
      <MultipleSearchableInput
        value={search}
        onChange={setSearch}
        placeholder={searchInput.title}
        data={members}
        values={[]}
        onSelect={() => undefined}
        customRenderItem={(member) => <KreiseSubscriber subscriber={member} route="MapScreen" onCloseModal={onClose} />}
      />
    </CountriesModal>
  );
}
