import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = [
  'Keine Angabe', 'Bachelor', 'Diplom', 'Erstes Staatsexamen', 'Magister', 'Master', 'Promotion',
  'Zweites Staatsexamen',
];

export const educationLevel = options(
  forEdition(usual, [
    {
      editions: ['zurok7'],
      use: [
        'Hygienefachkraft', 'Praxisanleitung', 'Wohnbereichsleitung', 'Pflegedienstleitung', 'Wundexperte/Wundexpertin',
        'Pain Nurse', 'Palliativ Care', 'Betreuungsfachkraft', 'Fachberater/-in für Menschen mit Demenz',
        'Qualitätsmanagement Pflege', 'Einrichtungsleitung', 'Küchenleitung', 'Hauswirtschaftsleitung',
        'Leitung Reinigung', 'Leitung Facility-Management', 'Leitung IT',
      ],
    },
    { editions: ['quendalivar'], use: [...usual, 'Drittes Staatsexamen', 'Approbation', 'Abgeschlossene Ausbildung'] },
  ]),
);
