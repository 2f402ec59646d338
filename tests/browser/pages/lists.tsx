import '../../../src/global.css';
import { registerRootComponent } from 'expo';
import { Suspense, useRef, useState } from 'react';
import { Pressable, ScrollView, Text, View } from 'react-native';
import { SafeAreaProvider } from 'react-native-safe-area-context';
import { Provider } from 'react-redux';
import { Uploads } from '@/app/development/sections/Uploads';
import { ResponseHandler } from '@/app/ResponseHandler';
import { usePagedList } from '@/state/lists/usePagedList';
import { store } from '@/state/store';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { PagedList } from '@/ui/lists/PagedList';
import { SearchList } from '@/ui/lists/SearchList';
import { wholeList } from '@/ui/lists/wholeList';
import { MemberPicker } from '@/ui/people/MemberPicker';
import type { ListHandle } from '../../../src/platform/lists/WindowedList';

interface Entry {
  _id: string;
}

const settings = {};
const idOf = ({ _id }: Entry) => _id;
const entries = (name: string, count: number) => Array.from({ length: count }, (_, index) => ({ _id: `${name} ${index}` }));
const places = entries('Place', 5000);

const renderItem = ({ _id }: Entry) => (
  <View testID="row" className="border-b border-border p-4">
    <Text className="font-regular text-text">{_id} {'with more or less text '.repeat((_id.length * 7 + Number(_id.slice(-1))) % 9)}</Text>
  </View>
);

const Button = ({ name, onPress }: { name: string; onPress: () => void }) => (
  <Pressable role="button" onPress={onPress}>
    <Text>{name}</Text>
  </Pressable>
);

/** The shorter the text, the later its answer. */
async function find(text: string, page: number) {
  await new Promise((resolve) => setTimeout(resolve, text ? 1200 - text.length * 400 : 50));
  const found = places.filter(({ _id }) => _id.includes(text));
  return { items: found.slice((page - 1) * 20, page * 20), total: found.length };
}

function Search() {
  const [text, setText] = useState('');
  const list = usePagedList<Entry>({ question: ['places', text], load: (page) => find(text, page), idOf });
  return <SearchList list={list} onSearch={setText} renderItem={renderItem} />;
}

/** Newest first. Each new message is told above the list. */
function Chat() {
  const [news, setNews] = useState<Entry[]>([]);
  const list = usePagedList<Entry>({ question: ['messages'], load: (page) => find('', page), idOf });
  const write = (count: number) => setNews([...entries(`News ${news.length}`, count).reverse(), ...news]);
  return (
    <>
      <Button name="One message" onPress={() => write(1)} />
      <Button name="Forty messages" onPress={() => write(40)} />
      <PagedList list={{ ...list, items: [...news, ...list.items] }} renderItem={renderItem} upwards />
    </>
  );
}

interface Folder {
  name: string;
  startAt: number;
  back?: Folder;
}

/** Folders whose lists are read from their top, or from where they were left. */
function Folders() {
  const list = useRef<ListHandle>(null);
  const [isStill, setIsStill] = useState(false);
  const [{ name, startAt, back }, setFolder] = useState<Folder>({ name: 'Outer', startAt: 0 });
  const open = () => setFolder({ name: 'Inner', startAt: 0, back: { name, startAt: list.current?.place() ?? 0 } });
  return (
    <>
      <Button name="Stand still" onPress={() => setIsStill(!isStill)} />
      <Button name="Open" onPress={open} />
      <Button name="Back" onPress={() => back && setFolder(back)} />
      <PagedList list={wholeList(entries(name, 400), name)} startAt={startAt} scrollEnabled={!isStill} renderItem={renderItem} handle={list} />
    </>
  );
}

/** Bert is in already, and Anna isn't offered. */
function Members() {
  const [isOpen, setIsOpen] = useState(false);
  const [chosen, setChosen] = useState(['bert']);
  return (
    <Provider store={store}>
      <Button name="Choose" onPress={() => setIsOpen(true)} />
      <Text>Chosen: {chosen.join(', ')}</Text>
      <MemberPicker open={isOpen} onClose={() => setIsOpen(false)} values={chosen} leftOut={['anna']} onSelect={({ _id }) => setChosen([...chosen, _id])} />
    </Provider>
  );
}

/** Attached files are lists too. */
const Attachments = () => (
  <Provider store={store}>
    <ResponseHandler>
      <ScrollView keyboardShouldPersistTaps="handled" contentContainerClassName="p-4">
        <Uploads />
      </ScrollView>
    </ResponseHandler>
  </Provider>
);

const KitApp = lazyScreen(async () => (await import('@/app/development/KitApp')).KitApp);

/** All controls, as /kit shows them in development. */
const Kit = () => (
  <Provider store={store}>
    <ResponseHandler>
      <Suspense>
        <KitApp />
      </Suspense>
    </ResponseHandler>
  </Provider>
);

const pages = { Search, Chat, Folders, Members, Attachments, Kit };
const Page = Object.entries(pages).find(([name]) => globalThis.location.search === `?list=${name}`)?.[1] ?? Search;

/** The app's own lists with nothing in them but text. */
const Lists = () => (
  <SafeAreaProvider>
    <LanguageContextProvider settings={settings}>
      <View className="flex-1">
        <Page />
      </View>
    </LanguageContextProvider>
  </SafeAreaProvider>
);

registerRootComponent(Lists);
