/*
 * Signs a customer in with a password for a login session that was opened earlier. It gives
 * PasswordScreen a bloc, the content above the field and the step that follows success. Everything
 * else is left to that screen: without onFailure it explains failures in a dialog, and without
 * onForgotten it offers its own way to a new password where the feature flag allows it.
 */
import { StyleSheet, View } from 'react-native';
import { IIdentityRepository } from 'sarvo_auth';
import { useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { MainHeading, spacing } from 'sarvo_ui';
import { PasswordBloc } from '../../application/signIn/PasswordBloc.ts';
import type { PinScreenArguments } from '../../domain/screens.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { onAuthComplete } from '../../navigation/journeyEnds.ts';
import { MascotWave } from '../widgets/Mascot.tsx';
import { TarvelLogoSmall } from '../widgets/TarvelLogoSmall.tsx';
import { PasswordScreen } from './PasswordScreen.tsx';

/** Signs a customer in whose phone number is known already. */
export function LoginPinScreen({ loginSessionId, username }: PinScreenArguments) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroAuth);
  // The session id is bound here, so the bloc needs no more than a function that takes a password.
  const bloc = useOwnBloc(
    () =>
      new PasswordBloc((password) =>
        core.di.get(IIdentityRepository).loginWithSessionId(password, loginSessionId),
      ),
  );
  return (
    <PasswordScreen
      bloc={bloc}
      username={username}
      upperContent={
        <>
          <TarvelLogoSmall />
          <View style={styles.mascot}>
            <MascotWave />
          </View>
          <MainHeading
            title={l10n.loginPasswordHeadingTitle}
            subtitle={l10n.loginPasswordHeadingSubtitle}
            centerAlign
          />
        </>
      }
      onSuccess={() => void onAuthComplete(core)}
    />
  );
}

const styles = StyleSheet.create({ mascot: { paddingTop: spacing.l } });
