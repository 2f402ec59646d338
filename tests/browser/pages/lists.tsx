import '../../../src/global.css';
import { registerRootComponent } from 'expo';
import { useState } from 'react';
import { Text, View } from 'react-native';
import { usePagedList } from '@/state/lists/usePagedList';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { SearchList } from '@/ui/lists/SearchList';

interface Entry {
  _id: string;
}

const entries = Array.from({ length: 5000 }, (_, index) => ({ _id: `Entry ${index}` }));
const settings = {};

/** The longer the text, the sooner the answer: the earlier ones come last. */
async function find(text: string, page: number) {
  await new Promise((resolve) => setTimeout(resolve, text ? 1200 - text.length * 400 : 50));
  const found = entries.filter(({ _id }) => _id.includes(text));
  return { items: found.slice((page - 1) * 20, page * 20), total: found.length };
}

const Row = ({ _id }: Entry) => (
  <View testID="row" className="border-b border-border p-4">
    <Text className="font-regular text-text">{_id}</Text>
  </View>
);

function Search() {
  const [text, setText] = useState('');
  const list = usePagedList<Entry>({ question: ['entries', text], load: (page) => find(text, page), idOf: ({ _id }) => _id });
  return <SearchList list={list} onSearch={setText} renderItem={Row} />;
}

/** The app's own lists with nothing in them but text. */
const Lists = () => (
  <LanguageContextProvider settings={settings}>
    <View className="flex-1">
      <Search />
    </View>
  </LanguageContextProvider>
);

registerRootComponent(Lists);
