/*
 * Loads a contract's mandate and leads the customer through setting it up. If there is news of a
 * mandate begun earlier, the success screen takes over as soon as loading ends. Otherwise Continue
 * picks an account, asking for one where needed, and hands it to the account screen, whose result
 * decides whether to load again. Going back or closing leads to the main screen.
 */
import { err, ok } from 'neverthrow';
import { useEffect, useEffectEvent, useState } from 'react';
import { type ServiceLocator, useBackGuard, useEntry, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { followReading } from 'sarvo_shared/once';
import { Failure } from 'sarvo_shared_core';
import { LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { DirectDebitDetailsRouteArguments } from 'tiro_domain';
import { trackingOf, useTracking } from 'tiro_tracking';
import { takesMandates } from '../../domain/mandate/authModes.ts';
import { isSetUp, type Mandate, type MandateAccount } from '../../domain/mandate/Mandate.ts';
import { DirectDebitScreens } from '../../domain/screens.ts';
import { bankIfscRepository } from '../../infrastructure/finder/bankIfscRepository.ts';
import { findNews, type MandateNews } from '../../infrastructure/mandate/begunMandates.ts';
import { mandateEvents, ofMandate } from '../../infrastructure/mandate/mandateEvents.ts';
import { mandateRepository } from '../../infrastructure/mandate/mandateRepository.ts';
import { recordMandate } from '../../infrastructure/mandate/recordMandate.ts';
import { L10nTiroDirectDebit } from '../../l10n/L10nTiroDirectDebit.ts';
import { MandateDetailsView } from './MandateDetailsView.tsx';

interface Details {
  readonly mandate: Mandate;
  /** As the lender knows it, where its branch could be found. */
  readonly account: MandateAccount | undefined;
  /**
   * Present only for a mandate that is set up and for which something was found; it sends the
   * customer on to the success screen.
   */
  readonly news: MandateNews | undefined;
}

/**
 * Only a failed or empty answer for the mandate itself makes the whole load fail. The branch
 * lookup is optional.
 */
async function loadDetails(di: ServiceLocator, contractNumber: string) {
  const answer = await mandateRepository(di).getMandate(contractNumber);
  if (answer.isErr()) return err(answer.error);
  const mandate = answer.value;
  if (!mandate) return err(Failure('unexpected'));
  const news = isSetUp(mandate) ? await findNews(di, contractNumber) : undefined;
  const { ifsc, holderName, accountNumber } = mandate.known;
  // A failed lookup counts as no branch, so the details still show and the customer is asked for
  // the account later.
  const found = ifsc ? (await bankIfscRepository(di).getIfscDetails(ifsc)).unwrapOr(undefined) : undefined;
  // The lender's own codes for it count more than those of the directory.
  const branch = found && {
    ...found,
    branchCode: mandate.known.branchCode || found.branchCode,
    micr: mandate.known.micr || found.micr,
  };
  // An account exists only with its branch. A known holder and number without a branch found are
  // dropped here, and the form starts empty.
  const account = branch && { holderName, accountNumber, branch };
  return ok<Details>({ mandate, account, news });
}

/** What the lender may collect for a contract. From here the customer sets it up. */
export function DirectDebitDetailScreen({ contractNumber }: DirectDebitDetailsRouteArguments) {
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();
  const l10n = useL10n(L10nTiroDirectDebit);
  const { track } = useTracking(mandateEvents);
  // The account from the last visit to the account screen. It outlives a reload and goes before
  // the one the lender knows.
  const [entered, setEntered] = useState<MandateAccount>();
  const content = useLoaded(() => loadDetails(di, contractNumber));
  const { mandate, news } = content.value ?? {};
  const toHome = () => void navigator.toMainScreen();
  const leaveBy = (button: 'back' | 'cross') => {
    track('screenLeft', { button, screen: 'direct_debit_details' });
    // Before loading ends there is no mandate, and the event goes out without its data.
    track('detailsCross', {}, mandate && ofMandate(mandate));
    toHome();
  };
  useBackGuard(() => {
    leaveBy('back');
    return false;
  });

  const isLoaded = mandate !== undefined;
  // An effect event reads the current mandate and news without being a dependency, so the effect
  // below runs when loading ends and not whenever one of them changes.
  const onLoaded = useEffectEvent(() => {
    if (!mandate) return;
    const tracking = trackingOf(di, mandateEvents, ofMandate(mandate));
    tracking.trackScreen('direct_debit_details');
    tracking.trackScreen('ddm_direct_Debit_details');
    tracking.track('screenSeen', { screen: 'ddm_direct_Debit_details' });
    if (!news) return;
    const opened = { entry, arguments: { mandate, vendor: news.vendor } };
    // Replaces this screen instead of covering it, so the details don't wait underneath with an
    // open Continue button.
    void navigator.pushReplacementTyped(DirectDebitScreens.DdmSuccessScreen, opened);
    void followReading(core, news.begun);
  });
  useEffect(() => {
    if (isLoaded) onLoaded();
  }, [isLoaded]);

  const goOn = async ({ mandate, account: known }: Details) => {
    const { AddUpdateBankDetailsScreen, UserAccountDetailScreen } = DirectDebitScreens;
    track('detailsConfirmed', {}, ofMandate(mandate));
    track('detailsContinue', {}, ofMandate(mandate));
    // Not awaited: the customer goes on without waiting for the record.
    void recordMandate(di, 'directDebit', mandate);
    const isServed = known && takesMandates(known.branch);
    const isComplete = isServed && known.holderName !== '' && known.accountNumber !== '';
    // The account entered here comes first, then the lender's if it is complete, and last the
    // form. A known account at a served bank with an empty holderName opens the form with what is
    // known; one at a bank not served opens it empty with needs 'servedBank'; with no known
    // account, needs is undefined.
    const account =
      entered ??
      (isComplete
        ? known
        : await navigator.pushTyped(AddUpdateBankDetailsScreen, {
            arguments: {
              mandate,
              ...(isServed ? { account: known } : { needs: known && 'servedBank' }),
            },
          }));
    // Closing the form without an account ends the attempt, and the customer stays on the details.
    if (!account) return;
    const visit = await navigator.pushTyped(UserAccountDetailScreen, { arguments: { mandate, account } });
    if (!visit) return;
    // Whoever comes back wants to correct it, not to enter it anew.
    setEntered(visit.account);
    // An attempt may have changed the mandate, so it is fetched again. After a visit without one,
    // what is shown still holds.
    if (visit.hasTried) content.reload();
  };
  return (
    <SarvoScaffold
      testID="__page_direct_debit_details__"
      appBar={<SarvoAppBar title={l10n.ddmDetailTitle} leading="close" onClose={() => leaveBy('cross')} />}
      body={
        <LoadedView content={content} screenName="direct_debit_details_screen" onHome={toHome}>
          {(details) => (
            <MandateDetailsView
              mandate={details.mandate}
              onContinue={() => void goOn(details)}
              onHome={toHome}
            />
          )}
        </LoadedView>
      }
    />
  );
}
