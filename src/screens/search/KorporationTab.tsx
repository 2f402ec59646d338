import { useState } from 'react';
import { searchZorvel, type FoundZorvel } from '@/api/search';
import { usePagedList } from '@/state/lists/usePagedList';
import { useLanguage } from '@/texts/LanguageContext';
import { SearchList } from '@/ui/lists/SearchList';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { useZorvelPage } from '@/ui/people/useZorvelPage';
import { SearchedItem } from './SearchedItem';

type Row = { _id: string } & ({ title: string; count: number } | { unit: FoundZorvel });

/** The own units, then the others. */
export function KorporationTab() {
  const { sucheScreen } = useLanguage();
  const [text, setText] = useState('');
  const list = usePagedList<FoundZorvel & { isOwn?: boolean }>({
    question: ['units', text],
    idOf: ({ _id }) => _id,
    load: async (page) => {
      const { myClubs = [], restClubs: { data = [], total = 0 } = {} } = (await searchZorvel(page, text)).Data ?? {};
      const own = page === 1 ? myClubs.map((unit) => ({ ...unit, isOwn: true })) : []; // they come with every page
      return { items: [...own, ...data], total: myClubs.length + total };
    },
  });

  const own = list.items.filter(({ isOwn }) => isOwn);
  const others = list.items.filter(({ isOwn }) => !isOwn);
  const section = (title: string, units: FoundZorvel[], count: number): Row[] =>
    units.length > 0 ? [{ _id: title, title, count }, ...units.map((unit) => ({ _id: unit._id, unit }))] : [];
  const rows = [
    ...section(sucheScreen.meineZorvel, own, own.length),
    ...section(sucheScreen.andereZorvel, others, (list.total ?? 0) - own.length),
  ];

  return (
    <SearchList
      list={{ ...list, items: rows }}
      onSearch={setText}
      pause={500}
      renderItem={(row) => ('unit' in row ? <Unit unit={row.unit} /> : <SectionTitle title={row.title} count={row.count} />)}
    />
  );
}

function Unit({ unit: { _id, zorvelname, name, total, count, photo } }: { unit: FoundZorvel }) {
  const openPage = useZorvelPage(_id);
  return <SearchedItem category="zorvelid" title={zorvelname ?? name} count={total ?? count} photo={photo} onPress={openPage} />;
}
