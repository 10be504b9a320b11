/*
 * Confirms a limit that was just set, with its value, its first day and its last. The settings of
 * its type give the title, so one screen serves all limits that can be set. It asks for nothing
 * itself: SetLimitScreen passes in the limit from the order's reply, or the one the customer
 * wished for when there is no reply.
 */
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { mediumDate } from 'sarvo_shared_core';
import { ExtendedInfoListItem, ListDivider } from 'sarvo_ui';
import type { SetLimit } from '../../domain/SpendingLimit.ts';
import { L10nTiroCards } from '../../l10n/L10nTiroCards.ts';
import { backToCardsManagement } from '../actions/backToCardsManagement.ts';
import { CardResultScreen } from '../results/CardResultScreen.tsx';
import { limitSettings } from './limitSettings.ts';
import { perDay } from './limitTexts.ts';

/** A limit as it is now, and for how long. */
export function LimitSetScreen({ limit }: { readonly limit: SetLimit }) {
  const navigator = useNavigator();
  const l10n = useL10n(L10nTiroCards);
  // Either day may be missing. Its row then stays, with an empty value, so the layout is the same
  // for each limit.
  const { type, value, startsOn, endsOn } = limit;
  return (
    <CardResultScreen
      appBarTitle={l10n.tiroCardsCardSpedingLimitSuccessfulTitle}
      leading="close"
      onClose={() => backToCardsManagement(navigator)}
      // The page is left by what it offers alone.
      onBack={() => {}}
      title={l10n[limitSettings[type].success]}
      subtitle={l10n.tiroCardsCardSpedingLimitSuccessfulHeadingBody}
      primaryButtonText={l10n.tiroCardsCardSpedingLimitSuccessfulBackToManageCard}
    >
      <ExtendedInfoListItem
        title={l10n.tiroCardsCardSpedingLimitSuccessfulNewLimit}
        value={perDay(type, value)}
      />
      <ListDivider />
      <ExtendedInfoListItem
        title={l10n.tiroCardsCardSpedingLimitSuccessfulStartDate}
        value={startsOn ? mediumDate(startsOn) : ''}
      />
      <ListDivider />
      <ExtendedInfoListItem
        title={l10n.tiroCardsCardSpedingLimitSuccessfulEndDate}
        value={endsOn ? mediumDate(endsOn) : ''}
      />
    </CardResultScreen>
  );
}
