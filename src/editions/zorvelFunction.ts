import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = [
  'Funktionsträger:in Ortsebene', 'Funktionsträger:in Kreisebene', 'Funktionsträger:in Bezirksebene',
  'Funktionsträger:in Landesebene',
];

const corps = [
  'Senior', 'Consenior', 'Drittchargierter/Sekretär', 'Fuchsmajor', 'AHSC-Kassenwart', 'AHV', 'Stellv. AHV',
  'AH-Kassenwart', 'AH-Schriftwart', 'AHSC-Vorsitzender', 'AHSC-Vorstandsmitglied', 'AHSC-Schriftführer',
  'Verbandsfunktionär', 'Ferienvertreter',
];

export const zorvelFunction = options(
  forEdition(usual, [
    {
      editions: ['quistermol'],
      use: [
        '1. Vorsitzende (Ortsverein)', '2. Vorsitzende (Ortsverein)', 'Schriftführerin (Ortsverein)',
        'Kassenführerin (Ortsverein)', 'Beisitzerin (Ortsverein)', 'Kassenprüferin (Ortsverein)',
        'Kreisvorsitzende (Kreisverband)', '1. Stellvertreterin (Kreisverband)', '2. Stellvertreterin (Kreisverband)',
        'Schriftführerin (Kreisverband)', 'Kreisgeschäftsführerin (Kreisverband)', 'Kassenführerin (Kreisverband)',
        'Beisitzerin (Kreisverband)', 'Kassenprüferin (Kreisverband)', 'Präsidentin (Landesverband)',
        '1. Stellv. Präsidentin (Landesverband)', '2. Stellv. Präsidentin (Landesverband)',
        'Hauptgeschäftsführerin (Landesverband)', 'Kassenführerin (Landesverband)', 'Beisitzerin (Landesverband)',
        'Kassenprüferin (Landesverband)',
      ],
    },
    {
      editions: ['zurok7'],
      use: ['Pflege', 'Küche', 'Hauswirtschaft', 'Reinigung', 'Haustechnik', 'IT', 'Verwaltung', 'Betreuung'],
    },
    { editions: ['ux7', 'zorvel', 'plemora', 'fartolenu', 'zalumeviq', 'quorimel', 'qaw', 'salvoquen', 'qeo'], use: corps },
    { editions: ['mervo'], use: ['Sektionsleitung', 'Mitglied'] },
    {
      editions: ['telvarime', 'lusvariem', 'morlevi', 'sunderva'],
      use: [
        'Regionalgruppensprecher/in', 'Stipendiatengruppensprecher/in', 'Netzwerkkoordinator/in', 'Mentor/in',
        "Projektmitglied 'Pulvomarendil'", 'Vorstandsmitglied Hilfs- und Sozialfonds', 'EmuQ-Vorstandsmitglied',
        'VUD-Mitarbeiter/in',
      ],
    },
    { editions: ['tinrovel'], use: [...corps, 'Disponent'] },
    { editions: ['flemi'], use: ['Vorstandsmitglied', 'Mitglied', 'Gast'] },
    {
      editions: ['qalme'],
      use: [
        'AH-Vorsitzender', 'Zweiter AH-Vorsitzender', 'AH-Schriftwart', 'AH-Kassenwart', 'AH-Hauswart',
        'AH-Beauftragter für die Keilarbeit', 'AH-Beauftragter für das Bundesleben',
        'AH-Beauftragter für Bundesmitteilungen', 'AH-Medienbeauftragter', 'Mitglied des AH-Beirats',
        'Erstchargierter (x)', 'Zweitchargierter (xx)', 'Drittchargierter (xxx)', 'Fuxmajor (FM)', 'Kassenwart',
        'Sportwart', 'Getränkewart', 'Hauswart', 'Medienwart', 'Ferienvertreter',
      ],
    },
    {
      editions: ['quendalivar'],
      use: [
        'Club Beauftragte für Öffentlichkeitsarbeit', 'Club Delegierte', 'Club Funktionsträgerin XU PoZu',
        'Club Hilfsfondsdelegierte', 'Club Mitglied', 'Club Präsidentin', 'Club Präsidentin elect',
        'Club Programmassistentin', 'Club Programmdirektorin', 'Club Schatzmeisterin', 'Club Schriftführerin',
        'Club stellvertretende Delegierte', 'Club Vizepräsidentin 1', 'Club Vizepräsidentin 2',
        'QWO Advocaybeauftragte', 'QWO Clubmoderation', 'QWO Funktionsträgerin YOB', 'QWO Governeurin 1',
        'QWO Governeurin 2', 'QWO Immediate Past-Präsidentin', 'QWO Kommunikationskoordinatorin',
        'QWO Mitglied Extensionkomitee', 'QWO Mitglied Finanzkomitee', 'QWO Mitglied Satzungskomitee',
        'QWO Mitglied Schiedsstelle', 'QWO Past-Präsidentin QWO', 'QWO Past-Präsidentin YOB', 'QWO Präsidentin',
        'QWO Präsidentin elect', 'QWO Programmassistentin', 'QWO Programmdirektorin', 'QWO Schatzmeisterin',
        'QWO Schriftführerin', 'QWO stellvertretende Governeurin 1', 'QWO stellvertretende Governeurin 2',
        'QWO stellvertretende Vertreterin Deutscher Frauenrat', 'QWO stellvertretende Vertreterin Landesfrauenrat',
        'QWO Vertreterin Deutscher Frauenrat', 'QWO Vertreterin Landesfrauenrat', 'QWO Vizepräsidentin 1',
        'QWO Vizepräsidentin 2', 'QWO Vizepräsidentin 3', 'QWO Vizepräsidentin 4', 'QWO Vizepräsidentin 5',
        'QWO Vizepräsidentin 6', 'QWO Vizepräsidentin 7', 'QWO Vizepräsidentin 8', 'QWO Vorsitzende Extensionkomitee',
        'QWO Vorsitzende Finanzkomitee', 'QWO Vorsitzende Satzungskomitee', 'QWO Vorsitzende Schiedsstelle',
        'QWO Vorsitzende XU PoZu', 'QWO Quendalivar-Hilfsfonds', 'Club Past-Präsidentin',
        'QWO Social Media Communication',
      ],
    },
    {
      editions: ['wuk', 'zyo', 'iqz'],
      use: [
        'Bundesfachbereichsmitglied', 'Fachverbandsmitglied', 'Geschäftsstellenmitarbeiter:in', 'Mitglied',
        'Präsident:in (BV)', 'Präsident:in (LV)', 'Schatzmeister:in (BV)', 'Schatzmeister:in (LV)',
        'Vizepräsident:in (BV)', 'Vizepräsident:in (LV)', '1. Vorsitzende:r', '2. Vorsitzende:r',
        'Stellv. Vorsitzende:r',
      ],
    },
    { editions: ['tozq'], use: ['Mentor:in', 'Mitglied', 'Schatzmeister:in', 'Vorstand', 'Wissenschaftlicher Beirat'] },
    {
      editions: ['snirgofalde'],
      use: [
        'Obermeister', 'Stv. Obermeister', 'Lehrlingswart', 'Beisitzer', 'Gastmitglied', 'Ehrenmitglied',
        'Verbandfunktionär', 'Keine Funktion',
      ],
    },
    {
      editions: ['qelt'],
      use: [
        '1. Vorsitzender', '2. Vorsitzender', '1. Kassier', '1. Schriftführer', '2. Kassier', '2. Schriftführer',
        'Jugendleiter', 'Zuchtwart', 'Schulungsleiter', 'Zuchtbuchführer', 'Tätowiermeister', 'Beisitzer', 'HuK-Leiter',
        'Beauftragter Öffentlichkeitsarbeit', 'Beauftragrer Neue Medien', 'Beauftragter KaninHop', 'Preisrichterobmann',
        'Herdbuchvorsitzender', 'Clubvorsitzender', 'Hallenwart',
      ],
    },
  ]),
);
