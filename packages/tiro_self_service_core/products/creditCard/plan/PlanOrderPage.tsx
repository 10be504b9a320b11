/*
 * Frames an order for a plan, shared by conversion and cancellation: the content on top, and a
 * footer with the agreement and the button. The change supplies the title and the tracking events,
 * the order its sending and refused states, and the parent the content and what happens on
 * confirmation. Loading content and sending an order look the same to the customer, and so do
 * their failures.
 */
import { type ReactNode, useState } from 'react';
import { useNavigator, useOnOpened } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { FooterButton, SarvoCheckbox, SarvoText, SarvoTextSpan, useColorTheme } from 'sarvo_ui';
import {
  type LoadedContent,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  SelectionControl,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { Screens } from 'tiro_domain';
import { useTracking } from 'tiro_tracking';
import { L10nTiroSelfService } from '../../../l10n/L10nTiroSelfService.ts';
import { termsEvents } from '../../../tracking/productEvents.ts';
import { contractDimensions, useProductTracking } from '../../../tracking/productTracking.ts';
import type { PlanChange } from './planChanges.ts';
import type { usePlanOrder } from './usePlanOrder.ts';

interface PlanOrderPageProps<T> {
  readonly accountNumber: string;
  readonly change: PlanChange;
  /**
   * Submitting is left to the parent through onConfirmed, so the page needs no more than these
   * members.
   */
  readonly order: Pick<ReturnType<typeof usePlanOrder>, 'isSending' | 'isRefused' | 'forget'>;
  /** What the order would lead to. */
  readonly content: LoadedContent<T>;
  readonly buttonText: string;
  readonly buttonKey: string;
  /**
   * Gets the very value on display, so what is ordered is what the customer has read.
   */
  readonly onConfirmed: (shown: T) => void;
  readonly children: (shown: T) => ReactNode;
}

/** Shows what the customer is about to order, and takes the order once they agree to the terms. */
export function PlanOrderPage<T>({ accountNumber, change, order, content, ...props }: PlanOrderPageProps<T>) {
  const l10n = useL10n(L10nTiroSelfService);
  const navigator = useNavigator();
  const { textInfo } = useColorTheme();
  const { events } = change;
  // The change names a key of the texts, not the text itself.
  const title = l10n[change.title];
  const { track } = useProductTracking('creditCard', accountNumber);
  const terms = useTracking(termsEvents, contractDimensions('creditCard', accountNumber));
  // Kept here and not in the footer, so the agreement outlasts a reload or a refused order.
  const [isAgreed, setIsAgreed] = useState(false);
  useOnOpened(() => track(events.view));

  const agree = (value: boolean) => {
    // Only ticking the box is tracked as agreement, not clearing it.
    if (value) terms.track(events.agree);
    setIsAgreed(value);
  };
  const openTerms = async () => {
    track(events.openTerms);
    const { ccInstallmentTacUrl: url, termsAndConditions: title } = l10n;
    const reading = navigator.pushTyped(Screens.PdfFullScreen, {
      arguments: { url, title, showAgreeButton: true },
    });
    // Agreeing in the document ticks the box. Closing it without agreeing leaves the box as it
    // was, so an earlier agreement stands.
    if (await reading) setIsAgreed(true);
    // Not each change has an event for closing the terms.
    if (events.closeTerms) track(events.closeTerms);
  };
  const reload = () => {
    // A refusal counts as an error of the page, so without forgetting it the error would remain
    // even after the content has loaded anew.
    order.forget();
    content.reload();
  };

  // Until the customer agrees the button has no handler, so onConfirmed cannot be called.
  const footer = (shown: T) => (
    <>
      <SelectionControl
        checkbox={
          <SarvoCheckbox
            value={isAgreed}
            onChanged={agree}
            aria-label={l10n.iAgreeWith + l10n.termsAndConditions}
            testID="__vasAgree__"
          />
        }
        richText={
          <SarvoText.body2>
            <SarvoTextSpan.body2 aria-hidden>{l10n.iAgreeWith}</SarvoTextSpan.body2>
            <SarvoTextSpan.body2 color={textInfo} onPress={openTerms}>
              {l10n.termsAndConditions}
            </SarvoTextSpan.body2>
          </SarvoText.body2>
        }
      />
      <FooterButton
        text={props.buttonText}
        onPressed={isAgreed ? () => props.onConfirmed(shown) : undefined}
        testID={props.buttonKey}
      />
    </>
  );
  // The order's states are merged into those of the content, so one LoadedView covers both, and
  // its retry goes through reload.
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={title} />}
      body={
        <LoadedView
          content={{
            value: content.value,
            isLoading: content.isLoading || order.isSending,
            isError: content.isError || order.isRefused,
            reload,
          }}
          screenName={title}
        >
          {(shown) => <StickyFooterShadow content={props.children(shown)} footer={footer(shown)} />}
        </LoadedView>
      }
    />
  );
}
