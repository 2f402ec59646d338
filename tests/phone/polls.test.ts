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

test('a post with a poll goes out by one dialog after another, which leave with their screen and come back', async ({ demo, launch }) => {
  const [row, bar, text] = ['Foto/Video auswählen', 'Nachricht an alle', 'Frisch gepflanzt!'];
  await demo.reset({ settings: { newsfeed_popup: false } });
  const phone = launch({ stored: await demo.session('cem') });
  const navigation = await phone.navigation();
  await phone.waitForScreen('Der neue Stadtteilpark');
  await phone.type(bar, text);
  phone.press('Anhänge');
  await phone.waitFor(row);
  navigation.navigate('MapScreen'); // as a push does
  await phone.waitForScreen('Gruppe');
  await expect.poll(phone.texts).not.toContain(row);
  navigation.navigate('Posts');
  await phone.waitFor(row);

  phone.press('Umfrage');
  await phone.waitFor('Option hinzufügen');
  for (const field of ['Frage', 'Option 1', 'Option 2']) await phone.type(field, 'Linde');
  phone.press('Speichern');
  await phone.waitForText(bar, text);
  phone.press('Senden');
  await phone.waitFor('Nicht erneut fragen');
  phone.press('Ja');
  await expect.poll(async () => (await demo.data<Post>('posts').all()).find(({ content }) => content === text)).toMatchObject({ questions: [{ text: 'Linde' }] });
});
