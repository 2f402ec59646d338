import { NavigationContainer } from '@react-navigation/native';
import { act, fireEvent, render, screen } from '@testing-library/react-native';
import { useState } from 'react';
import { TextInput } from 'react-native';
import { navigationRef, navigationService } from '@/navigation/navigationService';
import { NativeStack } from '@/platform/frame/NativeStack';
import { ScreenFrame } from './ScreenFrame';

function SignIn() {
  const [text, setText] = useState('');
  return <TextInput aria-label="Name" value={text} onChangeText={setText} />;
}

test('what stands in a form stays when the screen learns where to lead next, and goes with another record', () => {
  render(
    <NavigationContainer ref={navigationRef}>
      <NativeStack.Navigator screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}>
        <NativeStack.Screen name="SignIn" component={SignIn} />
      </NativeStack.Navigator>
    </NavigationContainer>,
  );
  const field = () => screen.getByLabelText('Name');
  fireEvent.changeText(field(), 'anna');
  act(() => navigationService.navigate('SignIn', { redirectTo: 'https://example.org/a.pdf' }));
  expect(field().props.value).toBe('anna');
  act(() => navigationService.navigate('SignIn', { email: 'bert@example.org' }));
  expect(field().props.value).toBe('');
});
