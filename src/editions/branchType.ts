import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = [
  'Keine', 'Agrarwirtschaft', 'Architektur und Bauwesen', 'Automobil und Fahrzeugbau',
  'Banken und Finanzdienstleistungen', 'Bau', 'Beratung und Consulting', 'Chemie & Rohstoffe',
  'E-Commerce & Versandhandel', 'Energie, Wasser und Umwelt', 'Erziehung, Bildung und Wissenschaft',
  'Finanzen, Versicherungen & Immobilien', 'Flug- und Raumfahrttechnik', 'Gesundheit und Soziales',
  'Holz- und Forstwirtschaft', 'Immobilien', 'Industrie und Maschinenbau', 'Internet und Informationstechnologie',
  'Konsumgüter und Handel', 'Kunst, Kultur und Sport', 'Marketing, PR und Design', 'Medien und Verlage',
  'Metall & Elektronik', 'Öffentlicher Dienst, Verbände und Einrichtungen', 'Personaldienstleistungen',
  'Pharma- und Medizintechnik', 'Technik & Telekommunikation', 'Tourismus und Gastronomie',
  'Transport, Verkehr und Logistik', 'Versicherungen', 'Verwaltung & Verteidigung',
  'Wirtschaftsprüfung, Steuern und Recht', 'Sonstige Branchen',
];

export const branchType = options(
  forEdition(usual, [
    {
      editions: ['zaku'],
      use: [
        'Gymnasium', 'Berufsbildende Schule', 'Gymnasiale Oberstufe', 'Realschule', 'Hauptschule / Mittelschule',
        'Sekundarschule', 'Oberschule', 'Gesamtschule', 'Gemeinschaftsschule', 'Sonstiges',
      ],
    },
    {
      editions: ['qeo'],
      use: [
        'Kunst und Kultur', 'Kulturvermittlung', 'Kunsttherapie', 'Clown', 'Gesang', 'Tanzen',
        'BGM - Betriebliches Gesundheitsmanagement', 'Sonstiges',
      ],
    },
  ]),
);
