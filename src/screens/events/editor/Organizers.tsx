import { useState } from 'react';
import { View } from 'react-native';
import { theme } from '@/platform/config';
import { idOf, isMe } from '@/state/session/me';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { Label } from '@/ui/fields/Label';
import { fullName } from '@/ui/people/fullName';
import { MemberPicker } from '@/ui/people/MemberPicker';
import { UserListItem } from '@/ui/people/UserListItem';
import { IconButton } from '@/ui/press/IconButton';
import { RemoveButton } from '@/ui/press/RemoveButton';
import type { EventFormValues } from './eventForm';

type Organizer = EventFormValues['organizers'][number];

interface Props {
  organizers: Organizer[];
  onChange: (organizers: Organizer[]) => void;
}

/** Who may change the event. Nobody removes himself. */
export function Organizers({ organizers, onChange }: Props) {
  const { eventLabels: texts } = useLanguage();
  const spoken = useSpokenNames();
  const [isOpen, setIsOpen] = useState(false);
  const remove = ({ _id }: { _id: string }) => onChange(organizers.filter((each) => idOf(each) !== _id));

  const card = (organizer: Organizer) => {
    const { _id, photo, wohnort, zorv } = organizer;
    const name = fullName(organizer);
    const removal = <RemoveButton icon="close-circle-outline" size={28} of={name} onPress={() => remove(organizer)} />;
    return (
      <View key={_id} className="rounded-tile border border-border bg-background-primary">
        <UserListItem name={name} photo={photo} lines={[wohnort, zorv?.[0]?.zorvelname]} rightBlock={isMe(organizer) ? undefined : removal} />
      </View>
    );
  };

  return (
    <View className="gap-2">
      <Label>{texts.creatorLabel}:</Label>
      {organizers.filter(({ zorv }) => zorv?.length).map(card)}
      <IconButton icon="plus-circle" size={36} color={theme.ACTIVE_INPUT} label={`${spoken('add')}: ${texts.creatorLabel}`} onPress={() => setIsOpen(true)} className="self-center" />
      <MemberPicker
        open={isOpen}
        onClose={() => setIsOpen(false)}
        title={texts.creatorLabel}
        values={organizers}
        onSelect={(member) => onChange([...organizers, member])}
        onDelete={(member) => !isMe(member) && remove(member)}
      />
    </View>
  );
}
