/*
 * Two linked password inputs with live hints between them, plus the check that decides what stands
 * in the way of sending. The parent owns both strings; every change goes up through the callbacks
 * and returns as props, from which the verdicts are worked out again. The check is exported so
 * that a confirm button can rest on the same verdicts as the error texts.
 */
import { useEffect, useState } from 'react';
import { useL10n } from 'sarvo_l10n';
import { FormState, SarvoForm, SecureInputText } from 'sarvo_ui';
import type { TiroIdentityConfiguration } from 'tiro_config';
import { isPasswordAccepted } from '../../domain/setPassword/passwordRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { PasswordHints } from './PasswordHints.tsx';

/** What the customer did with the keyboard's action key. */
export type TypedPassword = 'unqualified' | 'retyped' | 'mismatch';

interface FieldName {
  readonly label: string;
  readonly testID: string;
}

interface NewPasswordFieldsProps {
  readonly names: readonly [password: FieldName, repeatedPassword: FieldName];
  readonly rules: TiroIdentityConfiguration;
  readonly password: string;
  readonly repeatedPassword: string;
  readonly onPasswordChanged: (password: string) => void;
  readonly onRepeatedPasswordChanged: (password: string) => void;
  /**
   * The first field reports only a refused password. The second reports either a mismatch or a
   * retyped password, and the latter also when a field is still empty, since a mismatch needs both
   * filled.
   */
  readonly onTyped?: (what: TypedPassword) => void;
}

/** What keeps a new password from being sent. */
export function checkNewPassword(
  password: string,
  repeatedPassword: string,
  rules: TiroIdentityConfiguration,
) {
  // An empty field is not refused, so an untouched form shows no error; it merely stays
  // incomplete.
  const isRefused = password !== '' && !isPasswordAccepted(password, rules);
  const isMismatch = password !== '' && repeatedPassword !== '' && repeatedPassword !== password;
  const isComplete = password !== '' && repeatedPassword !== '' && !isRefused && !isMismatch;
  return { isRefused, isMismatch, isComplete };
}

/** A new password, typed twice. */
export function NewPasswordFields({
  names: [name, repeatedName],
  rules,
  password,
  repeatedPassword,
  ...props
}: NewPasswordFieldsProps) {
  const l10n = useL10n(L10nTiroAuth);
  const [form] = useState(() => new FormState());
  const { isRefused, isMismatch } = checkNewPassword(password, repeatedPassword, rules);
  // Runs after the render in which a verdict flips, so editing one field also updates the error
  // under the other. The void keeps React from taking the result for a cleanup function.
  useEffect(() => void form.validate(), [form, isRefused, isMismatch]);
  return (
    <SarvoForm form={form}>
      <SecureInputText
        {...name}
        initialValue={password}
        autofillHint="newPassword"
        textInputAction="next"
        scrollPadding={hintsHeight}
        validator={() => (isRefused ? l10n.pinPassDoesntMeetCriteria : undefined)}
        onChanged={props.onPasswordChanged}
        onFieldSubmitted={() => isRefused && props.onTyped?.('unqualified')}
      />
      <PasswordHints password={password} rules={rules} />
      <SecureInputText
        {...repeatedName}
        initialValue={repeatedPassword}
        autofillHint="newPassword"
        textInputAction="done"
        validator={() => (isMismatch ? l10n.pinPassDontMatch : undefined)}
        onChanged={props.onRepeatedPasswordChanged}
        onFieldSubmitted={() => props.onTyped?.(isMismatch ? 'mismatch' : 'retyped')}
      />
    </SarvoForm>
  );
}

/** Keeps the hints in sight above the keyboard. */
const hintsHeight = 120;
