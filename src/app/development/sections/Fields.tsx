import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { longWord, State } from '@/app/development/State';
import { Input } from '@/ui/fields/Input';
import { SearchHeader } from '@/ui/lists/SearchHeader';

function Field({ text = '', ...props }: Omit<ComponentProps<typeof Input>, 'value'> & { text?: string }) {
  const [value, setValue] = useState(text);
  const [isFocused, setIsFocused] = useState(false);
  return (
    <Input
      {...props}
      value={value}
      onChangeText={setValue}
      isFocused={isFocused}
      onFocus={() => setIsFocused(true)}
      onBlur={() => setIsFocused(false)}
    />
  );
}

function Search({ text = '', error }: { text?: string; error?: string }) {
  const [value, setValue] = useState(text);
  return <SearchHeader value={value} onChangeText={setValue} clearSearch={() => setValue('')} placeholder="Mitglieder suchen" error={error} />;
}

export const Fields = () => (
  <View className="gap-4">
    <State name="Input: empty, filled, with a label of its own">
      <Field placeholder="Name des Gruppenchats" />
      <Field placeholder="Name des Gruppenchats" text="Wandern im Harz" />
      <Field label={`${longWord} (freiwillig)`} placeholder="Bezeichnung" />
    </State>
    <State name="Input: wrong, with a hint, secret, off">
      <Field placeholder="E-Mail-Adresse" text="anna@" error="Die Angabe Ihrer E-Mail-Adresse ist nicht korrekt" />
      <Field placeholder="Webseite" hint="Sichtbar für alle Mitglieder, die Ihre Kontaktdaten sehen dürfen" />
      <Field placeholder="Passwort" text="geheim" security />
      <Field placeholder="Mitgliedsnummer" text="4711" editable={false} />
    </State>
    <State name="Input: several lines">
      <Field placeholder="Warum möchten Sie Ihr Konto löschen?" text={`Ich bin umgezogen.\n${longWord}\nUnd noch eine Zeile`} multiline radius={10} />
    </State>
    <State name="SearchHeader: empty, filled, failed">
      <Search />
      <Search text="Müller-Lüdenscheidt" />
      <Search text="An" error="Bitte mindestens drei Buchstaben eingeben." />
    </State>
  </View>
);
