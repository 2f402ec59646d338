/*
 * Turns the hits of the global search into cards. Each kind of hit picks its picture and title,
 * adds lines where they help to show why it was found, and hands them to HitCard with what a press
 * does. Posts and events go through wordsOf before findOccurrences cuts out the places, while a
 * document's content goes there directly. A document also brings its own viewer, which is opened
 * over the list by local state.
 */
import { useState } from 'react';
import { statisticDocuments, type DocumentRecord } from '@/api/documents';
import type { FoundValue, GlobalHits, SharedCategory } from '@/api/search';
import { navigationService } from '@/navigation/navigationService';
import { theme } from '@/platform/config';
import { useLanguage } from '@/texts/LanguageContext';
import { useCountries } from '@/ui/fields/useCountries';
import { documentAddress } from '@/ui/files/documentAddress';
import { FileIcon } from '@/ui/files/FileIcon';
import { getFileExtension } from '@/ui/files/getFileExtension';
import { imagePath } from '@/ui/files/imagePath';
import { remoteFile, useLocalCopies, useLocalCopy } from '@/ui/files/localCopies';
import { RenderFileView } from '@/ui/files/RenderFileView';
import { DrawerIcon, KreiseIcon } from '@/ui/icons/DrawerIcon';
import { Icon } from '@/ui/icons/Icon';
import { Avatar } from '@/ui/people/Avatar';
import { fullName } from '@/ui/people/fullName';
import { useMemberPage } from '@/ui/people/useMemberPage';
import { useZorvelPage } from '@/ui/people/useZorvelPage';
import { beginningOf } from '@/ui/words/beginningOf';
import { CategoryPicture } from './CategoryPicture';
import { findOccurrences } from './findOccurrences';
import { HitCard } from './HitCard';
import { wordsOf } from './wordsOf';

const grey = theme.ICON_BORDER;

/**
 * Ties the type of the hit to its key in GlobalHits, so a card for 'posts' accepts just what the
 * search returns under that key. The query comes along for cards that cut snippets or compare
 * names.
 */
interface Hit<Name extends keyof GlobalHits> {
  hit: GlobalHits[Name];
  query: string;
}

/**
 * The dots are put around each place, even where it reaches the start or end of the text: 'plan'
 * in 'Ein Plan' gives '...Ein Plan...'.
 */
const snippets = (query: string, text = '') => findOccurrences(query, text).map((place) => `...${place}...`);

export function GlobalUserItem({ hit }: Hit<'users'>) {
  const openPage = useMemberPage(hit._id);
  return <HitCard picture={<Avatar size={60} image={imagePath(undefined, hit.photo)?.uri} />} title={fullName(hit)} onPress={openPage} />;
}

export function ZorvItem({ hit: { _id, name, members } }: Hit<'zorvel'>) {
  const openPage = useZorvelPage(_id);
  return <HitCard picture={<CategoryPicture category="zorvelid" size={30} />} title={name} count={members} onPress={openPage} />;
}

/**
 * The card shows count even when it is 0, since ?? falls back to total only for null and
 * undefined.
 */
export function SearchItem({ hit: { name = '', count, total }, category, propRoute }: { hit: FoundValue; category: SharedCategory; propRoute?: string }) {
  const { countriesMap } = useCountries();
  // A country is looked up by its name in countriesMap, and one that the map lacks is shown as it
  // came.
  const value = category === 'land' ? (countriesMap[name] ?? name) : name;
  // The id keeps the name as the search returned it, while value is the text shown on the card, so
  // a translated country doesn't lose its key.
  const showMembers = () =>
    navigationService.navigate('Suche', { screen: 'GlobalTab', params: { screen: 'GlobalSearchFilteredTab', params: { entity: category, id: name, value, propRoute } } });
  return (
    <HitCard
      picture={<CategoryPicture category={category} size={30} />}
      title={value}
      count={count ?? total}
      onPress={showMembers}
    />
  );
}

