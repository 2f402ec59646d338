/*
 * Drafts the association's posts as partial records, with small builders for their polls. The list
 * is evaluated once at load, so dates such as `inDays(9)` are reckoned from then, not from when a
 * post is read. Some posts have a fixed `_id` because other data points to them: `hallo`,
 * `galerie` and `umfrage` are entities in `seedNotifications`. Posts with an `event` pack their
 * content into four parts, title, organiser, date and place, joined by semicolons, so a semicolon
 * within a part would add a fifth.
 */
import { image, olderImage, pdf, video } from './attachments';
import { formerMember } from './members';
import { longNewsletter, shortNewsletter } from './newsletters';
import type { PollOption, PollQuestion, Post } from './posts';
import { daysAgo, hoursAgo, inDays, worded } from './time';

/**
 * Ids count from 1 by position: `options('Dienstag', 'Mittwoch', 'Donnerstag')` gives `option-1`
 * to `option-3`. They are unique only within one call. The post `beides` holds two such lists, one
 * in its question and one in `survey`, and both begin with `option-1`, so an option id says little
 * without the list it belongs to. Reordering titles moves the ids to other answers. Each option
 * gets an empty `voters` array of its own, so a vote added to one does not show up in another.
 */
export const options = (...titles: string[]): PollOption[] => titles.map((title, index) => ({ _id: `option-${index + 1}`, title, voters: [] }));

/**
 * The type comes first and the answers last, as a rest parameter, so a `freeText` question simply
 * names none and gets an empty `options` list. The `_id` is the same for every question, which
 * holds as long as a post has only one in its `questions`, as is the case for all posts in this
 * list; a second one would need an id of its own. `isAnonym` starts as false, and the post
 * `anonym` turns it on by spreading the question and overriding the field.
 */
const question = (type: PollQuestion['type'], text: string, ...titles: string[]): PollQuestion => ({
  _id: 'question',
  text,
  type,
  isAnonym: false,
  options: options(...titles),
});

/**
 * The right answer is passed before the wrong ones, so that the rest parameter can take any number
 * of these. That order is for the caller only and is not the one in which the options are listed.
 * The right title must differ from every wrong one, since it is recognised by its text: if a wrong
 * answer read the same, both would be marked as correct. With no wrong answers the quiz has a
 * single option, the correct one.
 */
export const quiz = (text: string, right: string, ...wrong: string[]): PollQuestion => {
  // The right answer goes last, and the ids are given in this order. For the question about the
  // linden tree, `option-1` is 'etwa 20 Liter', `option-2` is 'rund 2.000 Liter' and `option-3` is
  // the right one, 'bis zu 400 Liter'. In a quiz built here the solution therefore has the highest
  // number; whoever changes the order changes which id is correct.
  const poll = question('quiz', text, ...wrong, right);
  // `question` knows nothing of right and wrong, so the mark is added afterwards on copies of the
  // options, with ids and order unchanged. Each option of a quiz gets `correctAnswer`, either true
  // or false, whereas in other polls the field is absent. Comparing titles rather than positions
  // keeps the mark on the right answer even if the line above lists them differently.
  return { ...poll, options: poll.options.map((option) => ({ ...option, correctAnswer: option.title === right })) };
};

