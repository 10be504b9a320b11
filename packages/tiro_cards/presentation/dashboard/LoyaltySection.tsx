/*
 * Shows the available points of an account and opens the loyalty overview from either the heading
 * button or the tile. LoyaltySection loads the number and tracks the tap, and LoyaltySectionView
 * chooses between nothing, a shimmer and the points. Both ways in share one handler, so they send
 * the same event.
 */
import { Pressable, StyleSheet, View } from 'react-native';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  HeadingButton,
  SarvoShimmer,
  SarvoText,
  Section,
  SectionDivider,
  SectionHeading,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import type { LoadedContent } from 'sarvo_ui_components';
import { useTracking } from 'tiro_tracking';
import { CardsScreens } from '../../domain/screens.ts';
import { cardEvents } from '../../infrastructure/cardEvents.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { formatPoints, Points } from '../loyalty/Points.tsx';
import { usePoints } from '../loyalty/usePoints.ts';
import { drawn } from '../pictures.ts';

/** The points of an account, on the account's own page. Nothing where they can't be had. */
export function LoyaltySection({ contractNumber }: { readonly contractNumber: string }) {
  const navigator = useNavigator();
  const { track } = useTracking(cardEvents, { cd_contract_number: contractNumber });
  // The loader gets its repository from usePoints instead of fetching one itself.
  const points = usePoints(contractNumber, (repository) => repository.getAvailablePoints(contractNumber));
  const open = () => {
    track('creditCardDashboardClickViewLoyaltyPoints');
    void navigator.pushTyped(CardsScreens.LoyalOverviewScreen, { arguments: { contractNumber } });
  };
  return <LoyaltySectionView points={points} onTap={open} />;
}

interface LoyaltySectionViewProps {
  readonly points: LoadedContent<number>;
  readonly onTap: () => void;
}

export function LoyaltySectionView({ points, onTap }: LoyaltySectionViewProps) {
  const { textSecondary } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  const { value, isLoading } = points;
  // Only undefined counts as missing. A failed first load thus removes the whole section, divider
  // included, while a balance of 0 is a real value and stays visible. During the first load the
  // layout is drawn with 0 under the shimmer; during a later one a value still held stays on show
  // without it.
  if (value === undefined && !isLoading) return null;
  return (
    <>
      <SectionDivider />
      <SarvoShimmer isLoading={value === undefined}>
        <Section
          heading={
            <SectionHeading
              title={l10n.tiroCardsLoyaltyPoints}
              button={<HeadingButton text={l10n.tiroCardsViewAll} onPressed={onTap} />}
            />
          }
        >
          <Pressable role="button" onPress={onTap} style={styles.row} testID="__loyaltyTile__">
            {drawn('spending', 40)}
            <View style={styles.texts}>
              <SarvoText.caption2 color={textSecondary}>{l10n.tiroCardsAvailablePoints}</SarvoText.caption2>
              <SarvoText.subtitle2>
                <Points>{formatPoints(value ?? 0)}</Points>
              </SarvoText.subtitle2>
            </View>
          </Pressable>
        </Section>
      </SarvoShimmer>
    </>
  );
}

/**
 * The tile has no padding at its top, where it follows the heading; the other three sides keep
 * spacing.m.
 */
const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: spacing.s, padding: spacing.m, paddingTop: 0 },
  texts: { gap: spacing.xs },
});
