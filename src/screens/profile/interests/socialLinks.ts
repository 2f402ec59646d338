import { isValidUrl } from '@/ui/fields/patterns';

export interface EditedLink {
  /** The network. */
  label: string;
  /** The address. */
  value: string;
  /** The typed name of a network that isn't in the list. */
  custom: string;
}

/** As the list names the network whose name is typed. */
export const otherNetwork = 'Sonstige (bitte eingeben)';

/** Only a filled link is followed by a new one. */
export function canAddLink(links: readonly EditedLink[]) {
  const last = links.at(-1);
  return !last || Boolean(last.value.trim() && last.label.trim());
}

/** An error for each link, or none at all. */
export function checkLinks(links: readonly EditedLink[], error: string): { links?: string[] } {
  const errors = links.map(({ value }) => (isValidUrl(value.trim()) ? '' : error));
  return errors.some(Boolean) ? { links: errors } : {};
}

export const storedLinks = (links: readonly EditedLink[]) => links.map(({ label, value, custom }) => ({ label: custom || label, value }));
