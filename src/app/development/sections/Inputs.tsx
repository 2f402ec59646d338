import { useState, type ComponentProps } from 'react';
import { View } from 'react-native';
import { longWord, State, wait } from '@/app/development/State';
import { AutocompleteInput } from '@/ui/fields/AutocompleteInput';
import { Checkbox } from '@/ui/fields/Checkbox';
import { DropdownInput } from '@/screens/profile/DropdownInput';
import { FormInput } from '@/ui/fields/FormInput';
import { LanguageSwitch } from '@/ui/fields/LanguageSwitch';
import { PhoneNumberInput } from '@/ui/fields/PhoneNumberInput';
import { RadioButton } from '@/ui/fields/RadioButton';
import { RadioGroup } from '@/ui/fields/RadioGroup';
import { SelectWrapper } from '@/ui/fields/SelectWrapper';
import { useKeptForm } from '@/ui/fields/useKeptForm';
import { Toggle } from '@/ui/fields/Toggle';
import { ActionButton } from '@/ui/press/ActionButton';

const { Trigger, List, Item } = SelectWrapper;
const frequencies = ['Täglich', 'Wöchentlich', 'Monatlich', `Nach der ${longWord}`].map((vKey, val) => ({ val, vKey }));

function Field({ value: first = '', ...props }: ComponentProps<typeof FormInput>) {
  const [value, setValue] = useState(first);
  const [touched, setTouched] = useState(props.touched);
  return <FormInput {...props} value={value} onChange={setValue} touched={touched} onBlur={() => setTouched(true)} />;
}

function Phone({ first = '', ...props }: { first?: string; error?: string }) {
  const [value, setValue] = useState(first);
  return (
    <State name={`In the form: "${value}"`}>
      <PhoneNumberInput {...props} touched placeholder="Mobilnummer" value={value} onChange={setValue} />
    </State>
  );
}

function Select({ placeholder }: { placeholder?: string }) {
  const [choice, setChoice] = useState(frequencies[0]);
  return (
    <SelectWrapper value={choice} onValueChange={setChoice}>
      <Trigger placeholder={placeholder}>{choice?.vKey}</Trigger>
      <List>
        {frequencies.map((each, index) => (
          <Item key={each.val} value={each} withSeparator={index < frequencies.length - 1}>
            {each.vKey}
          </Item>
        ))}
      </List>
    </SelectWrapper>
  );
}

function Switched({ isOn = false, disabled }: { isOn?: boolean; disabled?: boolean }) {
  const [value, setValue] = useState(isOn);
  return <Toggle label="Abonnieren" value={value} onChange={setValue} disabled={disabled} />;
}

function Box({ checked = false, ...props }: { checked?: boolean; label?: string; disabled?: boolean }) {
  const [isChecked, setIsChecked] = useState(checked);
  return <Checkbox {...props} spokenName={props.label ?? 'Ohne Text'} isChecked={isChecked} setIsChecked={() => setIsChecked(!isChecked)} />;
}

function Dropdown({ zIndex }: { zIndex: number }) {
  const [chosen, setChoice] = useState(0);
  return <DropdownInput data={frequencies} selectedvalue={frequencies[chosen]?.vKey ?? ''} onSelect={setChoice} zIndex={zIndex} />;
}

function Note() {
  const form = useKeptForm('kit/note', { initialValues: { note: '' }, onSubmit: wait });
  return (
    <>
      <FormInput name="note" placeholder="Notiz" value={form.values.note} onChange={(note) => void form.setFieldValue('note', note)} />
      <View className="flex-row gap-2">
        <ActionButton text="Speichern" onPress={form.submitForm} />
        <ActionButton text="Verwerfen" onPress={() => form.resetForm()} />
      </View>
    </>
  );
}

function Draft() {
  const [isOpen, setIsOpen] = useState(true);
  return (
    <State name="useKeptForm: what was typed is there when the form is opened again">
      {isOpen && <Note />}
      <ActionButton text={isOpen ? 'Schließen' : 'Öffnen'} onPress={() => setIsOpen(!isOpen)} />
    </State>
  );
}

