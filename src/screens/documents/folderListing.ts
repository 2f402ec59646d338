import { useQuery } from '@tanstack/react-query';
import { getFolderById, getRootFolder, type FolderListing, type SortBy, type SortOrder } from '@/api/documents';
import { queryClient } from '@/api/queryClient';
import { useLanguage } from '@/texts/LanguageContext';
import { unnamedFolder } from '@/texts/sentences/unnamedFolder';

/** How the documents are sorted: by `value`, which the words of the screen call `label`. */
export interface DocumentSortOption {
  label: 'name' | 'dateCreated';
  value: SortBy;
  direction: SortOrder;
}

/** The top level has the empty id. */
export const readFolder = (folderId: string, direction?: SortOrder, value?: SortBy) => (folderId ? getFolderById(folderId, direction, value) : getRootFolder(direction, value));

/** What a folder holds. On the way back it stands there at once, and is asked for again. */
export function useFolder(folderId: string, { value, direction }: Pick<DocumentSortOption, 'value' | 'direction'>) {
  const { key } = useLanguage();
  return useQuery(
    {
      queryKey: ['folder', folderId, value, direction],
      queryFn: () => readFolder(folderId, direction, value),
      select: ({ folders, files }) => ({ folders: folders?.map((folder) => ({ ...folder, title: folder.title?.trim() || unnamedFolder[key] })), files }),
    },
    queryClient,
  );
}

/** After the server has said yes. A listing that was on its way doesn't know of the change: it is asked for anew. */
export async function changeListing(folderId: string, change: (listing: Required<FolderListing>) => Partial<FolderListing>) {
  const listings = { queryKey: ['folder', folderId] };
  const isOnItsWay = queryClient.isFetching(listings) > 0;
  await queryClient.cancelQueries(listings);
  queryClient.setQueriesData<FolderListing>(listings, (listing) => {
    if (!listing) return undefined;
    const { folders = [], files = [] } = listing;
    return { folders, files, ...change({ folders, files }) };
  });
  if (isOnItsWay) void queryClient.invalidateQueries(listings);
}
