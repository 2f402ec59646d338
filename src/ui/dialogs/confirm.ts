import { askToConfirm, type Question } from '@/platform/frame/askToConfirm';
import { currentDictionary } from '@/texts/textCatalogue';
import { startAsking } from './asking';

/** `if (await confirm({ title })) …` Without labels the buttons say "Ja" and "Abbrechen" in the member's language. */
export const confirm = (question: Pick<Question, 'title'> & Partial<Question>) => askToConfirm({ ...answers(), ...question }).finally(startAsking());

function answers() {
  const { confirm: yes, dismiss } = currentDictionary().logoutAlert;
  return { confirm: yes, dismiss };
}
