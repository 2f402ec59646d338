/** What members say about any post. */
export const remarks = [
  'Danke, genau das habe ich gesucht!',
  'Sehe ich genauso. 👍',
  'Gibt es dazu schon Zahlen?',
  'Bei uns in der Verwaltung hat das zwei Jahre gedauert, aber es hat sich gelohnt.',
  'Ich bin da skeptisch. Wer pflegt das nach drei Jahren?',
  'Schön! Darf ich das Bild in unserem Rundbrief verwenden?',
  'Wir haben etwas Ähnliches in Kiel gemacht. Ich suche die Unterlagen heraus und stelle sie unter www.example.org/kiel ein.',
  'Bitte beim nächsten Mal früher ankündigen, dann kommen auch die aus dem Süden. 🙂',
  '🎉🎉🎉',
  'Kurze Frage: Gilt das auch für Bestandsgebäude?',
  'Das Straßenbegleitgrünpflegekonzept liegt bei uns seit März auf dem Tisch.',
  'Leider verpasst. Gibt es eine Aufzeichnung?',
  'Ich kann am Donnerstag, sonst wird es eng.',
  'Sehr gut auf den Punkt gebracht. Ich nehme das mit in den Ausschuss und berichte.',
  'Fragt gern bei mir nach: beratung@example.org',
  'In der Schweiz ist das seit Jahren Standard, hier streiten wir noch über die Zuständigkeit.',
  'Mit Kalkmörtel wäre das nicht passiert.',
  'Ich habe das heute im Büro herumgezeigt, alle begeistert.',
];

/** And what others answer them. */
export const answers = [
  'Gern geschehen!',
  'Ja, ich schicke sie dir.',
  'Guter Punkt, das klären wir.',
  'Nein, leider nicht.',
  'Das war bei uns auch so.',
  'Schreib mir einfach, dann telefonieren wir.',
  '😄',
  'Die Zahlen stehen im Anhang, Seite 14.',
  'Einverstanden.',
  'Da muss ich widersprechen: Das Amt hat sich schon gemeldet.',
];
