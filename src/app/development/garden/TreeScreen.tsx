/*
 * Shows one tree's name beside the back button and a note field that can make the screen fail.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Input } from '@/ui/fields/Input';
import { BackButton } from '@/ui/frame/BackButton';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';

export function TreeScreen() {
  const { name } = useRouteParams<'Trees', 'Tree'>();
  const [note, setNote] = useState('');
  // Thrown while rendering and not in the input's handler, because an error boundary catches only
  // the former.
  if (note === 'Fehler') throw new Error('This is how a screen fails.');
  return (
    <Layout headerComponent={<BackButton title={name} />}>
      <View className="p-4">
        <Input placeholder="Notiz" value={note} onChangeText={setNote} />
      </View>
    </Layout>
  );
}
