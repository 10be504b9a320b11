/*
 * Lays out the form for a new password: mascot, heading, fields and a confirm button in a sticky
 * footer. It keeps no state; the strings and callbacks it is given pass straight through to the
 * fields. The button has a handler only when the shared check finds both entries filled, accepted
 * and equal, so an incomplete form can't be confirmed.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, MainHeading, spacing } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { TiroIdentityConfiguration } from 'tiro_config';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { KnownUsername } from '../widgets/KnownUsername';
import { MascotSmile } from '../widgets/Mascot.tsx';
import { checkNewPassword, NewPasswordFields, type TypedPassword } from './NewPasswordFields.tsx';

export interface SetPasswordTexts {
  readonly title: string;
  /**
   * Stands in the content under the mascot, whereas the title goes into the app bar.
   */
  readonly heading: string;
  readonly subtitle: string;
}

interface SetPasswordViewProps {
  readonly texts: SetPasswordTexts;
  readonly rules: TiroIdentityConfiguration;
  /** Whose password it is, for password managers. */
  readonly username: string | undefined;
  readonly password: string;
  readonly repeatedPassword: string;
  readonly onPasswordChanged: (password: string) => void;
  readonly onRepeatedPasswordChanged: (password: string) => void;
  readonly onTyped: (what: TypedPassword) => void;
  /**
   * Shows progress on the button, and only while the entries are complete. It matters for journeys
   * without a waiting view, since the screen otherwise replaces this view during the request.
   */
  readonly isLoading: boolean;
  /**
   * Takes no password: the caller sends the one it holds itself.
   */
  readonly onConfirm: () => void;
}

/** Takes a new password, typed twice. */
export function SetPasswordView({ texts, username, isLoading, onConfirm, ...fields }: SetPasswordViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  // Uses the same function as the fields, so the button and the error texts can't disagree. With
  // an accepted first password and an empty second one there is no error, yet the form is
  // incomplete and the button stays disabled.
  const { isComplete } = checkNewPassword(fields.password, fields.repeatedPassword, fields.rules);
  return (
    <SarvoScaffold
      testID="__setPasswordScaffoldVn__"
      appBar={<SarvoAppBar title={texts.title} />}
      body={
        <View role="form" style={styles.form}>
          <StickyFooterShadow
            content={
              <>
                <View style={styles.mascot}>
                  <MascotSmile />
                </View>
                <MainHeading title={texts.heading} subtitle={texts.subtitle} centerAlign />
                <KnownUsername username={username} />
                <NewPasswordFields
                  {...fields}
                  names={[
                    { label: l10n.pinPassLabel, testID: '__setPasswordInput__' },
                    { label: l10n.reenterPinPassLabel, testID: '__setPasswordInputRepeat__' },
                  ]}
                />
              </>
            }
            footer={
              <FooterButton
                testID="__setPasswordConfirmButton__"
                text={l10n.confirm}
                onPressed={isComplete ? onConfirm : undefined}
                isLoading={isComplete && isLoading}
              />
            }
          />
        </View>
      }
    />
  );
}

const styles = StyleSheet.create({ form: { flex: 1 }, mascot: { paddingTop: spacing.l } });
