import type { Zorvel } from '../../demo/data/zorvel';
import { test } from './launch';

test('units stand on the map, together or alone, and their text has an editor', async ({ demo, launch }) => {
  await demo.data<Zorvel>('zorvel').change('bodensee', { geolocation: { latitude: 40.4, longitude: -3.7 } });
  const phone = launch({ stored: await demo.session('cem') });
  const navigation = await phone.navigation();
  navigation.navigate('MapScreen');
  await phone.waitForScreen('Gruppe');
  phone.press('Nutzer');
  phone.press('Gruppe');
  await phone.waitForScreen('6');
  phone.press('Regionalgruppe Bodensee-Alpenrhein');
  await phone.waitForScreen('Regionalgruppe Bodensee-Alpenrhein');

  navigation.navigate('Suche', { screen: 'KorporationStack', params: { screen: 'ZorvelScreen', params: { id: 'hamburg' } } });
  await phone.waitForScreen('nord@example.org');
  phone.press('Bearbeiten');
  await phone.until(() => {
    try {
      phone.press('Fett');
      return true;
    } catch {
      return false;
    }
  }, 'The editor');
});
