/*
 * Draws the offer in which a customer types an income, and starts the scoring with it.
 * `IncomeInput` keeps the digits and lets only an amount above zero through; `IncomeBanner` then
 * tracks the click, loads the code for scoring and hands over the offer and the income. The
 * promise of that whole run goes back to the input, which keeps its button off until it settles.
 */
import { useState } from 'react';
import { Keyboard, Pressable, StyleSheet, View } from 'react-native';
import { loadCode, useSarvoCore } from 'sarvo_core';
import { Messages, useL10n } from 'sarvo_l10n';
import { CurrencyFormatter } from 'sarvo_shared_core';
import {
  asImage,
  InputTextCurrency,
  PrimaryButton,
  SarvoShimmer,
  SarvoText,
  ShadowContainer,
  spacing,
  useColorTheme,
  useMistyped,
} from 'sarvo_ui';
import type { IncomeOfferBannerData } from 'tiro_domain';
import type { OfferBannersProps } from 'tiro_home_core';
import { TiroTrackingServiceToken } from 'tiro_tracking';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';

/** What the offer promises where it names no amount. */
const usualAmount = 20_000_000;

/**
 * Keyed by `trackingType`, so a new place for the banner needs its own event name here.
 */
const clicks = {
  homeDashboard: 'loanOriginationScoringBannerClick',
  loanDashboard: 'loanOriginationLoanDashboardScoringBannerClick',
} as const;

async function loadScoring() {
  // Loaded on demand, so the scoring code is not fetched with the banner but when a customer
  // submits.
  const { startScoring } = await import('./startScoring.ts');
  // The page for the code may be here already, and would not wait for the texts of the notice above it.
  await Messages.ready();
  return startScoring;
}

interface IncomeBannerProps extends Pick<OfferBannersProps, 'trackingType'> {
  readonly offer: IncomeOfferBannerData;
  readonly isLoading: boolean;
}

/** The customer tells an income and hears what they could borrow. */
export function IncomeBanner({ offer, trackingType, isLoading }: IncomeBannerProps) {
  const core = useSarvoCore();
  const { textSecondary } = useColorTheme();
  // Only a missing amount falls back to the usual one; an amount of 0 would be shown as 0.
  const amount = CurrencyFormatter.formatCurrency(offer.amount ?? usualAmount);
  // A touch on the promise starts nothing. It puts the keyboard away, and is tracked on the home
  // dashboard only.
  const touch = () => {
    if (trackingType === 'homeDashboard') {
      const click = {
        event: 'homeDashboardIncomeBannerClick',
        action: 'click',
        label: 'income_banner',
      } as const;
      void core.di.get(TiroTrackingServiceToken).trackHomeDashboardEvent(click);
    }
    Keyboard.dismiss();
  };
  // The journey is named before the click is tracked, so that the name is already set when the
  // event goes out.
  const submit = async (income: number) => {
    const tracking = loanTracking(core.di);
    tracking.nameJourney('SCORING');
    tracking.track(clicks[trackingType]);
    // `loadCode` may come back without a function, and then nothing is started. The promise still
    // settles, so the button works again and the customer can retry.
    const startScoring = await loadCode(core.navigator, loadScoring);
    await startScoring?.(core, offer, income);
  };
  // While loading, the press handler is taken away, so touching the shimmer neither tracks nor
  // moves the keyboard.
  return (
    <SarvoShimmer isLoading={isLoading}>
      <View style={styles.card} testID="__incomeOfferBanner__">
        <ShadowContainer>
          <Pressable tabIndex={-1} onPress={isLoading ? undefined : touch}>
            <View style={styles.promise}>
              {asImage(offer.offerImageUrl || undefined, { width: 40, height: 40, hideMissing: true })}
              <View style={styles.texts}>
                <SarvoText.subtitle2>
                  {offer.subtitleAmount.replace('{{amount}}', amount)}
                </SarvoText.subtitle2>
                <SarvoText.body2 color={textSecondary}>{offer.scoringDescription}</SarvoText.body2>
              </View>
            </View>
          </Pressable>
          <IncomeInput label={offer.userInputDescription} onSubmit={submit} />
        </ShadowContainer>
      </View>
    </SarvoShimmer>
  );
}

interface IncomeInputProps {
  readonly label: string;
  readonly onSubmit: (income: number) => Promise<void>;
}

function IncomeInput({ label, onSubmit }: IncomeInputProps) {
  const { incomeOfferBannerButton, enterNumberAmount } = useL10n(L10nTiroLoanOriginationUnified);
  const [digits, setDigits] = useState('');
  // An empty text becomes 0 and text that is no number becomes NaN. Neither is above 0, so both
  // keep the button off; "15000000" gives 15000000 and turns it on.
  const income = Number(digits);
  // The hook gets focus changes besides the value, so the error can depend on whether the customer
  // is still typing.
  const { isMistyped, onFocusChanged } = useMistyped({ value: digits, isRight: income > 0 });
  const [isStarting, setIsStarting] = useState(false);
  // The flag is set before the call and cleared in `finally`, whether the start succeeds or fails.
  // A second tap in between finds no handler, so one income does not start two scorings.
  const start = () => {
    setIsStarting(true);
    void onSubmit(income).finally(() => setIsStarting(false));
  };
  return (
    <View testID="__incomeOfferBannerInput__">
      <InputTextCurrency
        currency={CurrencyFormatter.baseCurrency.code}
        label={label}
        isError={isMistyped}
        helpText={isMistyped ? enterNumberAmount : ''}
        onChanged={setDigits}
        onFocusChanged={onFocusChanged}
      />
      <View style={styles.button}>
        <PrimaryButton
          testID="__incomeOfferBannerButton__"
          text={incomeOfferBannerButton}
          onPressed={income > 0 && !isStarting ? start : undefined}
        />
      </View>
    </View>
  );
}

const styles = StyleSheet.create({
  card: { marginHorizontal: spacing.m },
  promise: { flexDirection: 'row', gap: spacing.m, padding: spacing.m },
  texts: { flex: 1, gap: spacing.xs },
  button: { paddingHorizontal: spacing.m, paddingBottom: spacing.m },
});
