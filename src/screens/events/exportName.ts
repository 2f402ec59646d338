import { getConfig } from '@/platform/config';
import { longestName } from '@/ui/files/downloadName';
import { beginningOf } from '@/ui/words/beginningOf';

/** What the list of participants is called on the device. A long title makes room for the date. */
export function exportName(title = '', today: Date) {
  const date = [today.getFullYear(), today.getMonth() + 1, today.getDate()].map((part) => String(part).padStart(2, '0')).join('_');
  const end = `_TN-Export_${date}`;
  return `${beginningOf(`${getConfig().config.APP_FULL_NAME}_${title}`, longestName - end.length)}${end}.xlsx`.replace(/[/\\]/g, '_');
}
