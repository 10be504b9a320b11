/*
 * Asks in a bottom sheet whether the customer agrees to go to Payoo, and passes the answer back as
 * a promise. The buttons call onAnswer, which is the close of the sheet, so that answering and
 * closing are one step. payBill relies on three outcomes: true goes on, false is reported as a
 * refusal, and undefined ends the payment with no report.
 */
import type { SarvoNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  MainHeading,
  PrimaryButton,
  showSarvoBottomSheet,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { L10nTiroTransactions } from '../../l10n/L10nTiroTransactions.ts';
import { drawn } from '../pictures.ts';

/** Gives whether the customer agrees to pay through another firm; nothing where they used neither button. */
export const showPayooConsent = (
  navigator: SarvoNavigator,
  serviceId: string,
): Promise<boolean | undefined> =>
  showSarvoBottomSheet(navigator, ({ close }) => <PayooConsent serviceId={serviceId} onAnswer={close} />, {
    label: L10nTiroTransactions.payooConsentTitle,
    dismissible: false,
  });

/**
 * The serviceId only goes into the test id, such as __PayooConsentScreen_DIEN__; the texts are the
 * same for each service.
 */
interface PayooConsentProps {
  readonly serviceId: string;
  readonly onAnswer: (isAgreed: boolean) => void;
}

function PayooConsent({ serviceId, onAnswer }: PayooConsentProps) {
  const l10n = useL10n(L10nTiroTransactions);
  return (
    <>
      <MainHeading
        title={l10n.payooConsentTitle}
        subtitle={l10n.payooConsentBody}
        image={drawn('gateway', 96)}
        testID={`__PayooConsentScreen_${serviceId}__`}
      />
      <VerticalButtonsLayout
        primaryButton={
          <PrimaryButton
            text={l10n.agree}
            onPressed={() => onAnswer(true)}
            testID="__PayooConsentScreen_AgreeButton__"
          />
        }
        tertiaryButton={
          <TertiaryButton
            text={l10n.close}
            onPressed={() => onAnswer(false)}
            testID="__PayooConsentScreen_CloseButton__"
          />
        }
      />
    </>
  );
}
