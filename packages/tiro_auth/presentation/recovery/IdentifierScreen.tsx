/*
 * Draws the first step of the recovery journeys: one field, a button to go on and, where asked
 * for, a link for a forgotten user name. Typing, clearing and the device's phone hint reach the
 * bloc as events, and its state comes back as the field's value and the loading flag. Going on
 * posts the value to the bloc, which was created with the caller's onContinue. The mask of a known
 * user name lives in local state instead, laid over the value in the bloc.
 */
import { type ReactNode, useState } from 'react';
import { useBloc } from 'sarvo_bloc';
import { useOnTurnedBack, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { PhoneNumberConfig } from 'sarvo_shared_core';
import { TertiaryButton, TextEditingController } from 'sarvo_ui';
import { useTracking } from 'tiro_tracking';
import { PhoneWithVerificationEvent } from '../../application/phone/PhoneWithVerificationBloc.ts';
import { IdentifierBloc } from '../../application/recovery/IdentifierBloc.ts';
import type { PrefilledInfo } from '../../domain/PrefilledInfo.ts';
import { AuthScreens } from '../../domain/screens.ts';
import { type AuthEvent, authEvents } from '../../infrastructure/authEvents.ts';
import { L10nTiroAuth } from '../../l10n/L10nTiroAuth.ts';
import { usePhoneHint } from '../phone/usePhoneHint.ts';
import { PhoneInput } from '../widgets/PhoneInput.tsx';
import { UsernameInput } from '../widgets/UsernameInput.tsx';
import { type IdentifierTexts, IdentifierView } from './IdentifierView.tsx';
import type { IdentifierField } from './useIdentifierField.ts';

/** What one journey's first step has of its own. */
export interface IdentifierStep {
  /**
   * A function rather than fixed texts, so that a step can be declared once per module and still
   * get its texts at render.
   */
  readonly texts: (l10n: typeof L10nTiroAuth) => IdentifierTexts;
  readonly mascot?: ReactNode;
  /**
   * The ID for the field reaches only the input for a user name; the one for a phone number takes
   * none.
   */
  readonly testIDs: { readonly screen: string; readonly field?: string; readonly button: string };
  readonly events: { readonly goBack: AuthEvent; readonly goOn: AuthEvent };
  /** An earlier screen's phone number makes room when the customer first touches it. */
  readonly isEmptiedByTouch?: boolean;
}

interface IdentifierScreenProps {
  readonly step: IdentifierStep;
  readonly field: IdentifierField;
  readonly prefilledInfo?: PrefilledInfo | undefined;
  /** Names the button that leads to a forgotten user name, where there is one. */
  readonly forgottenTestID?: string | undefined;
  /** Leads on, and settles when the customer is back or gone. Until then nothing can be sent again. */
  readonly onContinue: (identifier: string) => Promise<void>;
}

/** Takes the phone number or the user name of someone who wants back into their account. */
export function IdentifierScreen({ step, field, prefilledInfo, ...props }: IdentifierScreenProps) {
  const { di, navigator } = useSarvoCore();
  const { track } = useTracking(authEvents);
  const l10n = useL10n(L10nTiroAuth);
  const phone = di.get(PhoneNumberConfig);
  const isPhone = field === 'phoneNumber';
  // One rule decides for the known value, the button and the keyboard alike. By the Vietnamese
  // settings '0900000001' passes as a phone number and 'mai.do01' doesn't, while a user name only
  // has to be non-empty.
  const canGoOn = (text: string) => (isPhone ? phone.phoneNumberPattern.test(text) : text !== '');
  const bloc = useOwnBloc(() => {
    const created = new IdentifierBloc(props.onContinue);
    // A known value of the wrong kind is dropped here, such as a user name where a phone number is
    // wanted. The field then starts out as if nothing were known.
    const known = canGoOn(prefilledInfo?.username ?? '') ? prefilledInfo?.username : undefined;
    // Without one the device is asked, and what it knows is a phone number.
    if (known || isPhone) created.add(PhoneWithVerificationEvent.initialize(known));
    return created;
  });
  // The bloc's state calls the value phoneNumber even when it is a user name, hence the new name.
  const { phoneNumber: identifier, isLoading, emptyOnFirstTap } = useBloc(bloc);
  const [controller] = useState(() => new TextEditingController());
  // As long as this isn't empty, the field shows it in place of the identifier. With 'm******1'
  // over 'mai.do01' the customer sees the mask, yet going on sends the full name.
  const [masked, setMasked] = useState(prefilledInfo?.maskedUsername ?? '');

  usePhoneHint(bloc);
  useOnTurnedBack(() => track(step.events.goBack));

  const goOn = () => {
    // Tracked before the value is posted, so attempts that fail later count, too.
    track(step.events.goOn);
    bloc.add(PhoneWithVerificationEvent.postValue());
  };
  // Undefined while the value can't be sent, which disables the button and leaves the keyboard's
  // own key without effect.
  const onContinue = canGoOn(identifier) ? goOn : undefined;
  // The text lives in three places, which must be emptied together. A mask left behind would go on
  // covering the cleared value, and the bloc would still send the old one if it were not told.
  const empty = () => {
    setMasked('');
    controller.text = '';
    bloc.add(PhoneWithVerificationEvent.clearValue());
  };
  // Both kinds of input share these props, so that locking while loading and reporting each change
  // work the same for either.
  const typing = {
    enabled: !isLoading,
    onChanged: (text: string) => bloc.add(PhoneWithVerificationEvent.setValue(text)),
    onEditingComplete: onContinue,
  };
  return (
    <IdentifierView
      testID={step.testIDs.screen}
      texts={step.texts(l10n)}
      mascot={step.mascot}
      buttonTestID={step.testIDs.button}
      isLoading={isLoading}
      onContinue={onContinue}
      field={
        isPhone ? (
          <PhoneInput
            {...typing}
            value={identifier}
            controller={controller}
            onFocusChanged={({ hasFocus }) => hasFocus && step.isEmptiedByTouch && emptyOnFirstTap && empty()}
          />
        ) : (
          <UsernameInput
            {...typing}
            testID={step.testIDs.field}
            value={masked || identifier}
            onFocused={() => masked !== '' && empty()}
          />
        )
      }
      help={
        props.forgottenTestID && (
          <TertiaryButton
            text={l10n.pinPassRecoveryPhoneForgotUsername}
            testID={props.forgottenTestID}
            onPressed={
              isLoading ? undefined : () => void navigator.pushTyped(AuthScreens.ForgotUsernamePhoneScreen)
            }
          />
        )
      }
    />
  );
}
