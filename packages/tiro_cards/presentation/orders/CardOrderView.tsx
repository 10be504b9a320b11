/*
 * Draws the form for ordering a new card: when the old one ends, where the new one goes, and what
 * it costs. The choice and the progress come from the parent, while the agreement to the fee is
 * kept here and only decides whether the button works. Texts and pictures come from the order that
 * fits the card, so the same layout serves both a replacement and a plastic card for a virtual
 * one. The address loads on its own and does not hold back the button.
 */
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  FooterButton,
  IconedInfoListItem,
  SarvoCheckbox,
  SarvoShimmer,
  SarvoText,
  SectionDivider,
  SectionHeading,
  SingleSelectableContainer,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import {
  type LoadedContent,
  SarvoAppBar,
  SarvoScaffold,
  SelectionControl,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import { L10nSarvoUiComponents } from 'sarvo_ui_components/texts';
import type { CardInfo } from '../../domain/CardInfo.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { inGroups } from '../cards/shownNumber.ts';
import { drawn } from '../pictures.ts';
import { amountIn } from './amountIn.ts';
import { orderFor } from './cardOrders.ts';

interface CardOrderViewProps {
  readonly card: CardInfo;
  /** Whether the card ends at once, and not with the activation of the new one. */
  readonly cancelsNow: boolean;
  /** Where the new card will be sent. */
  readonly address: LoadedContent<string>;
  /** Changes the address. */
  readonly hotline: string;
  /**
   * While it is true both options are disabled, so the choice on the screen stays the one that was
   * sent.
   */
  readonly isLoading: boolean;
  /**
   * Gets true for ending the card now and false for ending it later.
   */
  readonly onChanged: (cancelsNow: boolean) => void;
  /**
   * Is called without the choice, which the parent already holds.
   */
  readonly onOrder: () => void;
}

export function CardOrderView(props: CardOrderViewProps) {
  const { card, cancelsNow, address, hotline, isLoading, onChanged, onOrder } = props;
  const l10n = useL10n(L10nTiroCards);
  const { textSecondary } = useColorTheme();
  // The parent never learns of the agreement; it can rely on onOrder being out of reach without
  // it. It starts unticked each time the view is mounted.
  const [isAgreed, setIsAgreed] = useState(false);
  const order = orderFor(card);
  // Must stay the opposite of the suppressFee that useCardOrder sends, which is isVirtualCard.
  // Otherwise customers would agree to a fee that is waived, or be charged one they never saw.
  const hasFee = !card.isVirtualCard;
  // The amount is itself a text: one written as 50000 is first formatted as ₫50,000 and then put
  // into the sentence. The result also labels the checkbox for screen readers.
  const agreement = l10n.tiroCardsCardReplacementFee(amountIn(l10n.tiroCardsCardReplacementFeeValue));
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n[order.appBarTitle]} />}
      body={
        <StickyFooterShadow
          content={
            <>
              <SectionHeading title={l10n[order.question]} subtitle={inGroups(card.cardNumber)} />
              <View role="radiogroup" aria-label={l10n[order.question]} style={styles.choices}>
                {[false, true].map((value) => {
                  // The list runs false, true, so the first option is the later one and the second
                  // is now. The tests pick the options by this order.
                  const [picture, title, text] = value ? order.now : order.later;
                  return (
                    <SingleSelectableContainer
                      key={title}
                      showRadio={false}
                      value={value}
                      groupValue={cancelsNow}
                      onChanged={onChanged}
                      isDisabled={isLoading}
                      leading={drawn(picture, 32)}
                      title={l10n[title]}
                      subtitle={l10n[text]}
                    />
                  );
                })}
              </View>
              <SectionDivider />
              <Address address={address} />
              <SarvoText.body2 color={textSecondary} textAlign="center" style={styles.note}>
                {l10n[order.addressNote](hotline)}
              </SarvoText.body2>
            </>
          }
          footer={
            <>
              {hasFee && (
                <SelectionControl
                  text={agreement}
                  checkbox={
                    <SarvoCheckbox
                      value={isAgreed}
                      onChanged={setIsAgreed}
                      aria-label={agreement}
                      testID="__agreeToFee__"
                    />
                  }
                />
              )}
              <FooterButton
                text={l10n.tiroCardsContinue}
                onPressed={isAgreed || !hasFee ? onOrder : undefined}
                isLoading={isLoading}
                testID="__orderCardButton__"
              />
            </>
          }
        />
      }
    />
  );
}

/**
 * Shows the delivery address, or a way to load it again. After an error the heading carries the
 * hint about the connection and the retry button, while the row below stays without an address.
 * The address is formatted only when there is a value, so the formatter never gets undefined.
 */
function Address({ address: { value, isLoading, isError, reload } }: Pick<CardOrderViewProps, 'address'>) {
  const l10n = useL10n(L10nTiroCards);
  const shared = useL10n(L10nSarvoUiComponents);
  const retry = (
    <TertiaryButton text={shared.tryAgain} onPressed={reload} padding={{ paddingHorizontal: 0 }} />
  );
  return (
    <>
      <SectionHeading
        title={l10n.tiroCardsCheckDeliveryAddress}
        subtitle={isError ? shared.errorCheckInternetConnection : undefined}
        button={isError ? retry : undefined}
      />
      <SarvoShimmer isLoading={isLoading}>
        <IconedInfoListItem
          icon={drawn('mailbox', 32)}
          title={l10n.tiroCardsDefaultDeliveryAddress}
          subtitle={value && l10n.tiroCardsDeliveryAddressFormat(value)}
        />
      </SarvoShimmer>
    </>
  );
}

const styles = StyleSheet.create({
  choices: { gap: spacing.m, paddingHorizontal: spacing.m, paddingBottom: spacing.m },
  note: { padding: spacing.m },
});