const degrees = ['Ausbildung', 'Bachelor', 'Master', 'Magister', 'Diplom', 'Promotion', 'Habilitation', longWord].map((value) => ({ value, label: value }));

function Suggestions(props: { label?: string; error?: string }) {
  const [value, setValue] = useState('');
  return <AutocompleteInput {...props} placeholder="Abschluss" value={value} onChangeText={setValue} data={degrees} selectItem={setValue} />;
}

const recipients = [
  { label: 'Nur Organisator(en)', value: 'organizers-only' },
  { label: `Alle Mitglieder der ${longWord}`, value: 'all' },
  { label: 'Alle Angemeldeten', value: 'confirmed', disabled: true },
  { label: 'Niemand', value: 'nobody' },
];

function Choice({ actsAtOnce }: { actsAtOnce?: boolean }) {
  const [chosen, setChosen] = useState('organizers-only');
  return (
    <RadioGroup label="Wen benachrichtigen?" actsAtOnce={actsAtOnce}>
      {recipients.map(({ disabled, ...item }) => (
        <RadioButton key={item.value} item={item} checked={item.value === chosen} onChange={setChosen} disabled={disabled} />
      ))}
    </RadioGroup>
  );
}

export const Inputs = () => (
  <>
    <State name="FormInput: empty, filled, wrong, secret, waiting for its confirmation, off, several lines">
      <Field name="wohnort" placeholder="Wohnort" type="addressCity" />
      <Field name="name" placeholder="Vorname" value="Maximiliane-Charlotte" type="name" />
      <Field name="email" placeholder="E-Mail-Adresse" value="anna@" keyboardType="email-address" touched error="Die Angabe Ihrer E-Mail-Adresse ist nicht korrekt" />
      <Field name="password" placeholder="Passwort" value="geheim" secureTextEntry />
      <Field name="lastname" placeholder="Nachname" value="Müller" unverifiedFields={{ field: 'lastname', newValue: 'Lüdenscheidt', hidden: false }} />
      <Field name="number" placeholder={longWord} value={4711} disabled />
      <Field name="bio" placeholder="Über mich" value={`Ich wandere gern.\n${longWord}`} multiline />
    </State>
    <State name="Toggle: off, on, while it can't be changed">
      <Switched />
      <Switched isOn />
      <Switched isOn disabled />
    </State>
    <State name="Checkbox: empty, ticked, off, long, without text">
      <Box label="Anonym abstimmen" />
      <Box label="Geburtstag für Kontakte sichtbar" checked />
      <Box label="Nicht mehr wählbar" disabled />
      <Box label="Fest gewählt" checked disabled />
      <Box label={`Ich stimme der ${longWord} und den Nutzungsbedingungen zu`} />
      <Box />
    </State>
    <State name="RadioGroup: one row is off">
      <Choice />
    </State>
    <State name="RadioGroup that acts at once: arrow keys choose nothing">
      <Choice actsAtOnce />
    </State>
    <State name="AutocompleteInput: with a label, wrong, followed by others">
      <Suggestions label="Höchster Abschluss" />
      <Suggestions error="Dieses Feld wird benötigt." />
      <ActionButton text="Speichern" onPress={wait} />
    </State>
    <State name="SelectWrapper: with a caption, without, followed by others">
      <View className="gap-3">
        <Select placeholder="Wiederholung" />
        <Select />
        <Field name="title" placeholder="Titel" />
      </View>
    </State>
    <State name="DropdownInput">
      <View className="gap-3">
        <Dropdown zIndex={10} />
        <Dropdown zIndex={9} />
      </View>
    </State>
    <Phone />
    <Phone first="+1 604 555 0100" error="Dieses Feld wird benötigt." />
    <Draft />
    <State name="LanguageSwitch">
      <LanguageSwitch offlineMode />
    </State>
  </>
);
