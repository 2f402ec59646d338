import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { Checkbox } from '@/ui/fields/Checkbox';
import { CountriesModal } from '@/ui/fields/CountriesModal';
import { MultipleModalItem } from '@/ui/fields/MultipleModalItem';
import { MultipleSearchableInput } from '@/ui/fields/MultipleSearchableInput';
import { Icon } from '@/ui/icons/Icon';
import { Touchable } from '@/ui/press/Touchable';
import type { MapFilter } from './mapEntries';

const narrow = { width: 'auto' } as const;

interface Props {
  filter: MapFilter;
  onChange: (changes: Partial<MapFilter>) => void;
  names: readonly string[];
}

/** Chooses whether members are on the map, of which units, and whether the units are. */
export function MapFilters({ filter, onChange, names }: Props) {
  const { profileDetails, btn, mapScreen, searchModal, searchInput } = useLanguage();
  const [isOpen, setOpen] = useState(false);
  const { members, units, selected } = filter;

  const select = (name: string) => onChange({ selected: name === mapScreen.all ? names : [...selected, name] });
  const drop = (name: string) => onChange({ selected: name === mapScreen.all ? [] : selected.filter((other) => other !== name) });

  return (
    <>
      <View className="flex-row flex-wrap items-center justify-between border-b border-surface px-2">
        <View className="flex-row items-center">
          <Checkbox label={profileDetails.user} isChecked={members} setIsChecked={() => onChange({ members: !members })} wrapperStyle={narrow} />
          <Touchable hasText onPress={() => setOpen(true)} className="flex-row items-center gap-1 px-2">
            <Icon name="filter-variant" color={theme.BUTTON_PRIMARY} />
            <Text className="font-medium text-base text-button">{btn.select}</Text>
          </Touchable>
        </View>
        <Checkbox label={profileDetails.clubLabelPlural} isChecked={units} setIsChecked={() => onChange({ units: !units })} wrapperStyle={narrow} />
      </View>
      {selected.length > 0 && selected.length < names.length && <SelectedUnits names={selected} onRemove={drop} />}
      <CountriesModal showModal={isOpen} onPress={() => setOpen(false)} modalTitle={searchModal.pleaseSelect}>
        <MultipleSearchableInput
          placeholder={searchInput.title}
          data={[mapScreen.all, ...names]}
          values={selected}
          onSelect={select}
          deleteItemHandler={drop}
        />
      </CountriesModal>
    </>
  );
}

function SelectedUnits({ names, onRemove }: { names: readonly string[]; onRemove: (name: string) => void }) {
  const { profileDetails } = useLanguage();
  const [isOpen, setOpen] = useState(false);
  return (
    <View className="max-h-[300px] border-b border-surface px-4">
      <Touchable hasText aria-expanded={isOpen} onPress={() => setOpen(!isOpen)} className="flex-row items-center justify-start gap-1">
        <Text className="font-regular text-base text-text">{profileDetails.showFilters}</Text>
        <Icon name={isOpen ? 'chevron-up' : 'chevron-down'} color={theme.BUTTON_SECONDARY} />
      </Touchable>
      {isOpen && (
        <ScrollView contentContainerClassName="gap-2 pb-3" keyboardShouldPersistTaps="handled">
          {names.map((name) => <MultipleModalItem key={name} item={name} deleteItemHandler={onRemove} />)}
        </ScrollView>
      )}
    </View>
  );
}
