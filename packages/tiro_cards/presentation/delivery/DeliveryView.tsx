/*
 * Shows where a delivery stands, with the buttons that fit. Without a status there is only a
 * notice and a way back to the cards; with one, deliveryPages gives title and note, and Facts
 * lists the shipping data and the steps. Data and callbacks come in as props, and nothing is
 * loaded or tracked here.
 */
import type { ComponentProps } from 'react';
import { useL10n } from 'sarvo_l10n';
import { longDate } from 'sarvo_shared_core';
import { ExtendedInfoListItem, Section, SectionDivider, SectionHeading } from 'sarvo_ui';
import { CopyButton, InfoBody } from 'sarvo_ui_components';
import type { CardDelivery } from '../../domain/CardDelivery.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn } from '../pictures.ts';
import { DeliverySteps } from './DeliverySteps.tsx';
import { deliveryPages } from './deliveryPages.ts';

interface DeliveryViewProps extends Pick<ComponentProps<typeof InfoBody>, 'refresh'> {
  readonly delivery: CardDelivery;
  readonly onCards: () => void;
  readonly onActivate: () => void;
  readonly chatText: string;
  readonly onChat: () => void;
  readonly onStep: () => void;
  readonly onCopy: () => void;
}

/**
 * What remains in facts is onStep and onCopy, which go on to Facts untouched.
 */
export function DeliveryView({
  delivery,
  refresh,
  onCards,
  onActivate,
  chatText,
  onChat,
  ...facts
}: DeliveryViewProps) {
  const l10n = useL10n(L10nTiroCards);
  const { status } = delivery;
  const page = { customImage: drawn('delivery', 136), refresh };
  // Returns before deliveryPages is read, as there is no entry to look up without a status.
  if (!status) {
    return (
      <InfoBody
        {...page}
        title={l10n.tiroCardsDeliveryYourCcIsOnItsWay}
        subtitle={l10n.tiroCardsDeliveryCheckBackAgainLater}
        primaryButtonText={l10n.tiroCardsGoToManageCards}
        onPrimaryButtonPressed={onCards}
        secondaryButtonText={chatText}
        onSecondaryButtonPressed={onChat}
      />
    );
  }
  // Decides which button comes first. Once the card has arrived, activation is the primary one and
  // chat moves to second place; before that chat is primary, and the second button gets no text.
  const isThere = status === 'deliveredSuccessfully';
  return (
    <InfoBody
      {...page}
      title={l10n[deliveryPages[status].title]}
      primaryButtonText={isThere ? l10n.tiroCardsDeliveryActiveNow : chatText}
      onPrimaryButtonPressed={isThere ? onActivate : onChat}
      secondaryButtonText={isThere ? chatText : undefined}
      onSecondaryButtonPressed={onChat}
    >
      <Facts delivery={delivery} note={l10n[deliveryPages[status].note]} {...facts} />
    </InfoBody>
  );
}

interface FactsProps extends Pick<DeliveryViewProps, 'delivery' | 'onStep' | 'onCopy'> {
  readonly note: string;
}

/**
 * Rows stay in place when a fact is missing: no shipping date gives an empty value rather than no
 * row.
 */
function Facts({ delivery, note, onStep, onCopy }: FactsProps) {
  const l10n = useL10n(L10nTiroCards);
  // An empty tracking number also drops the copy button, since there would be nothing to copy.
  const { shippedAt, trackingNumber, courier, address, steps } = delivery;
  return (
    <>
      <Section>
        <ExtendedInfoListItem
          title={l10n.tiroCardsDeliveryShipTime}
          value={shippedAt ? longDate(shippedAt) : ''}
        />
        <ExtendedInfoListItem
          title={l10n.tiroCardsDeliveryTrackingNumber}
          value={trackingNumber}
          iconButton={
            trackingNumber ? (
              <CopyButton
                label={l10n.tiroCardsDeliveryTrackingNumber}
                text={trackingNumber}
                onPressed={onCopy}
              />
            ) : undefined
          }
        />
        <ExtendedInfoListItem title={l10n.tiroCardsDeliveryCourier} value={courier} />
        <ExtendedInfoListItem title={l10n.tiroCardsDeliveryDeliveryAddress} value={address} />
      </Section>
      <SectionDivider />
      <SectionHeading title={l10n.tiroCardsTrackingDetails} />
      <DeliverySteps steps={steps} onTap={onStep} />
      <SectionDivider />
      <SectionHeading title={l10n.tiroCardsDeliveryDeliveryNote} subtitle={note} />
    </>
  );
}
