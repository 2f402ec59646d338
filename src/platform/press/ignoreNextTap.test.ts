import { ignoreNextTap, isIgnored } from './ignoreNextTap';

it('ignores taps for a moment, also when the device\'s clock is set back by an hour meanwhile', () => {
  ignoreNextTap();
  expect(isIgnored()).toBe(true);
  jest.setSystemTime(Date.now() - 3_600_000);
  jest.advanceTimersByTime(300);
  expect(isIgnored()).toBe(false);
});
