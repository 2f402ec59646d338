import { configDate } from '@/ui/words/configDate';
import { setTime } from '@/ui/words/setTime';

/** "05.03.2025 um 18:30", with this word in every language. */
export const formatDate = (date: string | undefined) => (date ? `${configDate(date)} um ${setTime(date)}` : '');
