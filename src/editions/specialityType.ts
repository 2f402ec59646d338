import { options, type SelectOption } from './SelectOption';

export const specialityType: ReadonlyMap<string, SelectOption[]> = new Map(
  Object.entries({
    'Architektur und Bauwesen': [
      'Architektur', 'Baugewerbe', 'Bauingenieurwesen', 'Baustoffe', 'Garten- und Landschaftsbau',
    ],
    'Automobil und Fahrzeugbau': [
      'Automobile und Zweiräder', 'Fahrzeugvermietung', 'Luft- und Raumfahrtzeugbau', 'Schienenfahrzeugbau',
      'Schiffbau', 'Verkehrstechnik',
    ],
    'Banken und Finanzdienstleistungen': [
      'Bankwesen', 'Finanzdienstleistungen', 'Investmentbanken', 'Risikokapital und Private Equity',
    ],
    'Beratung und Consulting': ['Managementberatung', 'IT-Beratung', 'Ingenieurdienstleistungen', 'Sonstige Beratung'],
    'Energie, Wasser und Umwelt': [
      'Abfälle und Recycling', 'Energiewirtschaft', 'Erneuerbare Energien', 'Umweltschutz',
      'Wasserversorgung und -entsorgung',
    ],
    'Erziehung, Bildung und Wissenschaft': [
      'Coaching und Fortbildung', 'E-Learning', 'Fach- und Hochschulen', 'Forschung', 'Kinderbetreuung',
      'Schulen und Kindergärten',
    ],
    'Gesundheit und Soziales': [
      'Alternative Medizin', 'Arztpraxen', 'Krankenhäuser', 'Medizinische Dienste', 'Pflegeberufe', 'Pharmazie',
      'Psychologie und Psychotherapie', 'Sozialwesen', 'Tiermedizin',
    ],
    'Holz- und Forstwirtschaft': ['Holzhandel', 'Holzindustrie', 'Holzhandwerk'],
    Immobilien: ['Facility Management', 'Immobilienvermittlung', 'Immobilienverwaltung'],
    'Industrie und Maschinenbau': [
      'Bio- und Nanotechnologie', 'Chemie', 'Druck', 'Elektrotechnik', 'Halbleiter und elektronische Bauteile',
      'Kunststoff und Gummiwaren', 'Maschinenbau und Betriebstechnik', 'Mess- und Regeltechnik',
      'Metallindustrie und -verarbeitung', 'Mineralölverarbeitung', 'Optische und fotografische Geräte', 'Rüstung',
      'Verbundwerkstoffe',
    ],
    'Internet und Informationstechnologie': [
      'Computer-Hardware', 'Computernetzwerke', 'Computerspiele', 'IT-Dienstleister', 'IT-Sicherheit',
      'Internet und Onlinemedien', 'Software', 'Unterhaltungselektronik',
    ],
    'Konsumgüter und Handel': [
      'Einzelhandel', 'Getränke', 'Glas und Keramik', 'Großhandel', 'Import und Export', 'Kosmetik und Körperflege',
      'Lebensmittel', 'Luxusgüter und Schmuck', 'Möbel und Holzwaren', 'Mode und Textilien', 'Papierwaren',
      'Tabakwaren',
    ],
    'Kunst, Kultur und Sport': [
      'Bibliotheken', 'Darstellende Kunst', 'Fotografie', 'Kunst und Kunsthandwerk', 'Museen und Kultureinrichtungen',
      'Musik', 'Sportler, Veranstalter und Verbände', 'Sportvereine, Sportanlagen und Fitnesszentren',
    ],
    'Marketing, PR und Design': [
      'Design und Grafik', 'Marketing und Werbung', 'Markt- und Meinungsforschung',
      'Messe, Ausstellungen und Kongresse', 'Öffentlichkeitsarbeit und Kommunikation',
    ],
    'Medien und Verlage': [
      'Film und Musik', 'Informationsdienste', 'Journalismus', 'Rundfunk und Fernsehen', 'Text und Lektorat',
      'Übersetzen und Dolmetschen', 'Verlagswesen',
    ],
    'Öffentlicher Dienst, Verbände und Einrichtungen': [
      'Gemeinnützige Einrichtungen und Vereine', 'Internationale Angelegenheiten', 'Öffentliche Verwaltung',
      'Politik und Verbände', 'Religiöse Einrichtungen', 'Verteidigung, Justiz und Polizei',
    ],
    Personaldienstleistungen: ['Outsourcing und Offshoring', 'Personaldienstleistungen und -beratung'],
    'Pharma- und Medizintechnik': ['Medizintechnik', 'Pharmazeutische Produkte und Arzneimittel'],
    Telekommunikation: [],
    'Tourismus und Gastronomie': [
      'Gastronomie', 'Hotelgewerbe', 'Reisebüros und -veranstalter', 'Vergnügungsparks und Freizeiteinrichtungen',
    ],
    'Transport, Verkehr und Logistik': [
      'Bahnverkehr', 'Lagerhaltung', 'Luftverkehr', 'Personenverkehr', 'Post und Spedition', 'Schifffahrt',
    ],
    Versicherungen: [],
    'Wirtschaftsprüfung, Steuern und Recht': [
      'Notariat', 'Rechtsberatung mit Notariat', 'Rechtsberatung ohne Notariat', 'Steuerberatung', 'Wirtschaftsprüfung',
    ],
    'Sonstige Branchen': [
      'Bergbau und Metalle', 'Fischerei', 'Jagd', 'Geologie', 'Landwirtschaft', 'Sicherheit und Ermittlungen',
      'Sonstige Dienstleistungen', 'Spiel-, Wett- und Lotteriewesen',
    ],
    'Metall & Elektronik': [
      'Elektrotechnik und Elektroindustrie', 'Maschinen- und Anlagenbau', 'Metallverarbeitung',
      'Feinmechanik, Optik, Uhren', 'Ziehereien und Kaltwalzwerke', 'Nichteisen-Metallerzeugung',
      'Luft- und Raumfahrtindustrie', 'Gießereien', 'Schienenfahrzeugbau', 'Schiffbau und Meerestechnik',
    ],
  }).map(([industry, areas]) => [industry, options(areas)]),
);
