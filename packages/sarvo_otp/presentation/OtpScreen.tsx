/*
 * Connects an OtpBloc to the page, the navigator and the ways a code can arrive. Opening sends the
 * init event; the bloc's state changes then trigger the caller's first dialog, the handing over of
 * a token or the explanation of a failure. Typed input goes to the bloc directly, while codes from
 * a tapped message or the browser wait until that first dialog is done and the page is on top.
 * After a token is handed over or a failure dismissed, the bloc must be told that processing has
 * finished.
 */
import { useEffect, useEffectEvent, useState } from 'react';
import { AsyncSubject } from 'rxjs';
import { useBloc, useBlocListener } from 'sarvo_bloc';
import { openAbove, useBackGuard, useEntry, useNavigator, useSarvoCore, whenOnTop } from 'sarvo_core';
import { IPushMessages } from 'sarvo_shared';
import { FocusNode, TextEditingController, useSubscription } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import type { OtpBloc } from '../application/OtpBloc.ts';
import { OtpEvent } from '../application/OtpEvent.ts';
import { IOtpExternalPkgNavigator } from '../domain/IOtpExternalPkgNavigator.ts';
import type { OtpScreenContext } from '../domain/IOtpTokenHandler.ts';
import type { OtpFailure } from '../domain/OtpFailure.ts';
import type { OtpScreenArguments } from '../domain/OtpScreenArguments.ts';
import { type OtpTrackingEvent, otpEvents } from '../infrastructure/otpEvents.ts';
import { listenForSmsCode } from '../infrastructure/smsCode';
import { OtpGenerationFailedView } from './OtpGenerationFailedView.tsx';
import { OtpView } from './OtpView.tsx';
import { showOtpFailure } from './showOtpFailure.ts';

interface OtpScreenProps {
  /** The screen's own. It is told here what to begin with. */
  readonly bloc: OtpBloc;
  readonly screenArguments: OtpScreenArguments;
}

