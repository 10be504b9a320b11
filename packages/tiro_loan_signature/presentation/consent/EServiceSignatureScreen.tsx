/*
 * Takes a signature drawn by hand and has it confirmed by a code. `HandSignatureCubit` keeps the
 * strokes and runs the signing: the strokes become a picture, the picture goes into
 * `confirmByCode`, and the outcome comes back to `sign`. A signed outcome leads to the thanks and
 * then closes the screen with true, which the details screen waits for. After any other outcome
 * the customer stays here.
 */
import { useRef } from 'react';
import type { ViewInstance } from 'react-native';
import { useBloc } from 'sarvo_bloc';
import { openAbove, useEntry, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { HorizontalButtonsLayout, PrimaryButton, SecondaryButton } from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { HandSignatureCubit } from '../../application/consent/HandSignatureCubit.ts';
import { SignatureScreens, type SigningArguments } from '../../domain/SignatureScreens.ts';
import { eServiceRepository } from '../../infrastructure/consent/eServiceRepository.ts';
import { takePicture } from '../../infrastructure/consent/takePicture';
import { signatureEvents } from '../../infrastructure/signatureEvents.ts';
import { ownPhoneNumber } from '../../infrastructure/signingServices.ts';
import { L10nTiroLoanSignature } from '../../l10n/L10nTiroLoanSignature.ts';
import { SignPad } from './SignPad.tsx';
import { tellFailure } from './tellFailure.ts';

/** The customer signs by hand, and confirms it by a code. */
export function EServiceSignatureScreen({ applicationCode, otpPhoneNumber }: SigningArguments) {
  const { di, navigator } = useSarvoCore();
  const { track } = useTracking(signatureEvents);
  const screen = useEntry();
  const l10n = useL10n(L10nTiroLoanSignature);
  // Shared by the pad, which gets it as a prop, and `takePicture`, which needs it along with the
  // strokes.
  const area = useRef<ViewInstance>(null);
  // Ties whatever this screen pushes to its own entry, so each call below needs only to say what
  // to open.
  const open = <R,>(push: () => Promise<R | undefined>) => openAbove(navigator, screen, push);

  const confirmByCode = async (picture: string) => {
    // `||` and not `??`, so an empty number also falls back to the customer's own.
    const phoneNumber = otpPhoneNumber || (await ownPhoneNumber(di));
    const repository = eServiceRepository(di);
    // Reads the application's consent from the back-end. It is handed to the codes as well as
    // asked at the end.
    const hasConsented = () => repository.hasConsented(applicationCode);
    const codes = repository.codes(picture, hasConsented);
    await open(() =>
      navigator.pushTyped(SignatureScreens.EServiceOtpScreen, {
        arguments: { phoneNumber, requestType: 'signatureEService', codes },
      }),
    );
    // What the code screen closed with is ignored. First the codes are asked, and only if they
    // know of no signature, the back-end. This catches a signature that arrived although its reply
    // was lost: otherwise the customer would have to sign again.
    return (await codes.hasSigned()) || hasConsented();
  };
  const pad = useOwnBloc(() => new HandSignatureCubit());
  const { strokes, isSigning } = useBloc(pad);
  // Clearing and confirming both need at least one stroke.
  const hasDrawn = strokes.length > 0;

  const sign = async () => {
    track('loanOriginationEserviceSignatureConfirmClick');
    // Both steps are passed as functions, so the cubit can show that it is busy and end early if
    // no picture comes about.
    const outcome = await pad.sign(() => takePicture({ area, strokes }), confirmByCode);
    if (outcome === 'noPicture') await open(() => tellFailure(navigator));
    // `noPicture` has been told above and ends here too. The other outcomes end without a word,
    // and the customer can confirm once more.
    if (outcome !== 'signed') return;
    // Awaited, so that this screen closes only after the customer has finished with the thanks.
    // Closing earlier would let the details screen move on beneath them.
    await open(() => navigator.pushTyped(SignatureScreens.EServiceCompletedScreen));
    screen.close(true);
  };
  // Clearing is blocked while signing, so the strokes stay those that the picture was taken from.
  // Confirming shows a loading state meanwhile.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.signature} />}
      body={
        <>
          <SignPad
            title={l10n.signPadTitle}
            keysHint={l10n.signPadKeys}
            strokes={strokes}
            onDrawn={(stroke) => pad.draw(stroke)}
            area={area}
          />
          <HorizontalButtonsLayout
            secondaryButton={
              <SecondaryButton
                text={l10n.clear}
                onPressed={hasDrawn && !isSigning ? () => pad.clear() : undefined}
                testID="__clearButton__"
              />
            }
            primaryButton={
              <PrimaryButton
                text={l10n.confirm}
                onPressed={hasDrawn ? sign : undefined}
                isLoading={isSigning}
                testID="__confirmButton__"
              />
            }
          />
        </>
      }
    />
  );
}