export function PostItem({ hit: { _id, content = '', kreise, sender }, query }: Hit<'posts'>) {
  const { globalSearch } = useLanguage();
  // The markup goes first, so that the query is compared with what a reader sees and not with tag
  // names.
  const words = wordsOf(content);
  const places = snippets(query, words);
  const author = sender ? fullName(sender) : '';
  // A hit may come from the author's name alone. This gives it a line that explains it, whether or
  // not the text has a match too.
  const isAuthor = author.toLowerCase().includes(query.trim().toLowerCase());
  // Stands in when the query is nowhere in the text. A post without words gets no line instead of
  // bare dots.
  const beginning = words ? [`${beginningOf(words, 30)}...`] : [];
  return (
    <HitCard
      picture={<DrawerIcon name="newsIcon" fill={grey} width={30} height={30} />}
      title={kreise?.name}
      lines={[...(isAuthor ? [`${globalSearch.postedBy} ${author}`] : []), ...(places.length > 0 ? places : beginning)]}
      onPress={() => navigationService.navigate('Comments', { postId: _id, backRoute: navigationService.here() })}
    />
  );
}

/**
 * here() is called at the press and not while rendering, so the way back leads to where the user
 * is at that moment.
 */
export const ChatItem = ({ hit: { _id, name } }: Hit<'kreise'>) => (
  <HitCard
    picture={<KreiseIcon fill={grey} width={30} height={30} />}
    title={name}
    onPress={() => navigationService.navigate('KreisePostsStack', { screen: 'KreisePosts', params: { kreiseId: _id, backRoute: navigationService.here() } })}
  />
);

export function GlobalEventItem({ hit: event, query }: Hit<'events'>) {
  const { eventLabels } = useLanguage();
  // The event is also kept whole, because the Event screen receives the record itself and not an
  // id.
  const { title, location, description = '' } = event;
  return (
    <HitCard
      picture={<DrawerIcon name="calendarIcon" fill={grey} width={30} height={30} />}
      title={title}
      lines={[...(location ? [`${eventLabels.locationLabel}: ${location}`] : []), ...snippets(query, wordsOf(description))]}
      onPress={() => navigationService.navigate('Calendar', { screen: 'Event', params: { event, backRoute: navigationService.here() } })}
    />
  );
}

export const GlobalFolderItem = ({ hit: { _id, title = '' } }: Hit<'folders'>) => (
  <HitCard
    picture={<Icon name="folder-outline" size={30} color={grey} />}
    title={title}
    onPress={() => navigationService.navigate('Documents', { preopenedFolder: { id: _id, title } })}
  />
);

/** Opens a document, or offers to save one that the app can't show. */
function useDocument(document: DocumentRecord) {
  const [isViewed, setIsViewed] = useState(false);
  const copies = useLocalCopies();
  const kind = getFileExtension(document);
  // Built even for a document without an address, because the hook below has to run on each
  // render.
  const file = remoteFile(documentAddress(document.path) ?? '', document.filename, document.mimetype);
  const { onDevice } = useLocalCopy(file);
  const open = () => {
    // Nothing waits for this report, and its failure is swallowed, so it can neither delay nor
    // stop the opening.
    statisticDocuments(document._id, 'seen').catch(() => {});
    // Audio and the general kind 'file' go on to the local copies: opened if one is on the device,
    // offered otherwise. The remaining kinds only set isViewed, which DocumentItem passes to the
    // viewer.
    if (kind !== 'file' && kind !== 'audio') return setIsViewed(true);
    return onDevice ? copies.open(file) : copies.offer(file);
  };
  return { kind, isViewed, open, close: () => setIsViewed(false) };
}

/**
 * The icon and the viewer share the kind that useDocument worked out. The viewer stays beside the
 * card in the tree, and closing it just resets isViewed.
 */
export function DocumentItem({ hit: document, query }: Hit<'documents'>) {
  const { kind, isViewed, open, close } = useDocument(document);
  return (
    <>
      <HitCard
        picture={<FileIcon fileExtention={kind} document={document} color={grey} />}
        title={document.filename || 'Unknown.pdf'}
        lines={snippets(query, document.content)}
        onPress={open}
      />
      <RenderFileView fileExtention={kind} document={document} showModal={isViewed} onClose={close} />
    </>
  );
}
