import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { AutocompleteInput } from './AutocompleteInput';

const data = ['Ausbildung', ' Master ', 'Magister'].map((value) => ({ value, label: value.trim() }));

function Degree() {
  const [value, setValue] = useState('');
  return <AutocompleteInput placeholder="Abschluss" value={value} onChangeText={setValue} data={data} selectItem={setValue} />;
}

const field = () => screen.getByLabelText('Abschluss');
const press = (key: string, keyCode?: number) => fireEvent(field(), 'keyPress', { nativeEvent: { key, keyCode }, preventDefault: () => undefined });
const offered = () => data.map(({ label }) => label).filter((label) => screen.queryByText(label));

test('what suits the text is offered, until one is chosen or the field is left', () => {
  render(<Degree />);
  expect(offered()).toEqual([]);
  fireEvent(field(), 'focus');
  expect(offered()).toEqual(['Ausbildung', 'Master', 'Magister']);
  fireEvent.changeText(field(), 'mA');
  expect(offered()).toEqual(['Master', 'Magister']);

  fireEvent.press(screen.getByText('Master'));
  expect(field().props.value).toBe(' Master ');
  expect(offered()).toEqual([]);
  fireEvent.changeText(field(), 'mag');
  expect(offered()).toEqual(['Magister']);
  fireEvent(field(), 'blur');
  expect(offered()).toEqual([]);
});

test('arrow keys and Enter choose, and lead back to what was typed', () => {
  render(<Degree />);
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'm');
  ['ArrowUp', 'ArrowDown', 'Enter'].forEach((key) => press(key));
  expect(field().props.value).toBe('m');
  ['ArrowDown', 'ArrowDown', 'Enter'].forEach((key) => press(key));
  expect(field().props.value).toBe('Magister');
});

test('keys that choose Chinese characters choose no suggestion', () => {
  render(<Degree />);
  fireEvent(field(), 'focus');
  fireEvent.changeText(field(), 'ma');
  ['ArrowDown', 'Enter'].forEach((key) => press(key, 229));
  expect(field().props.value).toBe('ma');
});
