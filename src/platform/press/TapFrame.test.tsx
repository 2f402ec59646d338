import { render, screen } from '@testing-library/react-native';
import { Text, type View } from 'react-native';
import { openThings, TapFrame } from './TapFrame';

/** 100 wide and 50 high. */
const area = { current: { measure: (answer) => answer(0, 0, 100, 50, 10, 200) } as Partial<View> as View };

afterEach(() => openThings.clear());

it.each([
  ['inside the open thing', 60, 225, false],
  ['above it', 60, 190, true],
  ['below it', 60, 251, true],
  ['left of it', 9, 225, true],
  ['right of it', 111, 225, true],
])('%s, a tap is taken: %s, %s: %s', (_where, pageX, pageY, taken) => {
  render(<TapFrame><Text>App</Text></TapFrame>);
  const takes = () => screen.root.props.onStartShouldSetResponderCapture({ nativeEvent: { pageX, pageY } });
  expect(takes()).toBe(false);
  openThings.add({ area, close: () => undefined });
  expect(takes()).toBe(taken);
});
