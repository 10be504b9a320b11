/*
 * Confirms a redemption with its details and a note, and offers the way back to the points or on
 * to the tips. The transaction is passed in ready-made: RedeemPointsScreen builds it from the
 * amount sent and the current time, so nothing is loaded here.
 */
import { useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { SectionDivider } from 'sarvo_ui';
import type { CardTransaction } from '../../domain/CardTransaction.ts';
import { CardsScreens } from '../../domain/screens.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { CardNotes } from '../introduction/CardNotes.tsx';
import { CardResultScreen } from '../results/CardResultScreen.tsx';
import { openPointsTips } from './openPointsTips.ts';
import { TransactionDetails } from './TransactionDetails.tsx';

export function RedeemPointsSuccessScreen({ transaction }: { readonly transaction: CardTransaction }) {
  const core = useSarvoCore();
  const l10n = useL10n(L10nTiroCards);
  // Goes back to the overview already on the stack and drops the form on the way. Going back uses
  // it too, or the customer would land on the form of a redemption that is already done.
  const toPoints = () => core.navigator.popUntilFromPackage(CardsScreens.LoyalOverviewScreen);
  return (
    <CardResultScreen
      appBarTitle={l10n.tiroCardsPointsRedemption}
      title={l10n.tiroCardsPointsRedemptionSuccessful}
      subtitle={l10n.tiroCardsPointsRedemptionSuccessfulDescription}
      primaryButtonText={l10n.tiroCardsGoToLoyalty}
      onPrimaryButtonPressed={toPoints}
      onBack={toPoints}
      tertiaryButtonText={l10n.tiroCardsLoyaltyEarnPointsTips}
      onTertiaryButtonPressed={() => openPointsTips(core)}
      tertiaryButtonKey="__cardResultTipsButton__"
    >
      <SectionDivider />
      <TransactionDetails transaction={transaction} />
      <CardNotes
        title="tiroCardsNote"
        notes={[['spending', 'tiroCardsPointsRedemptionNote', 'tiroCardsPointsRedemptionNoteSub']]}
      />
    </CardResultScreen>
  );
}
