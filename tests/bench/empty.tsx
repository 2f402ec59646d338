import '../../src/global.css';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Pressable, Text, TextInput, View } from 'react-native';
import { WindowedList } from '../../src/platform/lists/WindowedList';

const entries = Array.from({ length: 300 }, (_, place) => `Entry ${place}`);

const List = ({ rows, height }: { rows: string[]; height: number }) => (
  <WindowedList
    items={rows}
    keyOf={(row) => row}
    renderItem={(row) => (
      <View className="border-b border-border p-4" style={{ height }}>
        <Text className="font-regular text-text">{row}</Text>
      </View>
    )}
  />
);

const Button = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress} className="p-4 active:opacity-60">
    <Text>{name}</Text>
  </Pressable>
);

/** Shows at once what it sends, as the app does with likes and messages. */
function send(show: () => void) {
  show();
  void fetch('/api/sent', { method: 'POST' });
}

/** Like the comments and messages: a long list, and a field below it. */
function Cards({ height }: { height: number }) {
  const [text, setText] = useState('');
  const [cards, setCards] = useState(() => Array.from({ length: 5000 }, (_, place) => `Card ${place}`));
  return (
    <View className="flex-1">
      <Button name="Add" onPress={() => send(() => setCards([`Card ${cards.length}`, ...cards]))} />
      <List rows={cards} height={height} />
      <TextInput multiline aria-label="Field" value={text} onChangeText={setText} />
    </View>
  );
}

/** The least that an app of this kind can be. Each thing that is measured in the app has its plain counterpart here. */
function Empty() {
  const [taps, setTaps] = useState(0);
  const [open, setOpen] = useState<'screen' | 'list'>();
  const cardHeight = Number(location.pathname.slice(1));
  if (cardHeight) return <Cards height={cardHeight} />;
  if (open) {
    return (
      <View className="flex-1 bg-background">
        <Button name="Back" onPress={() => setOpen(undefined)} />
        {open === 'list' && <List rows={entries} height={52} />}
      </View>
    );
  }
  return (
    <View>
      <Text>Empty app</Text>
      <Button name={`Taps: ${taps}`} onPress={() => send(() => setTaps(taps + 1))} />
      <Button name="Screen" onPress={() => setOpen('screen')} />
      <Button name="List" onPress={() => setOpen('list')} />
      <TextInput aria-label="Field" />
      <TextInput aria-label="Other field" />
    </View>
  );
}

registerRootComponent(Empty);
