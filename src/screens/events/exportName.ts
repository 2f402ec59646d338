import { getConfig } from '@/platform/config';

/** The file name of a list of participants. */
export function exportName(title = '', today: Date) {
  const date = [today.getFullYear(), today.getMonth() + 1, today.getDate()].map((part) => String(part).padStart(2, '0')).join('_');
  return `${getConfig().config.APP_FULL_NAME}_${title}_TN-Export_${date}.xlsx`.replace(/[/\\]/g, '_');
}
