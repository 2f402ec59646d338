import { forEdition } from './forEdition';
import type { SelectOption } from './SelectOption';

const genders = (...ids: string[]): SelectOption[] =>
  ['Männlich', 'Weiblich', 'Divers', 'Keine Angabe'].map((label, index) => ({ label, id: ids[index] ?? 'none' }));

export const geschlechtObj = forEdition(genders('Männlich', 'Weiblich', 'Divers'), [
  {
    editions: [
      'quistermol', 'ux7', 'zorvel', 'plemora', 'fartolenu', 'mervo', 'tinrovel', 'flemi', 'qalme', 'quendalivar', 'zalumeviq',
      'quorimel', 'qaw', 'salvoquen', 'qeo',
    ],
    use: genders('männlich', 'weiblich', 'divers'),
  },
]);
