import { fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { queryClient } from '@/api/queryClient';
import { LanguageContextProvider } from '@/texts/LanguageContext';
import { PhoneNumberField } from './PhoneNumberField';

const handedOn = jest.fn();

function Form({ stored }: { stored: string }) {
  const [value, setValue] = useState(stored);
  const change = (number: string) => {
    handedOn(number);
    setValue(number);
  };
  return <PhoneNumberField placeholder="Mobilnummer" value={value} onChange={change} />;
}

afterAll(() => queryClient.clear());

const field = () => screen.getByLabelText('Mobilnummer');
const draw = (stored: string, ownLanguage?: string) => {
  handedOn.mockClear();
  render(<LanguageContextProvider settings={{}} ownLanguage={ownLanguage}><Form stored={stored} /></LanguageContextProvider>);
};

it.each([
  ['+4930 23125 000', '30 23125000'],
  ['0170 1234567', ''],
  ['auf Anfrage', ''],
])('never rewrites %s, which nobody edited', (stored, shown) => {
  draw(stored);
  expect(field()).toHaveProp('value', shown);
  fireEvent(field(), 'focus');
  fireEvent(field(), 'blur');
  expect(handedOn).not.toHaveBeenCalled();
});

it('hands on each edit with the calling code, and that the number is gone', () => {
  draw('+4930 23125 000');
  fireEvent.changeText(field(), '0170 1234567');
  expect(handedOn).toHaveBeenLastCalledWith('+491701234567');
  expect(field()).toHaveProp('value', '0170 1234567');
  fireEvent(field(), 'blur');
  expect(field()).toHaveProp('value', '170 1234567');
  fireEvent.changeText(field(), '０１７０');
  expect(field()).toHaveProp('value', '０１７０');
  fireEvent.changeText(field(), '０１７０－７６５４３２１');
  expect(handedOn).toHaveBeenLastCalledWith('+491707654321');
  fireEvent.changeText(field(), '');
  expect(handedOn).toHaveBeenLastCalledWith('');
});

it('keeps the typed number when another country is chosen', async () => {
  draw('+491701234567');
  fireEvent.press(await screen.findByLabelText('Land: Deutschland +49'));
  fireEvent.changeText(screen.getByLabelText('Suche nach Land...'), 'österreich');
  fireEvent.press(await screen.findByLabelText('Österreich +43'));
  expect(handedOn).toHaveBeenLastCalledWith('+431701234567');
});

it("names, sorts and finds countries in the member's language", async () => {
  draw('+491701234567', 'ENG');
  fireEvent.press(await screen.findByLabelText('Country: Germany +49'));
  fireEvent.changeText(screen.getByLabelText('Search for country...'), 'united');
  const found = (await screen.findAllByRole('checkbox')).map(({ props }) => props['aria-label'] ?? props.accessibilityLabel);
  expect(found).toEqual(['United Arab Emirates +971', 'United Kingdom +44', 'United States +1']);
});
