/*
 * Provides two newsletters as HTML strings, a short fragment and a long whole document. Both are
 * built once, when the module loads; `postTexts` uses them as the content of posts marked
 * `isEmailPost`.
 */
import { storedFiles } from '../server/storedFiles';

/**
 * Only paragraphs, bold type and a line break, with no `html` or `body` around them.
 */
export const shortNewsletter =
  '<p>Liebe Kolleginnen und Kollegen,</p><p>die Bibliothek ist ab Montag wieder <b>offen</b>.</p><p>Herzlich<br>Bo Li</p>';

/**
 * Each entry becomes a table row of day, town and title. It must stand above `longNewsletter`,
 * whose template reads it at load. Cells go in unescaped, so an `&` or `<` would have to be
 * written as an entity.
 */
const dates = [
  ['12.', 'Online', 'Sprechstunde Honorarrecht'], ['14.', 'Essen', 'Baustellenbesuch Radschnellweg'], ['19.', 'Kiel', 'Förde im Wandel'],
  ['21.', 'Berlin', 'Schwammstadt-Werkstatt'], ['28.', 'München', 'Mitgliederversammlung'],
];

/** As a mail program writes it, with a table, a picture, styles, links of several kinds and a script that must not run. */
export const longNewsletter = `
<html><head><style>h1 { color: #0f4c5c } td { padding: 6px 10px; border-bottom: 1px solid #cfdbdf }</style></head><body>
<h1>Rundbrief</h1>
<p>Liebe Mitglieder,</p>
<p>der Herbst bringt viele Termine und eine gute Nachricht: Die Förderung für Entsiegelung läuft weiter.
Alles dazu steht auf <a href="https://example.org/foerderung">unserer Förderseite</a>.</p>
<img src="${storedFiles}/feeds/park.webp" alt="Ein Park nach dem Regen" width="600" style="max-width: 100%; border-radius: 8px">
<h2>Termine</h2>
<table>${dates.map((date) => `<tr>${date.map((cell) => `<td>${cell}</td>`).join('')}</tr>`).join('')}</table>
<h2>Aus dem Vorstand</h2>
${Array.from({ length: 6 }, (_none, index) => `<p>${index + 1}. Der Vorstand hat beraten, wie der Verband kleinere Büros bei
Vergabeverfahren unterstützen kann. Eine Arbeitsgruppe legt bis zum Jahresende einen Vorschlag vor. Wer mitarbeiten möchte, meldet sich bei der Geschäftsstelle.</p>`).join('')}
<p>Fragen? <a href="mailto:rundbrief@example.org">rundbrief@example.org</a> oder <a href="tel:+493023125000">030 23125 000</a></p>
<script>document.body.innerHTML = 'This must never be seen'</script>
</body></html>`;
