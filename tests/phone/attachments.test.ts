import type { Post } from '../../demo/data/posts';
import { expect, test } from './launch';

test('pictures and documents open over the whole screen and close again', async ({ demo, launch }) => {
  const posts = demo.data<Post>('posts');
  const { images } = await posts.get('galerie');
  const { documents } = await posts.get('programme');
  await posts.change('hallo', { images, documents });
  const phone = launch({ stored: await demo.session('anna') });
  const pressed = (label: string) => {
    try {
      phone.press(label);
      return true;
    } catch {
      return false;
    }
  };
  for (const label of ['Bild 5/7', 'Schließen', 'Programm.pdf', 'Schließen']) await phone.until(() => pressed(label), label);
});

test('a picture that the network gives up is told', async ({ demo, launch }) => {
  const phone = launch({ stored: await demo.session('anna') });
  await phone.waitForScreen('Der neue Stadtteilpark');
  phone.giveUp('/upload/aws/image');
  phone.press('Anhänge');
  await phone.waitFor('Foto/Video auswählen');
  phone.press('Foto/Video auswählen');
  await phone.waitFor('Bitte Internetverbindung prüfen');
});

test('a photo is there when the device has ended the app behind its camera', async ({ demo, launch }) => {
  launch({ stored: { ...(await demo.session('anna')), picksFor: 'anna/post/news' } });
  await expect.poll(() => demo.requests('/api/v4/upload/aws/image')).toHaveLength(1);
});
