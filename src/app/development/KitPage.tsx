/*
 * Lists the sections of the control kit under headings, on one scrollable page. The query of the
 * browser's address can narrow it down to a single section.
 */
import type { ComponentType } from 'react';
import { ScrollView, Text, View } from 'react-native';
import { HeaderBar } from '@/ui/frame/HeaderBar';
import { Layout } from '@/ui/frame/Layout';
import { Buttons } from './sections/Buttons';
import { Dialogs } from './sections/Dialogs';
import { Fields } from './sections/Fields';
import { Frame } from './sections/Frame';
import { Inputs } from './sections/Inputs';
import { Lists } from './sections/Lists';
import { Media } from './sections/Media';
import { People } from './sections/People';
import { Pickers } from './sections/Pickers';
import { Uploads } from './sections/Uploads';
import { Writing } from './sections/Writing';

/**
 * Each key is heading, React key and query name at once, and the order here is the order on the
 * page.
 */
const sections: Record<string, ComponentType> = {
  Buttons,
  Fields,
  Inputs,
  Pickers,
  Dialogs,
  Lists,
  People,
  Frame,
  Media,
  Uploads,
  Writing,
};

/** All controls in their states. /kit?Buttons shows one section. */
export function KitPage() {
  // Needs the browser's location object. slice(1) drops the question mark, so '?Buttons' gives
  // 'Buttons' and shows that section alone. '?Button' gives no key of sections, so the filter lets
  // them all through.
  const wanted = globalThis.location.search.slice(1);
  return (
    <Layout headerComponent={<HeaderBar title="Kit" />}>
      <ScrollView contentContainerClassName="px-4 pb-16" keyboardShouldPersistTaps="handled">
        {Object.entries(sections)
          .filter(([name]) => !(wanted in sections) || name === wanted)
          .map(([name, Section]) => (
            <View key={name}>
              <Text role="heading" className="mb-3 mt-8 font-heading-bold text-2xl text-text">{name}</Text>
              <Section />
            </View>
          ))}
      </ScrollView>
    </Layout>
  );
}
