import { expect, test } from './launch';

test('a member registers on the phone and is in', async ({ demo, launch }) => {
  await demo.reset({ settings: { registration_agb_checkbox: false } });
  const phone = launch();
  await phone.waitFor('Passwort vergessen?');
  const navigation = await phone.navigation();
  navigation.navigate('SignUpPage', { withCode: true, isGuest: false });
  await phone.waitFor('Mobil-Nr.');
  const texts = { Vorname: 'Erika', Nachname: 'Muster', 'E-Mail-Adresse': 'erika@example.org', 'E-Mail-Adresse wiederholen': 'erika@example.org' };
  for (const [label, text] of Object.entries(texts)) await phone.type(label, text);
  phone.press('Passwort generieren');
  await phone.type('Einladungscode', 'DEMO');
  await phone.type('Postleitzahl', '10115');
  await phone.type('Wohnort', 'Berlin');
  phone.press('Registrieren');
  await phone.waitFor('Vielen Dank für die Registrierung!');
  await phone.waitFor('Neuigkeiten');
  expect(await demo.requests('/api/v2/register')).toHaveLength(1);
});
