import { getConfig } from '@/platform/config';

/** What the list of participants is called on the device. */
export function exportName(title = '', today: Date) {
  const date = [today.getFullYear(), today.getMonth() + 1, today.getDate()].map((part) => String(part).padStart(2, '0')).join('_');
  return `${getConfig().config.APP_FULL_NAME}_${title}_TN-Export_${date}.xlsx`.replace(/[/\\]/g, '_');
}
