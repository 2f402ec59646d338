import { useNavigation } from '@react-navigation/native';
import { useState } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { getUserKreise } from '@/api/kreise';
import type { FoundMember } from '@/api/search';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { createKreise } from '@/state/kreise/kreisMembership';
import { isMe, ownId } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { renewOwnRecord } from '@/state/users/renewOwnRecord';
import { selectUser } from '@/state/users/users';
import { useLanguage } from '@/texts/LanguageContext';
import { useSpokenNames } from '@/texts/spokenNames';
import { Input } from '@/ui/fields/Input';
import { SelectFieldInput } from '@/ui/fields/SelectFieldInput';
import { useKept } from '@/ui/fields/useKept';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { fullName } from '@/ui/people/fullName';
import { KreiseSubscriber } from '@/ui/people/KreiseSubscriber';
import { MemberPicker } from '@/ui/people/MemberPicker';
import { ButtonBackground } from '@/ui/press/ButtonBackground';
import { IconButton } from '@/ui/press/IconButton';
import { RemoveButton } from '@/ui/press/RemoveButton';

const empty = { name: '', description: '', members: [] as FoundMember[] };

export function CreateKreise() {
  const { screenTitles, kreiseSettings: texts, privacy } = useLanguage();
  const spoken = useSpokenNames();
  const dispatch = useAppDispatch();
  const navigation = useNavigation();
  const user = useAppSelector(selectUser);
  const [form = empty, setForm, send] = useKept<typeof empty>('kreis/new');
  const { name, description, members } = form;
  const [isPicking, setIsPicking] = useState(false);
  const [showsNotice, setShowsNotice] = useState(true);
  const change = (changes: Partial<typeof empty>) => setForm({ ...form, ...changes });
  const removeMember = ({ _id }: { _id: string }) => change({ members: members.filter((member) => member._id !== _id) });

  const create = async () => {
    const entries = { name, description, members: [ownId(), ...members.map(({ _id }) => _id)] };
    const find = async () => {
      const { Data: own = [] } = await getUserKreise(ownId(), 1, 10, name);
      const made = own.find((kreis) => kreis.name === name && isMe(kreis.creator));
      if (made) dispatch(renewOwnRecord()); // the list would lack the new circle, too
      return made?.id;
    };
    const kreiseId = await send(() => dispatch(createKreise(entries)), find);
    if (!navigation.isFocused()) return;
    navigationService.navigate('KreiseStack', { screen: 'Kreise' });
    navigationService.navigate('KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId, backRoute: ['KreiseStack', { screen: 'Kreise' }] } });
  };

  return (
    <Layout headerComponent={<BackButton title={screenTitles.createKreiseTitle} />}>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerClassName="gap-4 p-4">
        {showsNotice && (
          <View className="flex-row items-start rounded-tile bg-surface py-2 pl-4">
            <Text className="flex-1 py-2 font-regular text-sm text-text">{privacy.groupChat.privacyNotice}</Text>
            <IconButton icon="close" size={20} color={theme.BUTTON_SECONDARY} label={spoken('close')} onPress={() => setShowsNotice(false)} />
          </View>
        )}
        <Input placeholder={texts.addKreiseName} value={name} onChangeText={(typed) => change({ name: typed })} />
        <Input placeholder={texts.addKreiseDescription} value={description} onChangeText={(typed) => change({ description: typed })} />
        <SelectFieldInput label={texts.addMembers} onPress={() => setIsPicking(true)} />
        <View className="-mx-4">
          {user && <KreiseSubscriber subscriber={user} />}
          {members.map((member) => (
            <KreiseSubscriber
              key={member._id}
              subscriber={member}
              rightBlock={<RemoveButton size={32} of={fullName(member)} onPress={() => removeMember(member)} />}
            />
          ))}
        </View>
        <ButtonBackground label={texts.createKreise} disabled={name.trim() === ''} onPress={create} />
      </ScrollView>
      <MemberPicker
        open={isPicking}
        onClose={() => setIsPicking(false)}
        leftOut={[ownId()]}
        values={members}
        onSelect={(member) => change({ members: [...members, member] })}
        onDelete={removeMember}
      />
    </Layout>
  );
}
