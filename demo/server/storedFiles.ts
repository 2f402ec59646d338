/**
 * Records name stored files without a host, since each phone and browser reaches this server by an address of its own.
 * What goes out gets the address that the request came by, and loses it again when it is sent back.
 */
export const storedFiles = 'https://stored.invalid/files';

export const withHost = (text: string, origin: string) => text.replaceAll(storedFiles, `${origin}/files`);
export const withoutHost = (text: string, origin: string) => text.replaceAll(`${origin}/files`, storedFiles);
