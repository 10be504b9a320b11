/*
 * Lays out the points overview: the balance on top, a section each for earned and spent points,
 * and a footer that depends on the balance. LoadedView holds the content back until the overview
 * is there, while each section copes on its own with a list that is missing. All taps go up
 * through callbacks, and reloading comes from the loaded content itself.
 */
import { StyleSheet, View } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  Figure,
  FooterButton,
  LinkButton,
  PrimaryButton,
  radius,
  SarvoText,
  SectionDivider,
  spacing,
  useColorTheme,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import {
  type LoadedContent,
  LoadedView,
  SarvoAppBar,
  SarvoScaffold,
  StickyFooterShadow,
} from 'sarvo_ui_components';
import type { PointsKind } from '../../domain/CardTransaction.ts';
import type { LoyaltyOverview } from '../../infrastructure/loyaltyRepository.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { drawn } from '../pictures.ts';
import { LatestPoints } from './LatestPoints.tsx';
import { formatPoints } from './Points.tsx';

interface LoyalOverviewViewProps {
  /**
   * The balance can be there while one or both lists are undefined, so a failed list doesn't take
   * the whole page down.
   */
  readonly overview: LoadedContent<LoyaltyOverview>;
  /**
   * Switched off, it removes only the redeem button; the tips stay.
   */
  readonly canRedeem: boolean;
  /**
   * Gets the balance that is on the screen, so the parent checks the minimum against the number
   * the customer sees.
   */
  readonly onRedeem: (available: number) => void;
  readonly onTips: () => void;
  readonly onAll: (kind: PointsKind) => void;
}

export function LoyalOverviewView(props: LoyalOverviewViewProps) {
  const { overview, canRedeem, onRedeem, onTips, onAll } = props;
  const l10n = useL10n(L10nTiroCards);
  // Pulling down and the retry button of either section both use this reload, so retrying one list
  // loads the whole overview again.
  const { isLoading, reload } = overview;
  // Shared by the link and the big button, of which only one is drawn at a time, so the test ID
  // stays unique.
  const tips = { onPressed: onTips, testID: '__pointsTipsButton__' };
  // With 254,940 points the footer has the redeem button, if allowed, and a link to the tips. With
  // 0 there is nothing to redeem, so the tips become the only button. A balance below the minimum
  // still shows the redeem button, and the parent answers the tap with a notice.
  const buttonsFor = (available: number) =>
    available > 0 ? (
      <VerticalButtonsLayout
        primaryButton={
          canRedeem ? (
            <PrimaryButton
              text={l10n.tiroCardsLoyaltyRedeemPoints}
              onPressed={() => onRedeem(available)}
              testID="__redeemPointsButton__"
            />
          ) : undefined
        }
        linkButton={<LinkButton text={l10n.tiroCardsLoyaltyEarnPointsTips} {...tips} />}
      />
    ) : (
      <FooterButton text={l10n.tiroCardsLoyaltyHowToEarnPoints} {...tips} />
    );
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar title={l10n.tiroCardsLoyaltyPoints} />}
      body={
        <LoadedView content={overview} screenName="credit_card_loyalty_dashboard">
          {({ available, latest }) => (
            <StickyFooterShadow
              refresh={{ onRefresh: reload, isLoading }}
              content={
                <>
                  <Balance available={available} />
                  {(['earning', 'spending'] as const).map((kind) => (
                    <View key={kind}>
                      <SectionDivider />
                      <LatestPoints
                        kind={kind}
                        transactions={latest[kind]}
                        onAll={() => onAll(kind)}
                        onRetry={reload}
                      />
                    </View>
                  ))}
                </>
              }
              footer={buttonsFor(available)}
            />
          )}
        </LoadedView>
      }
    />
  );
}

/** The points to spend, on what looks like a card. */
function Balance({ available }: { readonly available: number }) {
  const { primary, white } = useColorTheme();
  const l10n = useL10n(L10nTiroCards);
  return (
    <View style={[styles.card, { backgroundColor: primary }]}>
      <View style={styles.picture}>{drawn('points', 72)}</View>
      <SarvoText.body2 color={white}>{l10n.tiroCardsLoyaltyAvailablePoints}</SarvoText.body2>
      <Figure size="header4" color={white} testID="__availablePoints__">
        {formatPoints(available)}
      </Figure>
    </View>
  );
}

/**
 * The card has a fixed size, and the picture is placed absolutely in its lower right corner so
 * that it takes no room from the label and the number.
 */
const styles = StyleSheet.create({
  card: {
    alignSelf: 'center',
    width: 231,
    height: 150,
    margin: spacing.m,
    padding: spacing.m,
    borderRadius: radius.m,
  },
  picture: { position: 'absolute', right: spacing.m, bottom: spacing.m },
});
