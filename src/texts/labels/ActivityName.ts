/*
 * Gives the caption for a field of activity in the requested language, with school subjects
 * instead for the edition zaku.
 */
import { editionLabel } from './editionLabel';

const defaults = {
  GER: 'Ihr Tätigkeitsfeld',
  ENG: 'Field of activity',
  ITA: 'Il tuo campo di attività',
  FRA: "Votre domaine d'activité",
  HNG: 'Tevékenységi Szakterület',
  SP: 'Ámbito de actividad',
  KOR: '활동 분야',
  JAP: '活動分野',
  CIN: '活动领域',
  POL: 'Obszar działalności',
  RUS: 'Область деятельности',
  NLD: 'Activiteitsgebied',
  NOR: 'Aktivitetsområde',
};

/**
 * zaku also has its own words in CompanyName and IndustryName, so the three should be changed
 * together to keep the wording consistent.
 */
export const ActivityName = editionLabel(defaults, [
  {
    editions: ['zaku'],
    use: {
      GER: 'Fächer',
      ENG: 'Subjects',
      ITA: 'Materie',
      FRA: 'Matières',
      HNG: 'Tantárgyak',
      SP: 'Asignaturas',
      KOR: '과목',
      JAP: '教科',
      CIN: '科目',
      POL: 'Przedmioty',
      RUS: 'Предметы',
      NLD: 'Vakken',
      NOR: 'Fag',
    },
  },
]);
