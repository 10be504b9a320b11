/*
 * Shows the views of recovery, identification and password change in Storybook with fixed data,
 * without blocs or navigation. The callbacks do nothing, except that Proof remembers which second
 * identifier is chosen. Proof and AnotherPassword hold the props that their stories have in
 * common, so each of those stories names only what sets it apart. Texts are taken from
 * L10nTiroAuth directly and not through the hook.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { useState } from 'react';

import { vietnam } from 'tiro_config';
import type { TypedSecondId } from '../../domain/secondId/secondIdRules.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { ChangePasswordView } from '../changePassword/ChangePasswordView.tsx';
import { SecondIdentifierCrossroadsView } from '../identification/SecondIdentifierCrossroadsView.tsx';
import { VerificationView } from '../identification/VerificationView.tsx';
import { SecondIdentifiersRow } from '../secondId/SecondIdentifiersRow.tsx';
import { SecondIdInput } from '../secondId/SecondIdInput.tsx';
import { SecondIdOptions } from '../secondId/SecondIdOptions.tsx';
import { SecondIdView } from '../secondId/SecondIdView.tsx';
import { secondIdLabels } from '../secondId/secondIdLabels.ts';
import { MascotSurprise } from '../widgets/Mascot.tsx';
import { UsernameInput } from '../widgets/UsernameInput.tsx';
import { IdentifierView } from './IdentifierView.tsx';

/**
 * No component is named, because the stories show different views. satisfies checks the object
 * against Meta and keeps its own narrower type.
 */
const meta = { title: 'Screens/Ways back', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

/**
 * Since nothing is stored, the values given as props stay put: the user name field is handed
 * "mai.do01" again whatever is typed.
 */
const act = () => {};

/**
 * Passes the surprised mascot in place of the default. No help is given, so nothing stands under
 * the field.
 */
export const Whose: StoryObj = {
  render: () => (
    <IdentifierView
      testID="whose"
      texts={{
        title: L10nTiroAuth.unblockPhoneTitle,
        heading: L10nTiroAuth.unblockPhoneHeadingTitle,
        subtitle: L10nTiroAuth.unblockPhoneHeadingSubtitle,
      }}
      mascot={<MascotSurprise />}
      field={<UsernameInput value="mai.do01" enabled onChanged={act} />}
      buttonTestID="continue"
      isLoading={false}
      onContinue={act}
    />
  ),
};

interface ProofProps {
  /**
   * The order matters, as the first kind is the one selected at the start.
   */
  readonly kinds: readonly TypedSecondId[];
  readonly hasPictures: boolean;
}

/**
 * Shows the step before anything is typed: the input is marked as not valid and the confirm button
 * has no handler, while the way out has one.
 */
function Proof({ kinds, hasPictures }: ProofProps) {
  // kinds[0] counts only on the first render. If a mounted Proof were given other kinds, it would
  // keep the earlier choice.
  const [selectedId, select] = useState(kinds[0]);
  // Both components accept the same props, so the choice is made once and the markup below serves
  // either.
  const Options = hasPictures ? SecondIdOptions : SecondIdentifiersRow;
  return (
    <SecondIdView
      testID="proof"
      title={L10nTiroAuth.secondIdVerificationIdentityTitle}
      heading={L10nTiroAuth.secondIdSetHeadingTitle}
      subtitle={L10nTiroAuth.secondIdVerificationMultipleSubtitle}
      isLoading={false}
      confirm={{ text: L10nTiroAuth.confirm, testID: 'confirm', onPressed: undefined }}
      wayOut={{
        text: L10nTiroAuth.secondIdVerificationNotCustomerButton,
        testID: 'way-out',
        onPressed: act,
      }}
    >
      <Options
        heading={L10nTiroAuth.secondIdSetHeadingTitle}
        kinds={kinds}
        labels={secondIdLabels(L10nTiroAuth)}
        selected={selectedId}
        onSelected={select}
      />
      <SecondIdInput state={{ isLoading: false, selectedId, idValue: '', isValid: false }} onChanged={act} />
    </SecondIdView>
  );
}

/**
 * Four kinds by way of SecondIdOptions, with dateOfBirth selected at first because it leads the
 * list.
 */
export const ByPicture: StoryObj = {
  render: () => <Proof hasPictures kinds={['dateOfBirth', 'email', 'loanAccount', 'pan']} />,
};
/**
 * Three kinds by way of SecondIdentifiersRow, with idCard selected at first.
 */
export const ByDocument: StoryObj = {
  render: () => <Proof hasPictures={false} kinds={['idCard', 'dateOfBirth', 'email']} />,
};

/**
 * The view takes no callback, so the story stays as it is for as long as it is open.
 */
export const Waiting: StoryObj = {
  render: () => (
    <VerificationView
      testID="waiting"
      title={L10nTiroAuth.secondIdentifierAuthenticateVerificationTitle}
      subtitle={L10nTiroAuth.secondIdentifierAuthenticateVerificationSubtitle}
    />
  ),
};

/**
 * Opens with the second of three options selected. onSelected stores nothing, so the selected prop
 * remains "identify".
 */
export const NotRecognised: StoryObj = {
  render: () => (
    <SecondIdentifierCrossroadsView
      secondIdType="idCard"
      value="079195000005"
      options={['correctData', 'identify', 'helpdesk']}
      selected="identify"
      isLoading={false}
      onSelected={act}
      onContinue={act}
      onEscape={act}
    />
  ),
};

/**
 * The stories differ only in timeToBlock. The rules come from the Vietnamese configuration and are
 * not written out here, so a change there shows in both stories.
 */
function AnotherPassword({ timeToBlock }: { readonly timeToBlock?: number }) {
  return (
    <ChangePasswordView
      canGoBack
      rules={vietnam.environmentConfigSeed.tiroIdentity}
      currentPassword="Tiro@2026"
      password="Xuan2026"
      repeatedPassword=""
      onCurrentPasswordChanged={act}
      onPasswordChanged={act}
      onRepeatedPasswordChanged={act}
      isLoading={false}
      onConfirm={act}
      timeToBlock={timeToBlock}
      onUnblocked={act}
      onUnblock={act}
    />
  );
}

export const ChangePassword: StoryObj = { render: () => <AnotherPassword /> };
/**
 * The same number is passed on each render; nothing in the story counts it down.
 */
export const ChangePasswordLocked: StoryObj = { render: () => <AnotherPassword timeToBlock={299_000} /> };
