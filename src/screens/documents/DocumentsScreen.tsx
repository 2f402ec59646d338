import { useDeferredValue, useRef, useState } from 'react';
import * as api from '@/api/documents';
import type { DocumentRecord, FolderRecord } from '@/api/documents';
import type { ListHandle } from '@/platform/lists/WindowedList';
import { selectCommonState } from '@/state/common';
import { withoutDoubles } from '@/state/lists/pagedList';
import { usePull } from '@/state/lists/usePull';
import { wholeAnswer } from '@/state/lists/wholeAnswer';
import { sendOnce } from '@/state/drafts/sending';
import { isMe } from '@/state/session/me';
import { useAppDispatch, useAppSelector } from '@/state/store';
import { useLanguage } from '@/texts/LanguageContext';
import { getFileExtension } from '@/ui/files/getFileExtension';
import { useLocalCopies } from '@/ui/files/localCopies';
import { RenderFileView } from '@/ui/files/RenderFileView';
import { Afterwards } from '@/ui/frame/Afterwards';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { useRouteParams } from '@/ui/frame/useRouteParams';
import { changedEntry } from '@/ui/lists/changedEntry';
import { byId, PagedList } from '@/ui/lists/PagedList';
import { CurrentFolder } from './CurrentFolder';
import { DocumentsItem } from './DocumentsItem';
import { DocumentsSortingBar } from './DocumentsSortingBar';
import { changeListing, readFolder, useFolder, type DocumentSortOption } from './folderListing';
import { FolderItem } from './FolderItem';
import { FolderModal } from './FolderModal';
import { LinkedDocument } from './LinkedDocument';
import { MoveFolderModal } from './MoveFolderModal';
import { documentsOwner, UploadPanel } from './UploadPanel';
import { useFolderPath } from './useFolderPath';
import { useLastTap } from './useLastTap';
import { useLinkedAddress } from './useLinkedAddress';

interface Naming {
  mode: 'createFolder' | 'renameFolder' | 'renameFile';
  /** Of the renamed folder or document, or of the folder around a new one. */
  id: string;
  title?: string;
}

const without = <Item extends { _id: string }>(items: Item[], id: string) => items.filter(({ _id }) => _id !== id);

export function DocumentsScreen() {
  const { drawer } = useLanguage();
  const dispatch = useAppDispatch();
  const { allow_doc_deletion } = useAppSelector(selectCommonState);
  const { preopenedFolder } = useRouteParams<'Documents'>() ?? {};
  const { currentPath, navigateToFolder, goToParentFolder, startAtTop } = useFolderPath(preopenedFolder);
  const [sort, setSort] = useState<DocumentSortOption>({ label: 'name', value: 'name', direction: 'asc' });
  // Deferred, so that a tap is answered before a long list is drawn.
  const { id: folderId, place } = useDeferredValue(currentPath);
  const shownSort = useDeferredValue(sort);
  const answer = useFolder(folderId, shownSort);
  const { data, refetch } = answer;
  const pull = usePull(refetch);
  const [naming, setNaming] = useState<Naming>();
  const [moved, setMoved] = useState<DocumentRecord>();
  const [viewed, setViewed] = useState<DocumentRecord>();
  const linked = useLinkedAddress();
  const copies = useLocalCopies();
  const list = useRef<ListHandle>(null);
  const tap = useLastTap(folderId);

  const { folders = [], files = [] } = data ?? {};
  const about = data && `${folderId} ${shownSort.value} ${shownSort.direction}`;
  const source = { ...wholeAnswer(answer), ...pull, items: [...folders, ...files], about };

  const changeSort = (changed: DocumentSortOption) => {
    setSort(changed);
    startAtTop();
  };
  const saveName = async ({ mode, id }: Naming, name: string) => {
    if (mode === 'renameFolder') {
      await api.renameFolder(id, name);
      await changeListing(folderId, ({ folders }) => ({ folders: changedEntry(folders, id, { title: name }) }));
    } else if (mode === 'renameFile') {
      await api.renameDocument(id, name);
      await changeListing(folderId, ({ files }) => ({ files: changedEntry(files, id, { filename: name }) }));
    } else {
      const find = async () => (await readFolder(id)).folders?.find(({ title, creator }) => title === name && isMe(creator));
      const created = await dispatch(sendOnce('documents/folder', [id, name], () => api.createFolder(id, name), find));
      await changeListing(id, ({ folders }) => ({ folders: withoutDoubles([...folders, created], byId) }));
    }
  };
  const deleteFolder = async ({ _id }: FolderRecord) => {
    await api.deleteFolder(_id);
    await changeListing(folderId, ({ folders }) => ({ folders: without(folders, _id) }));
  };
  const takeOut = (id: string) => changeListing(folderId, ({ files }) => ({ files: without(files, id) }));

  const renderFolder = (folder: FolderRecord) => (
    <FolderItem
      folder={folder}
      owner={isMe(folder.creator)}
      showDeleteButton={allow_doc_deletion}
      navigateToFolder={() => navigateToFolder(folder._id, folder.title ?? '', list.current?.place() ?? 0)}
      showFolderModal={() => setNaming({ mode: 'renameFolder', id: folder._id, title: folder.title })}
      deleteFolder={() => deleteFolder(folder)}
    />
  );
  const renderDocument = (document: DocumentRecord) => (
    <DocumentsItem
      document={document}
      showDeleteButton={allow_doc_deletion}
      copies={copies}
      tap={tap}
      openViewer={() => setViewed(document)}
      showFolderModal={() => setNaming({ mode: 'renameFile', id: document._id, title: document.filename })}
      showMoveModal={() => setMoved(document)}
      handleDeleteDocument={() => takeOut(document._id)}
    />
  );

  return (
    <Layout headerComponent={<HeaderBar title={drawer.documents} uploadMedia={documentsOwner} />}>
      <CurrentFolder currentPath={currentPath} goToParentFolder={goToParentFolder} showFoldersModal={() => setNaming({ mode: 'createFolder', id: folderId })} />
      <DocumentsSortingBar value={sort} onChange={changeSort} />
      <Afterwards>
        <PagedList list={source} renderItem={(row, index) => (index < folders.length ? renderFolder(row) : renderDocument(row))} startAt={place} handle={list} />
      </Afterwards>
      <UploadPanel folderId={folderId} onUploaded={(filed) => changeListing(folderId, ({ files }) => ({ files: withoutDoubles([...filed, ...files], byId) }))} />
      {naming && (
        <FolderModal
          mode={naming.mode}
          title={naming.title}
          modalHandler={() => setNaming((open) => (open === naming ? undefined : open))}
          onSave={(name) => saveName(naming, name)}
        />
      )}
      {moved && (
        <MoveFolderModal
          key={moved._id}
          documentId={moved._id}
          modalHandler={() => setMoved((open) => (open === moved ? undefined : open))}
          onMoveSuccess={async (target) => {
            if (target !== folderId) await takeOut(moved._id); // needed if the folder can't be loaded again
            await refetch();
          }}
        />
      )}
      {viewed && <RenderFileView fileExtention={getFileExtension(viewed)} document={viewed} showModal onClose={() => setViewed(undefined)} />}
      {linked.address && <LinkedDocument key={linked.address} address={linked.address} onClose={linked.close} />}
    </Layout>
  );
}
