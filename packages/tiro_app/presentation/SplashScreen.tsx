import { useEffect } from 'react';
import { AuthBlocToken, AuthEvent, type RedirectTo } from 'sarvo_auth';
import { useBlocListener } from 'sarvo_bloc';
import { type SarvoNavigator, useDependency, useNavigator } from 'sarvo_core';
import { SplashView } from './SplashView.tsx';

/** Stays until the app knows where the customer goes, then makes room for that screen. */
function SplashScreen() {
  const authBloc = useDependency(AuthBlocToken);
  const navigator = useNavigator();
  useBlocListener(authBloc, (_, { status, redirect }) => {
    if (status === 'isCompleted' && redirect) redirects[redirect](navigator);
  });
  useEffect(() => authBloc.add(AuthEvent.init()), [authBloc]);
  return <SplashView />;
}

export const splashScreen = () => <SplashScreen />;

const openSignIn = (navigator: SarvoNavigator) =>
  navigator.pushNamedAndRemoveUntilFromPackage({
    package: 'TiroAuth',
    screen: 'AuthLandingScreen',
    untilPackage: 'TiroAuth',
    untilScreen: 'AuthLandingScreen',
  });

const redirects: Record<RedirectTo, (navigator: SarvoNavigator) => void> = {
  mainScreen: (navigator) => {
    void navigator.pushReplacementFromPackage({ package: 'TiroHome', screen: 'MainScreen' });
    void navigator.pushFromPackage({ package: 'TiroAuth', screen: 'AuthLandingScreen' });
  },
  onboardingScreen: (navigator) => void navigator.pushReplacement('tiro_onboarding/onboarding_carousel'),
  signInScreen: (navigator) => void openSignIn(navigator),
  forceUpgrade: () => {},
  lockScreen: (navigator) =>
    void navigator.pushReplacementFromPackage({ package: 'TiroAuth', screen: 'LockScreen' }),
  unsupportedServices: () => {},
  initializationFailed: () => {},
};
