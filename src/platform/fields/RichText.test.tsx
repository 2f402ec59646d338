import { render, screen } from '@testing-library/react-native';
import { RichText } from './RichText';

test('an iPhone takes a short text for HTML, not for the letters of its tags', () => {
  render(<RichText html="<p>Hallo</p>" label="Text" onChange={() => {}} onBlur={() => {}} Tools={() => null} />);
  const { defaultValue } = screen.getByLabelText('Text').props as { defaultValue: string };
  expect(defaultValue).toContain('<p>Hallo</p>');
  expect(defaultValue.length).toBeGreaterThanOrEqual(13); // else the package reads no tags there
});
