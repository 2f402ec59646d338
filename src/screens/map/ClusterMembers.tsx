import { Text } from 'react-native';
import { useLanguage } from '@/texts/LanguageContext';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { KreiseSubscriber } from '@/ui/people/KreiseSubscriber';
import { Touchable } from '@/ui/press/Touchable';
import type { EntryPin } from './mapEntries';

interface Props {
  pins: readonly EntryPin[];
  onClose: () => void;
  openerOf: (pin: EntryPin) => (() => void) | undefined;
}

/** The members at one place of the map. Units are listed only where there are no members. */
export function ClusterMembers({ pins, onClose, openerOf }: Props) {
  const { searchModal, searchInput } = useLanguage();
  const members = pins.filter(({ entry }) => entry.fullName);
  const entries = (members.length > 0 ? members : pins).map((pin) => ({ _id: pin.id, name: pin.entry.fullName || pin.entry.zorvelname, pin }));

  const renderEntry = ({ _id, name, pin }: (typeof entries)[number]) => {
    const { fullName, photo, postcode, city } = pin.entry;
    if (fullName) {
      const subscriber = { _id, name, photo, wohnort: [postcode, city].filter(Boolean).join(' ') };
      return <KreiseSubscriber subscriber={subscriber} route="MapScreen" onCloseModal={onClose} />;
    }
    const open = openerOf(pin);
    const closeAndOpen = () => {
      onClose();
      open?.();
    };
    return (
      <Touchable hasText onPress={open && closeAndOpen} className="px-4 py-2">
        <Text className="font-regular text-base text-text">{name}</Text>
      </Touchable>
    );
  };

  return (
    <CountriesModal showModal onPress={onClose} modalTitle={searchModal.pleaseSelect}>
      <MultipleSearchableInput
        placeholder={searchInput.title}
        data={entries}
        values={[]}
        onSelect={() => undefined}
        customRenderItem={renderEntry}
      />
    </CountriesModal>
  );
}
