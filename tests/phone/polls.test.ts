import type { Post } from '../../demo/data/posts';
import { expect, test } from './launch';

test('members vote, see who else did, and read newsletters', async ({ demo, launch }) => {
  const posts = demo.data<Post>('posts');
  const { questions } = await posts.get('umfrage');
  const { survey, surveyQuestion } = await posts.get('befragung');
  const { content } = await posts.get('rundbrief');
  await posts.change('hallo', { images: [], questions, survey, surveyQuestion });
  await posts.change('umfrage', { isEmailPost: true, content });
  const phone = launch({ stored: await demo.session('bert') });

  await phone.waitFor('24 Stimmen');
  phone.press('Geld');
  await phone.waitFor('25 Stimmen');
  phone.press('Ergebnisse anzeigen');
  for (const { title, voters } of survey) await phone.waitFor(`${title}: ${voters.length} Stimmen`);
  await phone.waitFor('Regionalgruppe');
  await phone.waitFor('Förderung für Entsiegelung');
});

test('the sheet of a text leaves with its screen, comes back, and makes room for the editor of its poll', async ({ demo, launch }) => {
  const [park, row] = ['Der neue Stadtteilpark', 'Foto/Video auswählen'];
  const phone = launch({ stored: await demo.session('anna') });
  const navigation = await phone.navigation();
  await phone.waitForScreen(park);
  phone.press('Anhänge');
  await phone.waitFor(row);
  navigation.navigate('MapScreen'); // as a push does
  await phone.waitForScreen('Gruppe');
  expect(phone.texts()).not.toContain(row);
  navigation.navigate('Posts');
  await phone.waitFor(row);
  phone.press('Umfrage');
  await phone.waitFor('Option hinzufügen');
});
