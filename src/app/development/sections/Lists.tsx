import { useState } from 'react';
import { FlatList, Text, View } from 'react-native';
import { longWord, State, wait } from '@/app/development/State';
import { usePagedList } from '@/state/lists/usePagedList';
import { EmptyList } from '@/ui/lists/EmptyList';
import { PagedList } from '@/ui/lists/PagedList';
import { RefreshControl } from '@/ui/lists/RefreshControl';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { wholeList } from '@/ui/lists/wholeList';
import { UserListItem } from '@/ui/people/UserListItem';
import { Button } from '@/ui/press/Button';

function Refreshed() {
  const [refreshing, setRefreshing] = useState(false);
  const [times, setTimes] = useState(0);
  const refresh = () => {
    setRefreshing(true);
    setTimeout(() => {
      setRefreshing(false);
      setTimes(times + 1);
    }, 1500);
  };
  return (
    <View className="h-60 rounded-tile border border-surface">
      <FlatList
        refreshControl={<RefreshControl refreshing={refreshing} onRefresh={refresh} />}
        data={Array.from({ length: 20 }, (_, index) => index)}
        renderItem={({ item }) => (
          <Text className="p-3 font-regular text-base text-text">
            Beitrag {item + 1}, {times}-mal aktualisiert
          </Text>
        )}
      />
    </View>
  );
}

const cities = ['Aachen', 'Augsburg', 'Berlin', 'Bremen', 'Dresden', 'Essen', 'Garmisch-Partenkirchen', 'Görlitz', 'Köln', 'Lübeck', 'München', 'Tübingen'];
const found = Array.from({ length: 5000 }, (_, index) => ({ _id: `${cities[index % cities.length]} ${index + 1}` }));

function Search() {
  const [text, setText] = useState('');
  const list = usePagedList<{ _id: string }>({
    question: ['places', text],
    idOf: ({ _id }) => _id,
    load: async (page) => {
      await new Promise((resolve) => setTimeout(resolve, 600));
      const hits = found.filter(({ _id }) => _id.toLowerCase().includes(text.toLowerCase()));
      return { items: hits.slice((page - 1) * 30, page * 30), total: hits.length };
    },
  });
  return (
    <View className="h-80 rounded-tile border border-surface">
      <SearchList
        list={list}
        onSearch={setText}
        pause={500}
        errorOf={(typed) => (typed.trim().length === 1 ? 'Gib mindestens 2 Zeichen ein' : undefined)}
        renderItem={({ _id }) => <UserListItem name={_id} />}
      />
    </View>
  );
}

const hello = [{ _id: '2', text: 'Kommst du am Samstag?' }, { _id: '1', text: `Hallo! Wie war es in der ${longWord}?` }, { _id: 'Montag', day: 'Montag' }];

function Chat() {
  const [messages, setMessages] = useState<{ _id: string; text?: string; day?: string }[]>(hello);
  const write = () => setMessages([{ _id: `${messages.length}`, text: `Nachricht ${messages.length}` }, ...messages]);
  return (
    <View className="h-60 rounded-tile border border-surface">
      <PagedList
        upwards
        list={wholeList(messages)}
        renderItem={({ text, day }) => (day ? <SectionTitle title={day} /> : <Text className="px-4 py-2 font-regular text-base text-text">{text}</Text>)}
      />
      <Button label="Write" onPress={write} />
    </View>
  );
}

function Folded() {
  const [folded, setFolded] = useState(false);
  return (
    <>
      <SectionTitle title={longWord} count={12} note="Gefunden: 12" folded={folded} onFold={() => setFolded(!folded)} onAdd={wait} />
      {!folded && <Text className="px-4 font-regular text-base text-text">Inhalt</Text>}
    </>
  );
}

export const Lists = () => (
  <>
    <State name="SearchList: 5,000 places">
      <Search />
    </State>
    <State name="PagedList, read from its newest entry upwards">
      <Chat />
    </State>
    <State name="SectionTitle: plain, with number, with all, folded">
      <View className="-mx-4">
        <SectionTitle title="Gesendete Anfragen" />
        <SectionTitle title="Meine Clubs" count={3} />
        <Folded />
      </View>
    </State>
    <State name="Pull to refresh">
      <Refreshed />
    </State>
    <State name="EmptyList">
      <EmptyList />
      <EmptyList icon="search" title="Gib einen Suchbegriff ein, um Mitglieder, Beiträge und Dokumente zu finden." />
    </State>
  </>
);
