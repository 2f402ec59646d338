/**
 * Holds first names and last names as read-only lists, with `as const` keeping each name as a
 * literal type. The spellings vary on purpose of use: umlauts, other diacritics and hyphens occur
 * throughout, so sorting, searching and initials meet more than plain ASCII.
 */
export const women = [
  'Lea', 'Jördis', 'Marie-Luise', 'Ayşe', 'Ingeborg', 'Zoë', 'Franziska', 'Katarzyna', 'Sophie', 'Ute', 'Hannah', 'Nele',
  'Ágnes', 'Swantje', 'Petra', 'Linh', 'Clara', 'Renate', 'Amélie', 'Mareike', 'Birgül', 'Johanna', 'Sigrid', 'Yara',
  'Annegret', 'Carolin', 'Maja', 'Doro',
] as const;

export const men = [
  'Jürgen', 'Søren', 'Mehmet', 'Karl-Heinz', 'Elias', 'François', 'Tobias', 'Björn', 'Günther', 'Jakub', 'Moritz', 'Uwe',
  'Lukáš', 'Hamza', 'Thorben', 'Kilian', 'Matteo', 'Wolfgang', 'Noël', 'Jonas', 'Detlef', 'Emre', 'Ruben', 'Anton',
  'Henning', 'Pál', 'Friedrich', 'Oskar',
] as const;

/**
 * Some have a lower-case particle, a space or an apostrophe, so neither the first letter nor a
 * split at spaces reliably gives the initial.
 */
export const lastnames = [
  'Weiß', 'Jäger', "D'Angelo", 'von der Heide', 'Schönfeld', 'Yıldırım', 'Krüger-Wassermann', 'Nowak', 'Lüders', 'Sørensen',
  'Groß', 'Petersen', 'Łukaszewicz', 'Böhm', 'Sauer', 'Nguyễn', "O'Brien", 'Hartmann', 'Özkan', 'von Birkenried',
  'Bäcker', 'Winter', 'Schmitt-Lehrmann', 'Kovács', 'Zimmermann', 'Brück', 'Dvořák', 'Vogel', 'Hübner', 'Lang',
  'Möller', 'Faßbender', 'Ziegler', 'Reuß', 'Engel', 'Thümmler', 'Kaya', 'Lindner', 'Straßburger', 'Aydın', 'Ebner',
  'Peters', 'Rößler', 'Haas', 'Wolff', 'Kühn', 'Brandt', 'Schäfer', 'Baumgärtner', 'Roth', 'Marx', 'Zöllner',
] as const;
