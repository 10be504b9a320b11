/*
 * Holds the screens on which a voucher journey stops, each with a text and at most one way on.
 * They differ in where they lead: some go to the main screen, others close their own entry and so
 * uncover what lies below. Where the back guard answers false, going back is refused and the
 * customer leaves by the buttons.
 */
import { useBackGuard, useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { InfoBody, InfoScreen, SarvoAppBar, SarvoScaffold, useFailureWords } from 'sarvo_ui_components';
import { L10nTiroEvoucher } from '../l10n/L10nTiroEvoucher.ts';
import { drawn } from './pictures.ts';

/**
 * Shared by the drawn pictures of this file, so that the empty states look alike.
 */
const pictureSize = 136;

/** The voucher service is out of order, or out of reach. */
export function EVoucherCommonErrorScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  // The title and subtitle given here go through useFailureWords, and its result is spread into
  // the screen, so the words shown are the ones it returns.
  const words = useFailureWords({
    title: l10n.tiroEvoucherCommonErrorTitle,
    subtitle: l10n.tiroEvoucherCommonErrorSubTitle,
  });
  const navigator = useNavigator();
  // The close button and the main button do the same, so there is no way back into the step that
  // failed.
  const toHome = () => void navigator.toMainScreen();
  useBackGuard(() => false);
  return (
    <InfoScreen
      appBarTitle=""
      leading="close"
      onClose={toHome}
      image="star1"
      {...words}
      primaryButtonText={l10n.tiroEvoucherValidationErrorScreenBackToHome}
      onPrimaryButtonPressed={toHome}
    />
  );
}

/** The voucher is sold out, or costs something else by now. */
export function EVoucherNotAvailableScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  // Closing without a result returns to the screen below, where the customer can go on shopping.
  const { close } = useEntry();
  useBackGuard(() => false);
  return (
    <InfoScreen
      appBarTitle=""
      leading="close"
      onClose={() => close()}
      image="star1"
      title={l10n.tiroEvoucherNotAvailableTitle}
      subtitle={l10n.tiroEvoucherNotAvailableSubtitle}
      primaryButtonText={l10n.tiroEvoucherNotAvailableContinueShopping}
      onPrimaryButtonPressed={() => close()}
    />
  );
}

/** The customer has neither a card nor a credit line in use. */
export function EVoucherNoPaymentMenthodScreen() {
  // No back guard here: unlike the screens with a close button, this one can also be left by going
  // back.
  const l10n = useL10n(L10nTiroEvoucher);
  const navigator = useNavigator();
  return (
    <InfoScreen
      appBarTitle={l10n.tiroEvoucherNoPaymentMenthodTitle}
      image="star1"
      title={l10n.tiroEvoucherNoPaymentMenthodHeading}
      subtitle={l10n.tiroEvoucherNoPaymentMenthodContent}
      primaryButtonText={l10n.tiroEvoucherValidationErrorScreenBackToHome}
      onPrimaryButtonPressed={() => void navigator.toMainScreen()}
    />
  );
}

/**
 * Replaces the list of bought vouchers when that list is empty.
 */
export function EVoucherNoVoucherScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  const { close } = useEntry();
  return (
    <InfoScreen
      appBarTitle={l10n.tiroEvoucherNoVoucherScreenTitle}
      leading="goBack"
      customImage={drawn('claim', pictureSize)}
      title={l10n.tiroEvoucherNoVoucherScreenHeadingTitle}
      subtitle={l10n.tiroEvoucherNoVoucherScreenHeadingContent}
      primaryButtonText={l10n.tiroEvoucherIntroScreenTitle}
      onPrimaryButtonPressed={() => close()}
    />
  );
}

/**
 * Wraps the no-results body in a screen of its own, for when no list is there to hold it.
 */
export function EVoucherNoResultsFoundScreen() {
  const { close } = useEntry();
  useBackGuard(() => false);
  return (
    <SarvoScaffold
      appBar={<SarvoAppBar leading="close" onClose={() => close()} />}
      body={<EVoucherNoSearchResult />}
    />
  );
}

/**
 * Has no scaffold or app bar, so it fits inside another screen, as in the merchant list when that
 * is empty.
 */
export function EVoucherNoSearchResult() {
  const l10n = useL10n(L10nTiroEvoucher);
  return (
    <InfoBody
      customImage={drawn('noResults', pictureSize)}
      title={l10n.tiroEvoucherNoSearchHistoryTitle}
      subtitle={l10n.tiroEvoucherNoSearchHistoryContent}
    />
  );
}
