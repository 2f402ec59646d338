import type { FoundZorvel } from '@/api/search';
import { useFound } from '@/state/search/useFound';
import { useLanguage } from '@/texts/LanguageContext';
import { coverOf } from '@/ui/files/photosOf';
import { SearchList } from '@/ui/lists/SearchList';
import { section } from '@/ui/lists/section';
import { SectionTitle } from '@/ui/lists/SectionTitle';
import { useZorvelPage } from '@/ui/people/useZorvelPage';
import { SearchedItem } from './SearchedItem';

export function KorporationTab() {
  const { sucheScreen } = useLanguage();
  const { search, ...list } = useFound('zorvelid');

  const myZorvel = list.items.filter(({ isOwn }) => isOwn);
  const restZorvelData = list.items.filter(({ isOwn }) => !isOwn);
  const restZorvelCount = list.total === null ? undefined : list.total - myZorvel.length;
  const rows = [
    ...section(sucheScreen.meineZorvel, myZorvel, myZorvel.length),
    ...section(sucheScreen.andereZorvel, restZorvelData, restZorvelCount),
  ];

  return (
    <SearchList
      list={{ ...list, items: rows }}
      onSearch={search}
      pause={500}
      renderItem={(row) => ('title' in row ? <SectionTitle title={row.title} count={row.count} /> : <Unit unit={row} />)}
    />
  );
}

function Unit({ unit }: { unit: FoundZorvel }) {
  const { _id, zorvelname, name, total, count } = unit;
  const openPage = useZorvelPage(_id);
  return <SearchedItem category="zorvelid" title={zorvelname ?? name} count={total ?? count} photo={coverOf(unit)} onPress={openPage} />;
}
