import { useQuery } from '@tanstack/react-query';
import { getFolderById, getRootFolder, type FolderListing, type SortBy, type SortOrder } from '@/api/documents';
import { queryClient } from '@/api/queryClient';
import { useLanguage } from '@/texts/LanguageContext';
import { unnamedFolder } from '@/texts/sentences/unnamedFolder';

export interface DocumentSortOption {
  label: 'name' | 'dateCreated';
  value: SortBy;
  direction: SortOrder;
}

/** The top level has an empty id. */
export const readFolder = (folderId: string, direction?: SortOrder, value?: SortBy) => (folderId ? getFolderById(folderId, direction, value) : getRootFolder(direction, value));

/** The content of a folder. On the way back it is shown at once, and loaded again. */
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

/** Changes the content without loading it again. An answer on its way is asked for anew, since it doesn't know of the change. */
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
