import { config } from '@/platform/config';
import { NativeStack } from '@/platform/frame/NativeStack';
import { lazyScreen } from '@/ui/frame/lazyScreen';
import { ScreenFrame } from '@/ui/frame/ScreenFrame';
import { ResetPassword } from './ResetPassword';
import { SignIn } from './SignIn';
import { SignUp } from './SignUp';

const SignUpScreen = lazyScreen(async () => (await import('./SignUpScreen')).SignUpScreen);
const ChangePasswordScreen = lazyScreen(async () => (await import('./ChangePasswordScreen')).ChangePasswordScreen);

/** The signed-out screens. */
export const SignInNavigator = () => (
  <NativeStack.Navigator
    initialRouteName={config.FIRST_LOGIN ? 'SignIn' : 'SignUp'}
    screenOptions={{ headerShown: false, fullScreenGestureEnabled: false, animation: 'slide_from_bottom', animationTypeForReplace: 'pop' }}
    screenLayout={({ children }) => <ScreenFrame>{children}</ScreenFrame>}
  >
    <NativeStack.Screen name="SignIn" component={SignIn} />
    <NativeStack.Screen name="SignUp" component={SignUp} />
    <NativeStack.Screen name="SignUpPage" component={SignUpScreen} />
    <NativeStack.Screen name="ResetPassword" component={ResetPassword} />
    <NativeStack.Screen name="ChangePasswordScreen" component={ChangePasswordScreen} />
  </NativeStack.Navigator>
);
