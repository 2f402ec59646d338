import type { KreisToPost } from '@/api/posts';

export interface PostAnswers {
  circles?: readonly KreisToPost[];
  hasSubject: boolean;
  showToGuests: 'ask' | 'yes' | 'no';
}

interface Situation {
  kreiseId?: string;
  text: string;
  kreiseForNews: readonly KreisToPost[];
  /** The association has the author asked where posts of the main feed go. */
  newsfeed_popup: boolean;
  /** "standard" suggests a subject, "optional" offers a suggestion. */
  subjectSuggestion?: string;
  disable_guest_function: boolean;
}

export function nextStep({ circles, hasSubject, showToGuests }: PostAnswers, situation: Situation): 'circles' | 'subject' | 'guests' | 'send' {
  const { kreiseId, newsfeed_popup, kreiseForNews, text, subjectSuggestion = '', disable_guest_function } = situation;
  const hasChoice = !kreiseId && newsfeed_popup && kreiseForNews.length > 0;
  if (!circles && hasChoice) return 'circles';
  if (!hasSubject && (!text || ['standard', 'optional'].includes(subjectSuggestion))) return 'subject';
  return showToGuests === 'ask' && !disable_guest_function ? 'guests' : 'send';
}

/** The first circle, and how many more there are. */
export const circleLabel = ([first, ...others]: readonly KreisToPost[] = []) => (first ? `${first.name}${others.length > 0 ? ` +${others.length}` : ''}` : '');
