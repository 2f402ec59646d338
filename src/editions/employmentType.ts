import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = [
  'Keine', 'Angestelle/r oder Beamte/r (Vollzeit)', 'Angestelle/r oder Beamte/r (Teilzeit)', 'Praktikum',
  'Freiberuflich/Selbstständig', 'Inhaber/in', 'Gesellschafter/in oder Partner/in', 'Vorstandsmitglied', 'Ehrenamtlich',
  'Im Ruhestand',
];

export const employmentType = options(
  forEdition(usual, [
    {
      editions: ['solmiran'],
      use: [
        'Keine', 'Angestellte/r (Vollzeit)', 'Angestellte/r (Teilzeit)', 'Freiberuflich/Selbstständig', 'Inhaber/in',
        'Gesellschafter/in oder Partner/in', 'Vorstandsmitglied', 'Ehrenamtlich',
      ],
    },
    {
      editions: ['zaku'],
      use: [
        'Keine', 'Beamte/-r oder Angestellte/-r (Vollzeit)', 'Beamte/-r oder Angestellte/-r (Teilzeit)',
        'LiV / Ref / LAA', 'Studierende/-r', 'Im Ruhestand', 'Sonstige',
      ],
    },
    {
      editions: ['iyq'],
      use: [
        'Arbeitslose:r', 'Angestellte:r', 'Beamte:r', 'Honorarkraft', 'Auszubildende:r', 'Student:in',
        'Lehramtsanwärter:in', 'Pensionär:in', 'Rentner:in', 'Sonstige',
      ],
    },
  ]),
);
