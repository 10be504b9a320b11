/*
 * Shows the code screen in Storybook in several states, without a bloc or back-end. `Screen` lays
 * the few fields a story sets over the initial `OtpState` and draws `OtpView` with handlers that
 * do nothing, so what a bloc would work out has to be set by the story itself.
 */
import type { Meta, StoryObj } from '@storybook/react-native-web-vite';
import { ok } from 'neverthrow';
import { copyWith } from 'sarvo_bloc';
import { instantAt } from 'sarvo_shared_core';
import { FocusNode, TertiaryButton, TextEditingController } from 'sarvo_ui';
import { OtpState } from '../application/OtpState.ts';
import { OtpResponse } from '../domain/OtpResponse.ts';
import { OtpGenerationFailedView } from './OtpGenerationFailedView.tsx';
import { OtpView } from './OtpView.tsx';

const meta = { title: 'Screens/One-time code', parameters: { layout: 'fullscreen' } } satisfies Meta;
export default meta;

const act = () => {};

/**
 * `state` is spread last, so a story may also turn `autofocus` back on. A recipient type of
 * "email" changes the recipient shown as well.
 */
function Screen({ state, code = '' }: { readonly state: Partial<OtpState>; readonly code?: string }) {
  return (
    <OtpView
      state={copyWith(OtpState.initialize(), { autofocus: false, ...state })}
      recipient={state.recipientType === 'email' ? 'anh.tuyet@example.com' : '0912345678'}
      controller={new TextEditingController(code)}
      focusNode={new FocusNode()}
      customTertiaryButton={<TertiaryButton text="Không thể truy cập vào số điện thoại" onPressed={act} />}
      onCodeChanged={act}
      onSubmit={act}
      onResend={act}
      onWaited={act}
    />
  );
}

export const ByPhone: StoryObj = { render: () => <Screen state={{}} code="481" /> };

export const Waiting: StoryObj = {
  render: () => {
    // Worked out at each render, so that the 59 seconds start when the story is drawn and not when
    // the module is loaded.
    const lockedUntil = instantAt(Date.now() + 59_000);
    const failureOrSuccess = ok(new OtpResponse({ lockedUntil }));
    return <Screen state={{ failureOrSuccess, shouldShowResendTimer: true, recipientType: 'email' }} />;
  },
};

/**
 * Five digits of at most eight. Nothing here checks the length, so `isEnteredCodeLengthValid` is
 * set by hand.
 */
export const OfManyLengths: StoryObj = {
  render: () => (
    <Screen
      state={{ requiresFixedLengthCode: false, codeMaxLength: 8, isEnteredCodeLengthValid: true }}
      code="48151"
    />
  ),
};

export const NotSent: StoryObj = {
  render: () => <OtpGenerationFailedView onGoHome={act} onContactUs={act} />,
};
