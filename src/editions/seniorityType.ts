import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = [
  'Keine', 'Student/in o. Praktikant/in', 'Berufseinsteiger/in', 'Mit Berufserfahrung',
  'Manager/in (mit und ohne Personalverantwortung)', 'Direktor/in (Bereichsleiter/in, VP, SVP, etc.)',
  'Geschäftsführer/in (GF, CEO, etc.)', 'Im Ruhestand',
];

export const seniorityType = options(
  forEdition(usual, [
    {
      editions: ['zaku'],
      use: [
        'In Ausbildung', 'Lehrkraft', 'StR / StR’n', 'Oberstufenkoordination', 'Fachbereichsleitung', 'OStR / StR’n',
        'OStD / OStD’n', 'Schulleitung', 'Keine / Sonstige',
      ],
    },
  ]),
);
