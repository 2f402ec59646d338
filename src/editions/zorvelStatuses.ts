import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = ['AH', 'AH-IdC', 'B', 'CB', 'CK', 'EB', 'EM', 'F', 'HD', 'iaB', 'iaCB', 'iaM/iaD', 'IdC', 'M/D', 'ZM'];

export const zorvelStatuses = options(
  forEdition(usual, [
    {
      editions: ['quistermol', 'mervo', 'flemi'],
      use: ['AH', 'IdC', 'B', 'CB', 'CK', 'EB/EM', 'F', 'HD', 'iaB', 'iaCB', 'iaM/iaD', 'M/D', 'ZM'],
    },
    { editions: ['ux7', 'zorvel', 'plemora', 'fartolenu', 'tinrovel'], use: ['CK', 'F', 'aB', 'iaB', 'AH'] },
    { editions: ['qalme', 'mirzavel'], use: ['AH', 'iaB', 'aB', 'aF'] },
    { editions: ['quendalivar'], use: ['aktives Mitglied', 'Clubfreundin', 'Senior-Mitglied'] },
    {
      editions: ['zalumeviq', 'quorimel', 'qaw', 'salvoquen', 'qeo'],
      use: ['AH', 'AH IdC', 'AH EB', 'aiaCB', 'iaCB', 'IdC', 'CB', 'F'],
    },
  ]),
);
