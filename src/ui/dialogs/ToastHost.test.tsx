import { act, render } from '@testing-library/react-native';
import { showToast } from './showToast';
import { ToastHost } from './ToastHost';

const text = 'Änderungen gespeichert!';

test('a notice stands above the open dialog, stays when that closes, and goes by itself', () => {
  const app = render(<ToastHost />);
  const dialog = render(<ToastHost />);
  const shown = () => [app, dialog].map(({ queryByText }) => queryByText(text) !== null);

  act(() => showToast({ type: 'success', text }));
  expect(shown()).toEqual([false, true]);
  dialog.unmount();
  expect(app.queryByText(text)).not.toBeNull();
  act(() => jest.advanceTimersByTime(5000));
  expect(app.queryByText(text)).toBeNull();
});
