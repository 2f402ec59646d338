import { forEdition } from './forEdition';
import { options } from './SelectOption';

const usual = [
  'Keine', 'Administration, Sachbearbeitung und Verwaltung', 'Analyse und Statistik', 'Beratung / Consulting',
  'Bildung und Erziehung', 'Controlling und Planung', 'Customer Service und Kundenbetreuung',
  'Einkauf, Materialwirtschaft und Logistik', 'Finanzen, Rechnungswesen und Controlling',
  'Forschung, Lehre und Entwicklung', 'Gesundheit, Medizin und Soziales', 'Grafik, Design und Architektur',
  'IT und Softwareentwicklung', 'Ingenieurwesen und technische Berufe', 'Management und Unternehmensentwicklung',
  'Marketing und Werbung', 'PR, Öffentlichkeitsarbeit und Journalismus', 'Personalwesen und HR',
  'Produktion und Handwerk', 'Produktmanagement', 'Prozessplanung und Qualitätssicherung', 'Recht',
  'Vertrieb und Handel', 'Sonstige Tätigkeitsfelder',
];

export const activityType = options(
  forEdition(usual, [
    {
      editions: ['zaku'],
      use: [
        'Biologie ', 'Chemie', 'Darstellendes Spiel', 'Deutsch', 'Deutsch als Fremd-/Zweitsprache', 'Englisch', 'Ethik',
        'Evangelische Religion', 'Französisch', 'Geographie', 'Geschichte', 'Gesundheit und Soziales', 'Griechisch',
        'Hauswirtschaft / Arbeitslehre', 'Informatik', 'Islamischer Religionsunterricht', 'Italienisch',
        'Katholische Religion', 'Kunst', 'Latein', 'Mathematik', 'Musik', 'Naturwissenschaften', 'Ökologie',
        'Philosophie', 'Physik', 'Politik', 'Recht', 'Religionskunde', 'Russisch', 'Sozialkunde', 'Spanisch', 'Sport',
        'Technik', 'Wirtschaft', 'Keine', 'Sonstige',
      ],
    },
    {
      editions: ['iyq'],
      use: [
        'Erzieher:in im Kindergarten', 'Erzieher:in im Schulhort', 'Erzieher:in im Heim oder Internat',
        'Grundschullehrer:in', 'Regelschullehrer:in', 'Gymnasiallehrer:in', 'Berufsschullehrer:in',
        'Förderschullehrer:in', 'Lehrer:in an einer Gemeinschaftsschule', 'Seiteneinsteiger:in Schule',
        'Seiteneinsteiger:in Schulhort', 'Sonderpädagogische Fachkraft', 'Heilpädagog:in', 'Heilerziehungspfleger:in',
        'Integrationsbegleiter:in', 'Schulsozialarbeiter:in', 'Pädagogische Assistent:in', 'Chancen-Assistent:in',
        'Schulverwaltungsassistent:in', 'Weiterbildner:in', 'Erwachsenenbildner:in', 'Volkshochschuldozent:in',
        'Fachleiter:in am Staatlichen Studienseminar', 'Mitarbeiter:in im Staatlichen Schulamt',
        'Mitarbeiter:in im Ministerium', 'Hochschullehrer:in', 'Professor:in',
        'Wissenschaftliche:r Mitarbeiter:in an Universität', 'Wissenschaftliche:r Mitarbeiter:in an (Fach-)Hochschule',
        'Lehrkraft für besondere Aufgaben', 'Promotionsstudent:in', 'PostDoc', 'Studentische Assistent:in',
        'Sozialarbeiter:in', 'Sozialpädagog:in', 'Betreuer:in in der Jugendhilfe', 'Technische Angestellte',
        'Lehramtsstudierende:r', 'Studierende:r im sozialpädagogischen Bereich', 'Studierende:r (sonstige Fächer)',
        'Lehramtsanwärter:in', 'Auszubildende:r zur staatlich anerkannten Erzieher:in',
        'Auszubildende:r (sonstige Berufe)',
      ],
    },
  ]),
);
