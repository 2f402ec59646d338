import { render, screen } from '@testing-library/react-native';
import { Fact } from './Fact';

test.each([['Ort', 'Ort:'], ['Preis:', 'Preis:'], ['料金：', '料金:']])('the label "%s" is followed by one colon', (label, shown) => {
  render(<Fact label={label}>12,50 EUR</Fact>);
  expect(screen.getByText(shown)).toBeOnTheScreen();
});
