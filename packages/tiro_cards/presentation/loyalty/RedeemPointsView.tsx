/*
 * Draws the page on which a customer picks how many points to turn into money. It keeps no state:
 * the amount comes in as a prop, each change on the calculator goes out through `onAmountChanged`,
 * and the new amount shows once the caller passes it back. One flag, `isSending`, puts both the
 * content and the confirm button in their loading state. Opening the terms and carrying out the
 * redemption are left to the caller.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  FooterButton,
  InputCalculator,
  SarvoText,
  SectionDivider,
  SectionHeading,
  spacing,
  TertiaryButton,
  useColorTheme,
} from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { fewestPoints, pointsStep, redeemable } from '../../domain/CardTransaction.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { formatPoints, Points } from './Points.tsx';

interface RedeemPointsViewProps {
  readonly available: number;
  readonly amount: number;
  readonly isSending: boolean;
  /**
   * Serves both `onMoved` and `onChanged` of the calculator, so it must bear being called more
   * than once on the way to one amount.
   */
  readonly onAmountChanged: (amount: number) => void;
  readonly onTerms: () => void;
  /**
   * Having too few points does not keep this from being called: the button is not tied to the
   * balance, and `useRedemption` compares the amount with `fewestPoints` afterwards.
   */
  readonly onConfirm: () => void;
}

export function RedeemPointsView(props: RedeemPointsViewProps) {
  const { available, amount, isSending, onAmountChanged, onTerms, onConfirm } = props;
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  // The upper end of the calculator. It also caps the lower end, because the minimum is the
  // smaller of `fewestPoints` and this. If the fewest were 100,000 and this came to 50,000, both
  // ends would be 50,000; without the cap the minimum would lie above the maximum.
  const most = redeemable(available);
  return (
    <SarvoScaffold
      testID="__redeemPointsScaffold__"
      appBar={<SarvoAppBar title={l10n.tiroCardsRedeemPoints} testID="__redeemPointsAppBar__" />}
      body={
        <ProgressContainer isLoading={isSending} keepContentVisible>
          <StickyFooterShadow
            testID="__redeemPointsScrollView__"
            content={
              <>
                <SarvoText.header5
                  textAlign="center"
                  style={styles.available}
                  testID="__redeemPointsAvailablePoints__"
                >
                  <Points>{l10n.tiroCardsRedeemAvailablePoints(formatPoints(available)).trim()}</Points>
                </SarvoText.header5>
                <SectionDivider />
                <SectionHeading title={l10n.tiroCardsHowItWorks} subtitle={l10n.tiroCardsRedeemPointsWorks} />
                <InputCalculator
                  title={l10n.tiroCardsRedeemPointsAmount}
                  min={Math.min(fewestPoints, most)}
                  max={most}
                  step={pointsStep}
                  value={amount}
                  currency={CurrencyFormatter.baseCurrency.code}
                  editable={false}
                  onMoved={onAmountChanged}
                  onChanged={onAmountChanged}
                />
                <SectionDivider />
                <View style={styles.more}>
                  <SarvoText.body2 color={textSecondary} textAlign="center">
                    {l10n.tiroCardsRedeemPointsLearnMore}
                  </SarvoText.body2>
                  <TertiaryButton
                    text={l10n.tiroCardsViewTermsAndConditions}
                    onPressed={onTerms}
                    testID="__redeemPointsTermsAndConditionsButton__"
                  />
                </View>
              </>
            }
            footer={
              <FooterButton
                text={l10n.tiroCardsConfirm}
                onPressed={onConfirm}
                isLoading={isSending}
                testID="__redeemPointsConfirmButton__"
              />
            }
          />
        </ProgressContainer>
      }
    />
  );
}

const styles = StyleSheet.create({
  available: { padding: spacing.m },
  more: { alignItems: 'center', gap: spacing.s, padding: spacing.m },
});
