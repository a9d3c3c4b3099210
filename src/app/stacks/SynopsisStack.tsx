import { createStackNavigator } from '@react-navigation/stack';
import { StartScreen } from '@/features/accounts';
import type { OnboardingParams } from '@/session';
import { lazyScreen } from './lazyScreen';
import { ScreenBoundary } from './ScreenBoundary';
import { shielded } from './shielded';
import { optionsOf } from './transitions';

const Stack = createStackNavigator<OnboardingParams>();

const SignUp = lazyScreen(() =>
  import('@/features/accounts/signUp/SignUpScreen').then((m) => m.SignUpScreen),
);
const SignIn = lazyScreen(() =>
  import('@/features/accounts/signIn/SignInScreen').then((m) => m.SignInScreen),
);
const LegalAgreement = lazyScreen(() =>
  import('@/features/accounts/consent/LegalAgreementScreen').then((m) => m.LegalAgreementScreen),
);
const EmailVerification = lazyScreen(() =>
  import('@/features/accounts/email/EmailVerificationScreen').then((m) => m.EmailVerificationScreen),
);
const ResetPassword = lazyScreen(() =>
  import('@/features/accounts/password/ResetPasswordScreen').then((m) => m.ResetPasswordScreen),
);
const PhoneVerification = lazyScreen(() =>
  import('@/features/accounts/phone/PhoneVerificationScreen').then((m) => m.PhoneVerificationScreen),
);

/** The navigator of the signed-out app. */
export function SynopsisStack() {
  return (
    <Stack.Navigator
      initialRouteName="Start"
      layout={shielded}
      screenOptions={{ headerShown: false, ...optionsOf('slide') }}
      screenLayout={({ children }) => <ScreenBoundary>{children}</ScreenBoundary>}
    >
      <Stack.Screen name="Start" component={StartScreen} options={optionsOf('fade')} />
      <Stack.Screen name="SignUp" component={SignUp} />
      <Stack.Screen name="SignIn" component={SignIn} />
      <Stack.Screen name="PhoneNumVerification" component={PhoneVerification} />
      <Stack.Screen name="EmailVerification" component={EmailVerification} />
      <Stack.Screen name="ResetPasswordScreen" component={ResetPassword} />
      <Stack.Screen name="LegalAgreement" component={LegalAgreement} />
    </Stack.Navigator>
  );
}
