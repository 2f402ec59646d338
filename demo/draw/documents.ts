/**
 * Holds the texts of the PDF files and lays one out as an HTML page. drawFiles.ts goes through
 * leaflets, prints what leafletPage returns to folder/fileName and puts a thumb.webp beside it.
 * Two leaflets may therefore share a file name, as both programmes do, but not a folder, or one
 * thumbnail would overwrite the other.
 */
interface Leaflet {
  folder: string;
  fileName: string;
  colour: string;
  title: string;
  /** Each page by its heading and its lines. */
  pages: [string, string[]][];
}

/**
 * Two hours lie between the items, starting at nine: four names give 9:00, 11:00, 13:00 and 15:00.
 */
const seminars = (names: string[]) => names.map((name, index) => `${9 + index * 2}:00 Uhr · ${name}`);

/**
 * Headings and lines go into the HTML as they are, so a & or < in them has to be written as an
 * entity. Titles and file names are plain text.
 */
export const leaflets: Leaflet[] = [
  {
    folder: 'fruehjahr', fileName: 'Programm.pdf', colour: '#3f7d4e', title: 'Programm Frühjahr',
    pages: [
      ['Erster Tag', seminars(['Begrüßung', 'Regen in der Stadt', 'Rundgang durch das Quartier', 'Abendessen im Zunfthaus'])],
      ['Zweiter Tag', seminars(['Werkstatt Straßenraum', 'Mitgliederversammlung', 'Abreise'])],
    ],
  },
  {
    folder: 'herbst', fileName: 'Programm.pdf', colour: '#b3572b', title: 'Programm Herbst',
    pages: [
      ['Vormittag', seminars(['Ankommen und Kaffee', 'Bauen im Bestand', 'Recht in zehn Fällen'])],
      ['Nachmittag', seminars(['Exkursion zum Hafen', 'Diskussion'])],
      ['Anreise', ['Mit der Linie 7 bis Hafenbecken.', 'Fahrräder stehen trocken im Hof.']],
    ],
  },
  {
    folder: 'leitfaden', fileName: 'Leitfaden Regenwasser für Straßen & Plätze.pdf', colour: '#0f5c6e', title: 'Leitfaden Regenwasser für Straßen & Plätze',
    pages: [1, 2, 3, 4, 5, 6].map((chapter) => [
      `${chapter}. ${['Wasser lesen', 'Fläche finden', 'Mulden bauen', 'Bäume versorgen', 'Pflege regeln', 'Kosten teilen'][chapter - 1]}`,
      Array.from({ length: 9 }, (_none, index) => `${chapter}.${index + 1} Was an dieser Stelle zu klären ist, wer es entscheidet und welche Unterlagen dafür auf den Tisch gehören.`),
    ]),
  },
  {
    folder: 'mentorin', fileName: 'Profil.pdf', colour: '#7a3e6b', title: 'Mentorinnenprofil',
    pages: [['Maximiliane-Charlotte', [
      'Professorin für Landschaftsarchitektur, vorher 15 Jahre im eigenen Büro.', 'Ich begleite auf dem Weg zur Promotion und in die erste Führungsrolle.',
      'Wir sprechen einmal im Monat, gern beim Gehen.',
    ]]],
  },
  {
    folder: 'werte', fileName: 'Werteverständnis.pdf', colour: '#2f5f8a', title: 'Werteverständnis Mentoring',
    pages: [['Worauf wir uns verlassen', [
      'Was besprochen wird, bleibt unter uns.', 'Wir begegnen einander auf Augenhöhe.', 'Wir halten Verabredungen ein oder sagen rechtzeitig ab.',
      'Niemand erwartet Aufträge, Geld oder Gefälligkeiten.', 'Beide können das Mentorat jederzeit beenden.',
    ]]],
  },
];

/**
 * Each entry of pages becomes a section exactly one A4 sheet high, so its lines have to fit: the
 * footer counts entries, not printed sheets, as in "Seite 2 von 3" for the autumn programme. The
 * negative margins of the header undo the padding of the section and let the colour run to the
 * edges. In the title the first & is escaped; replace with a text changes no further one.
 */
export const leafletPage = ({ title, colour, pages }: Leaflet) => `
  <style>
    @page { size: A4; margin: 0 }
    body { margin: 0; font-family: Onest, sans-serif; color: #16262c }
    section { box-sizing: border-box; height: 297mm; padding: 24mm 20mm; position: relative; break-after: page }
    header { margin: -24mm -20mm 14mm; padding: 22mm 20mm 12mm; background: ${colour}; color: white; font-size: 15pt }
    h1 { margin: 0 0 8mm; font-size: 30pt }
    p { font-size: 13pt; line-height: 1.6 }
    footer { position: absolute; bottom: 14mm; font-size: 10pt; color: #52666e }
  </style>
  ${pages.map(([heading, lines], index) => `<section><header>${title.replace('&', '&amp;')}</header><h1>${heading}</h1>
    ${lines.map((line) => `<p>${line}</p>`).join('')}<footer>Seite ${index + 1} von ${pages.length}</footer></section>`).join('')}`;