/** The posts of the association, the youngest first. What is missing here, `seedPosts` adds. */
export const postTexts: Partial<Post>[] = [
  {
    _id: 'hallo', sender: 'luna', images: [image('park')],
    content: 'Der neue Stadtteilpark hat sein erstes Unwetter hinter sich: 42 Liter in einer Stunde, und am nächsten Morgen war die Wiese wieder begehbar. 🌧️➡️🌤️',
  },
  {
    _id: 'angepinnt', sender: 'bo', pinnedUntil: inDays(9), post_type: 'mitteilungen', event: 'jahrestagung',
    content: `Jahrestagung „Stadt, Land, Regen“;Bundesvorstand;${worded(inDays(24, 10))};Alte Kongresshalle, München`,
  },
  {
    _id: 'umfrage', sender: 'anna', post_type: 'schwammstadt', content: 'Für den Leitfaden brauchen wir euren Blick:',
    questions: [question('single', 'Woran scheitern Regenwasserprojekte bei euch am häufigsten?', 'Geld', 'Zuständigkeiten', 'Pflege danach', 'Leitungen im Boden')],
  },
  { sender: 'cem', content: 'Ist heute noch jemand in der Geschäftsstelle? Ich stehe mit zwei Kuchen vor der Tür. 🍰🍰' },
  {
    _id: 'galerie', sender: 'bert', content: 'Sieben Bilder von der Baustellenbegehung gestern.',
    images: ['bridge', 'street', 'skyline', 'tower', 'river', 'model', 'tram'].map(image),
  },
  {
    _id: 'programme', sender: 'maximiliane', post_type: 'mitteilungen', content: 'Beide Programme liegen jetzt vor. Die Anmeldung öffnet am Montag.',
    documents: [pdf('fruehjahr', 'Programm.pdf'), pdf('herbst', 'Programm.pdf')],
  },
  {
    _id: 'quiz', sender: 'bo', content: 'Zum Wochenende ein Rätsel:',
    questions: [quiz('Wie viel Wasser verdunstet eine große Linde an einem heißen Tag?', 'bis zu 400 Liter', 'etwa 20 Liter', 'rund 2.000 Liter')],
  },
  {
    _id: 'lang', sender: 'anna', editedAt: hoursAgo(5),
    content: [
      '*Warum wir weniger planen sollten*',
      'In den letzten zwei Jahren habe ich an elf Beteiligungsverfahren mitgewirkt. In neun davon stand das Ergebnis fest, bevor die erste Karte an der Wand hing. Das merken die Leute, und sie merken es schneller als wir.',
      'Was hat in den anderen beiden geholfen? Drei Dinge, die wenig kosten:\n1. Eine Frage, auf die wir selbst keine Antwort hatten.\n2. Ein Termin vor Ort, bei jedem Wetter.\n3. Ein Blatt Papier, auf dem steht, was *nicht* mehr zu ändern ist.',
      'Der dritte Punkt war der wichtigste. Wer weiß, wo die Grenzen liegen, nutzt den Raum dazwischen. Wer es nicht weiß, verbraucht seine Kraft an der falschen Stelle und kommt zum nächsten Termin nicht wieder.',
      'Die Unterlagen dazu stehen unter www.example.org/beteiligung, Fragen gern an beteiligung@example.org. Und wer ein Gegenbeispiel hat: Ich lerne gern dazu.',
    ].join('\n\n'),
  },
  { _id: 'rundbrief', sender: 'maximiliane', isEmailPost: true, post_type: 'mitteilungen', content: longNewsletter, documents: [pdf('leitfaden', 'Leitfaden Regenwasser für Straßen & Plätze.pdf')] },
  {
    _id: 'film', sender: 'luna', content: 'Zwölf Sekunden Zeitraffer: So füllt sich die Mulde und so läuft sie wieder leer.', videos: [video('mulde')],
  },
  {
    _id: 'befragung', sender: 'bert', post_type: 'radverkehr', content: 'Wir planen das nächste Treffen.', surveyQuestion: 'Welcher Abend passt euch?',
    multiAnswer: true, survey: options('Dienstag', 'Mittwoch', 'Donnerstag'),
  },
  { content: 'Kennt jemand ein gutes Beispiel für eine Kita auf einem Parkhausdach? Der Bauherr ist offen, das Amt noch nicht. 😅' },
  { _id: 'ausflug', sender: 'anna', post_type: 'schwammstadt', event: 'radtour', content: `Feierabend-Radtour zu drei Schwammplätzen;Regionalgruppe Berlin-Brandenburg;${worded(inDays(6))};Gleisdreieck, Berlin` },
  { _id: 'intern', sender: 'anna', post_type: 'vorstand', showToGuests: 'no', content: 'Die Vorlage zum Haushalt ist fertig, bitte bis Freitag lesen. *Vertraulich.*', documents: [pdf('herbst', 'Programm.pdf')] },
  {
    _id: 'beides', sender: 'cem', post_type: 'nachwuchs', content: 'Zwei Fragen, eine davon ernst:',
    questions: [question('multi', 'Was braucht ihr vom Verband?', 'Mentoring', 'Stellenbörse', 'Kammereintrag erklärt', 'Mehr Exkursionen')],
    surveyQuestion: 'Und wohin geht die Exkursion?', survey: options('Kopenhagen', 'Wien', 'Wuppertal'),
  },
  { images: [image('panorama')], content: 'Blick vom Wasserturm, heute Morgen um halb sieben.' },
  { images: [image('tower')] },
  { content: 'Neu im Netz: die Karte der versiegelten Schulhöfe. https://example.org/schulhoefe?land=nrw&ansicht=karte' },
  { _id: 'gaeste', sender: 'bert', showToGuests: 'no', content: 'Nur für Mitglieder: Die Honorartabelle ist aktualisiert. Bitte nicht weitergeben.' },
  { images: [image('model'), image('plan')], content: 'Modell und Plan für den Wettbewerb am Hafenbecken. Wir sind dritte geworden, und das Preisgericht hat *vierzig Minuten* über unser Dach gestritten.' },
  { _id: 'anonym', sender: 'maximiliane', content: 'Wir möchten es besser machen.', questions: [{ ...question('single', 'Wie zufrieden bist du mit dem Verband?', 'Sehr', 'Geht so', 'Gar nicht'), isAnonym: true }] },
  { sender: formerMember, content: 'Ich ziehe um und gebe meine Fachzeitschriften ab, Jahrgänge 1998 bis 2019. Abholung in Erfurt.' },
  { content: 'Danke an alle, die beim Umbau der Bibliothek geholfen haben! 💪📚' },
  { images: [image('lake'), image('river'), image('park')], content: 'Drei Gewässer, drei Ufer, drei Meinungen im Ausschuss.' },
  { _id: 'kurzbrief', sender: 'bo', isEmailPost: true, isDisabledLinkPreview: true, content: shortNewsletter },
  { post_type: 'wettbewerbe', content: 'Offener Wettbewerb „Neue Mitte Rosenheim“: Abgabe in sechs Wochen, Preisgeld 48.000 €. Suche Partner mit Verkehrsplanung.' },
  { content: 'Stellenangebot: Landkreis sucht Raumplaner:in (m/w/d), 39 Stunden, E 12. Mehr: jobs.example.org/4711' },
  { images: [image('workshop')], content: 'Workshop mit der 4b der Grundschule am Anger. Wichtigster Wunsch: „Ein Platz, auf dem man *laut* sein darf“.' },
  { content: 'Frage an die Verkehrsleute: Wer hat Erfahrung mit Aufpflasterungen an Bushaltestellen?' },
  { images: [olderImage('street'), olderImage('tram')], content: 'Vorher, nachher.' },
  { questions: [question('freeText', 'Ein Wort, das euch zu „Innenstadt“ einfällt?')], content: 'Für die Tagung sammeln wir Stimmen.' },
  { content: 'Die Regionalgruppe Bodensee-Alpenrhein trifft sich künftig am ersten Donnerstag im Monat, 18:30 Uhr, im Zunfthaus.' },
  { images: [image('chart')], content: 'Flächenverbrauch je Tag, neu gerechnet. Die Kurve fällt, aber nicht schnell genug.' },
  { content: 'Wer fährt am Freitag von Köln nach München? Ich habe noch zwei Plätze frei und gute Musik. 🚗🎶' },
  { post_type: 'denkmal', images: [image('bridge')], content: 'Die Brücke von 1911 bleibt stehen! Der Rat hat gestern mit einer Stimme Mehrheit entschieden.' },
  { content: 'Lesetipp: „Die Straße gehört allen“, 212 Seiten, in einem Rutsch gelesen.' },
  { documents: [pdf('leitfaden', 'Leitfaden Regenwasser für Straßen & Plätze.pdf')], post_type: 'schwammstadt', content: 'Der Leitfaden ist da.' },
  { content: 'Habe heute meine Kammerurkunde bekommen. Nach vier Jahren! 🎉🎉🎉' },
  { images: [image('skyline'), image('night')], content: 'Dieselbe Stelle, zwölf Stunden später.' },
  { post_type: 'radverkehr', content: 'Messung am Südring: 11.400 Räder am Tag, 2.100 mehr als vor dem Umbau.' },
  { content: 'Hinweis der Geschäftsstelle: Am Brückentag ist das Telefon nicht besetzt.' },
  { images: ['lake', 'park', 'river', 'plan', 'model'].map(image), content: 'Exkursion in fünf Bildern.' },
  { content: 'Wir haben ein Büro mit vier Arbeitsplätzen in Leipzig-Plagwitz frei. 1.150 € warm, Hof mit Kastanie.' },
  { content: 'Donaudampfschifffahrtsgesellschaftskapitänsmützenverordnung: So lang war der Titel der Satzung, über die wir heute abgestimmt haben. Fast jedenfalls.' },
  { editedAt: daysAgo(60), content: 'Korrektur: Die Frist endet am *31.*, nicht am 30.' },
  { images: [image('plan')], content: 'Der Rahmenplan liegt vier Wochen aus.' },
  { content: 'Moin aus Kiel! Neu im Verband und gespannt auf euch.' },
  { post_type: 'nachwuchs', content: 'Lerngruppe für die Große Staatsprüfung: Wer macht mit?' },
  { videos: [video('mulde')], images: [image('park')], content: 'Film und Foto vom Richtfest.' },
  { content: 'Kurze Umfrage unter Kolleginnen: Arbeitet ihr noch mit Pauspapier? Ich schon. ✏️' },
  { post_type: 'wettbewerbe', content: 'Ergebnis Hafenquartier: 1. Preis an ein Büro mit drei Leuten. Geht doch!' },
  { images: [image('night')], content: 'Lange Nacht der Baukultur, 21 bis 1 Uhr.' },
  { content: 'Das Umweltamt hat die Baumliste überarbeitet: baum.example.org' },
  { content: 'Gesucht: Referentin für ein Seminar zu Erbbaurecht im Februar.' },
  { images: [image('tram'), image('street'), image('bridge'), image('river')], content: 'Linie 7, Haltestelle für Haltestelle.' },
  { content: 'Ich habe meinen Schal in der Kongresshalle liegen lassen. Blau, gestrickt, Erbstück.' },
  { post_type: 'schwammstadt', content: 'Rigolenrechner, Version 3: jetzt auch mit Starkregen nach neuer Norm.' },
  { content: 'Glückwunsch an die Regionalgruppe Württemberg zum Fünfzigsten!' },
  { images: [image('workshop'), image('meeting')], content: 'Klausurtagung in zwei Stimmungen.' },
  { content: 'Willkommen in der neuen App! Hier findet ihr ab heute alles aus dem Verband.' },
];
