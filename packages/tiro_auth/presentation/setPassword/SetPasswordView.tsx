import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { FormState, MainHeading, PrimaryButton, SarvoForm, spacing, VerticalButtonsLayout } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { TiroIdentityConfiguration } from 'tiro_config';
import { TiroSecureInputText } from 'tiro_ui';
import { isPasswordAccepted } from '../../domain/setPassword/passwordRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { KnownUsername } from '../widgets/KnownUsername';
import { MascotSmile } from '../widgets/Mascot.tsx';
import { PasswordHints } from './PasswordHints.tsx';

export interface SetPasswordTexts {
  readonly title: string;
  readonly heading: string;
  readonly subtitle: string;
}

/** What the customer did with the keyboard's action key. */
export type TypedPassword = 'unqualified' | 'retyped' | 'mismatch';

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
  readonly isLoading: boolean;
  readonly onConfirm: () => void;
}

/** Takes a new password, typed twice. */
export function SetPasswordView({
  texts,
  rules,
  password,
  repeatedPassword,
  ...props
}: SetPasswordViewProps) {
  const l10n = useL10n(L10nTiroAuth);
  const [form] = useState(() => new FormState());
  const isRefused = password !== '' && !isPasswordAccepted(password, rules);
  const isMismatch = password !== '' && repeatedPassword !== '' && repeatedPassword !== password;
  const isComplete = password !== '' && repeatedPassword !== '' && !isRefused && !isMismatch;
  useEffect(() => void form.validate(), [form, isRefused, isMismatch]);
  return (
    <SarvoScaffold
      testID="__setPasswordScaffoldVn__"
      appBar={<SarvoAppBar title={texts.title} />}
      body={
        <View role="form" style={styles.form}>
          <StickyFooterShadow
            content={
              <SarvoForm form={form}>
                <View style={styles.mascot}>
                  <MascotSmile />
                </View>
                <MainHeading title={texts.heading} subtitle={texts.subtitle} centerAlign />
                <KnownUsername username={props.username} />
                <TiroSecureInputText
                  testID="__setPasswordInput__"
                  label={l10n.pinPassLabel}
                  initialValue={password}
                  autofillHint="newPassword"
                  textInputAction="next"
                  scrollPadding={hintsHeight}
                  validator={() => (isRefused ? l10n.pinPassDoesntMeetCriteria : undefined)}
                  onChanged={props.onPasswordChanged}
                  onFieldSubmitted={() => isRefused && props.onTyped('unqualified')}
                />
                <PasswordHints password={password} rules={rules} />
                <TiroSecureInputText
                  testID="__setPasswordInputRepeat__"
                  label={l10n.reenterPinPassLabel}
                  initialValue={repeatedPassword}
                  autofillHint="newPassword"
                  textInputAction="done"
                  validator={() => (isMismatch ? l10n.pinPassDontMatch : undefined)}
                  onChanged={props.onRepeatedPasswordChanged}
                  onFieldSubmitted={() => props.onTyped(isMismatch ? 'mismatch' : 'retyped')}
                />
              </SarvoForm>
            }
            footer={
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    testID="__setPasswordConfirmButton__"
                    text={l10n.confirm}
                    onPressed={isComplete ? props.onConfirm : undefined}
                    isLoading={isComplete && props.isLoading}
                  />
                }
              />
            }
          />
        </View>
      }
    />
  );
}

/** Keeps the hints in sight above the keyboard. */
const hintsHeight = 120;

const styles = StyleSheet.create({ form: { flex: 1 }, mascot: { paddingTop: spacing.l } });
