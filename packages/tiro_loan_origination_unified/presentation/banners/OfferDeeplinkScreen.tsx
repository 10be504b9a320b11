/*
 * Fetches the offers of a campaign and takes the customer to the right place, showing a waiting
 * page meanwhile. Signed-in customers go to a mandatory offer, straight into a journey, or to the
 * loans tab; guests go to the sign-in or the main screen, depending on the first offer. Every wait
 * is a chance for the customer to leave, so the screen checks that it is still on top before it
 * navigates further.
 */
import { useEntry, useOnOpened, useSarvoCore } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { ICurrentUserRepository, isGuest } from 'sarvo_shared_core';
import { showSarvoToast } from 'sarvo_ui';
import { SarvoScaffold, WaitingScreen } from 'sarvo_ui_components';
import { SignInCallbacks, signInEntry } from 'tiro_auth';
import {
  type LoansScreenArguments,
  type MainScreenArguments,
  type OfferDeeplinkArguments,
  Screens,
} from 'tiro_domain';
import type { OfferBannerData } from '../../domain/banners/OfferBannerData.ts';
import { LoanScreens } from '../../domain/LoanScreens.ts';
import { offerBannerRepository } from '../../infrastructure/offerBannerRepository.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { startJourney } from './openOffer.ts';

/** A campaign's link: the customer waits for the offers, and is led to them. */
export function OfferDeeplinkScreen(campaign: OfferDeeplinkArguments) {
  const { offerDeeplinkWaitingTitle } = useL10n(L10nTiroLoanOriginationUnified);
  const core = useSarvoCore();
  const { di, navigator } = core;
  const { entry } = useEntry();
  // Compares with the top of the stack at the moment of the call, so it must be asked again after
  // each wait.
  const isHere = () => navigator.stack.entries.at(-1) === entry;

  /** Who leaves the sign-in is done with the campaign; who signs in comes back to it. */
  const signIn = async () => {
    const callbacks = di.get(SignInCallbacks);
    // Takes itself off first, so a later sign-in does not bring the campaign back. The main screen
    // is set below the campaign's, which then opens anew and asks for the offers again, now for
    // the signed-in customer.
    const comeBack = async () => {
      callbacks.onComplete = undefined;
      void navigator.toMainScreen();
      void navigator.pushTyped(Screens.OfferDeeplinkScreen, { arguments: campaign });
    };
    callbacks.onComplete = comeBack;
    await navigator.pushTyped(signInEntry(core));
    // If the sign-in succeeded, `comeBack` has already moved the customer on, and going to the
    // main screen would undo that.
    if (!isHere()) return;
    // Clears only its own callback; one that another part has set since then is left in place.
    if (callbacks.onComplete === comeBack) callbacks.onComplete = undefined;
    void navigator.toMainScreen();
  };
  const goOn = ({ incomeOffer, loanOffers }: OfferBannerData) => {
    const prospect = loanOffers.some((it) => it.journeyStartPoint === 'DEDUP_BLOCK')
      ? loanOffers[0]
      : undefined;
    const mandatory = loanOffers.find((it) => it.mandatoryOffer);
    // A mandatory offer comes before everything else, even if a journey could start directly. It
    // replaces the waiting screen, so going back does not lead to it, and the journey starts once
    // the customer continues.
    if (mandatory) {
      return navigator.pushReplacementTyped(LoanScreens.ProductDisplayScreen, {
        arguments: {
          offer: mandatory,
          onContinue: (display) => void startJourney(core, mandatory, display.entry),
        },
        entry,
      });
    }
    if (prospect) return startJourney(core, prospect, entry);
    // Without a single offer to follow, all of them travel as arguments to the loans tab, so the
    // tab can show the campaign's offers.
    const offers: LoansScreenArguments = { incomeOffer, loanOffers };
    const loans: MainScreenArguments = { tab: 'loans', tabArguments: offers };
    return navigator.toMainScreen({ arguments: loans });
  };
  useOnOpened(async () => {
    const user = await di.get(ICurrentUserRepository).getCurrentUser();
    const reply = await offerBannerRepository(di).getDeeplinkOffers(campaign);
    // Both requests take time. If the customer has gone elsewhere by now, the reply is dropped
    // instead of pulling them back.
    if (!isHere()) return;
    const data = reply.unwrapOr(undefined);
    // A failed request ends here with a toast. A reply with an empty list goes on: a customer
    // lands on the loans tab, a guest on the main screen.
    if (data === undefined) {
      showSarvoToast({ isSuccess: false });
      return navigator.toMainScreen();
    }
    // No user at all is treated like a guest.
    if (user && !isGuest(user)) return goOn(data);
    return data.loanOffers[0]?.journeyStartPoint === 'WELCOME_PAGE' ? signIn() : navigator.toMainScreen();
  });
  return (
    <SarvoScaffold
      testID="__offerDeeplinkPage__"
      body={<WaitingScreen title={offerDeeplinkWaitingTitle.trim()} />}
    />
  );
}