/** Has a one-time code sent and takes it from the customer. */
export function OtpScreen({ bloc, screenArguments }: OtpScreenProps) {
  const { entityToVerify, phoneNumber, eventCategory, initialDialog, onBackPressed } = screenArguments;
  const { di } = useSarvoCore();
  const context: OtpScreenContext = { navigator: useNavigator(), screen: useEntry() };
  const { navigator, screen } = context;
  const state = useBloc(bloc);
  const [controller] = useState(() => new TextEditingController());
  const [focusNode] = useState(() => new FocusNode());
  const tracking = useTracking(otpEvents);
  const track = (event: OtpTrackingEvent) => tracking.track(event, { screen: eventCategory });

  // Used for its setter alone. An updater that throws does so while React renders, which lets an
  // error boundary catch a failure that began in asynchronous code.
  const [, fail] = useState<never>();
  /** What a code agrees to. */
  const [notice] = useState(() => new AsyncSubject<void>());
  /** Codes that come by themselves wait until the customer has read that, and while the app is locked above this page. */
  const whenSeen = (take: () => void) =>
    notice.subscribe(async () => {
      // Checked after the notice, since something else may have come to stand above the page by
      // then.
      if (await whenOnTop(navigator, screen.entry)) take();
    });
  const showInitialDialog = async () => {
    try {
      await initialDialog?.(context);
      // Whoever turned back agrees to nothing.
      if (!navigator.stack.entries.includes(screen.entry)) return;
      // An AsyncSubject passes its value on when it completes, so both calls are needed. Codes
      // that came earlier are released now and later ones pass without waiting for the notice.
      notice.next();
      notice.complete();
      focusNode.requestFocus();
    } catch (error) {
      // The boundary above leaves no field for a code.
      fail(() => {
        throw error;
      });
    }
  };

  const handOver = async (token: string) => {
    try {
      await screenArguments.otpTokenHandler.onTokenRecieved(token, context);
    } finally {
      // Sent even if the caller's handler rejects, so the bloc does not stay in its loading state.
      bloc.add(OtpEvent.otpTokenProcessingFinished());
    }
  };

  const explain = async (failure: OtpFailure, failed: OtpEvent) => {
    // True means the failed step is to run again, so its own event is sent once more: sendMessage
    // for a code that was not sent, submitCode for one that was not checked.
    const isRepeated = await openAbove(navigator, screen, () => showOtpFailure(navigator, failure, track));
    bloc.add(isRepeated ? failed : OtpEvent.otpTokenProcessingFinished());
    focusNode.requestFocus();
  };

  useBlocListener(bloc, (previous, next) => {
    // Compared by identity, so a state change that leaves the outcome as it was does not hand over
    // a token or explain a failure twice.
    const result = next.failureOrSuccess === previous.failureOrSuccess ? undefined : next.failureOrSuccess;
    const isNow = (step: 'generateState' | 'validateState', progress: string) =>
      next[step] === progress && previous[step] !== progress;

    if (isNow('generateState', 'showInitialDialog')) void showInitialDialog();
    // After a successful check the state stays at isLoading while the caller handles the token.
    // That tells this success from one of sending a code.
    if (result?.isOk() && previous.validateState === 'isLoading' && next.validateState === 'isLoading') {
      if (result.value.validationToken) void handOver(result.value.validationToken);
    }
    if (result?.isErr()) {
      if (isNow('generateState', 'isCompleted')) void explain(result.error, OtpEvent.sendMessage());
      else if (isNow('validateState', 'isCompleted')) void explain(result.error, OtpEvent.submitCode());
    }
    // Clearing comes first, so where the code changes in the same step, the field ends up with
    // next.code.
    if (next.shouldClearCode) controller.text = '';
    if (next.code !== previous.code) controller.text = next.code;
  });

  // Runs again for a new screenArguments object, so the caller has to keep the same one while the
  // page is open.
  useEffect(() => bloc.add(OtpEvent.init(screenArguments)), [bloc, screenArguments]);

  // Returning true lets the page close, which happens just where the caller gave no onBackPressed.
  useBackGuard(() => {
    track('otpOnGoBackClick');
    onBackPressed?.();
    return onBackPressed === undefined;
  });

  useSubscription(di.getIfRegistered(IPushMessages)?.tapped, ({ text }) =>
    whenSeen(() => bloc.add(OtpEvent.pasteCodeFromMessage(text))),
  );

  // An effect event sees the latest render's values without being a dependency, so a mere rerender
  // does not restart the listening below.
  const takeSmsCode = useEffectEvent((code: string) =>
    whenSeen(() => {
      controller.text = code;
      bloc.add(OtpEvent.inputCode(code));
    }),
  );
  // Also before this screen was opened.
  const isSent = state.otpSentCount > 0 || state.failureOrSuccess !== undefined;
  // The returned function ends the previous wait when the count changes. A stored outcome also
  // starts listening at a count of zero, as with a session from before.
  useEffect(() => {
    // Each new code is waited for anew.
    if (isSent) return listenForSmsCode(takeSmsCode);
  }, [isSent, state.otpSentCount]);

  if (state.hasOtpGenerationFailed) {
    const contacts = di.getIfRegistered(IOtpExternalPkgNavigator);
    return (
      <OtpGenerationFailedView
        onGoHome={() => void navigator.toMainScreen()}
        onContactUs={contacts && (() => contacts.toContactUsScreen(navigator))}
      />
    );
  }
  return (
    <OtpView
      state={state}
      recipient={phoneNumber ?? entityToVerify}
      controller={controller}
      focusNode={focusNode}
      customTertiaryButton={screenArguments.customTertiaryButton}
      onCodeChanged={(code) => bloc.add(OtpEvent.inputCode(code))}
      onSubmit={() => {
        track('otpOnLastInputEnter');
        bloc.add(OtpEvent.submitCode());
      }}
      onResend={() => {
        track('otpOnNoErrorResentClick');
        bloc.add(OtpEvent.resendMessage());
      }}
      onWaited={() => bloc.add(OtpEvent.onResendTimerFinished())}
    />
  );
}
