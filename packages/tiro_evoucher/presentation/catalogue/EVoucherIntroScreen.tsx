/*
 * Explains the shop in three steps to those who have no purchased vouchers, and sends the others
 * straight on to the dashboard. The list of purchases is loaded first, and its length decides
 * between the two. A failed read is turned into an empty list, so it leads to the introduction and
 * never to an error. The redirect runs in an effect, after the render in which the purchases are
 * known.
 */
import { ok } from 'neverthrow';
import { useEffect, useEffectEvent } from 'react';
import { useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import { IconedInfoListItem, MainHeading, SectionDivider, SectionHeading } from 'sarvo_ui';
import { InfoBody, LoadedView, SarvoAppBar, SarvoScaffold, useLoaded } from 'sarvo_ui_components';
import type { EVoucherPurchased } from '../../domain/EVoucher.ts';
import { VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawn } from '../pictures.ts';
import { useGiveWay } from '../useGiveWay.ts';
import { useVouchers } from '../useVouchers.ts';

/** Says how the shop works. Whoever has bought a voucher knows, and gets to the shop at once. */
export function EVoucherIntroScreen() {
  const l10n = useL10n(L10nTiroEvoucher);
  const vouchers = useVouchers();
  // Where it can't be had, it is read once more.
  const purchased = useLoaded<readonly EVoucherPurchased[]>(async () =>
    ok((await vouchers.retrievePurchasedVoucherTransactions()).unwrapOr([])),
  );
  const giveWay = useGiveWay();
  // False while loading as well as for an empty list. One purchase is enough to make it true.
  const isKnown = purchased.value !== undefined && purchased.value.length > 0;
  // An effect event sees the current giveWay without being a dependency, so the effect below runs
  // again only when isKnown changes.
  const openShop = useEffectEvent(() => giveWay(VoucherScreens.EVoucherDashboardScreen));
  useEffect(() => {
    if (isKnown) openShop();
  }, [isKnown]);
  // For a known buyer the content is false, which draws nothing, so the introduction does not
  // flash up before the dashboard opens.
  return (
    <SarvoScaffold
      testID="__evoucherIntroScaffold__"
      appBar={<SarvoAppBar title={l10n.tiroEvoucherIntroScreenTitle} testID="__evoucherIntroAppBar__" />}
      body={
        <LoadedView content={purchased} screenName="evoucher_intro">
          {() => !isKnown && <Introduction />}
        </LoadedView>
      }
    />
  );
}

/**
 * Picture, step and subtitle key. The step serves as the end of the title key and as part of the
 * test id: 'Claim' gives tiroEvoucherIntroClaim and __evoucherIntroClaimItem__. as const keeps the
 * literals, so the compiler can check the keys built from them.
 */
const steps = [
  ['choose', 'ChooseAProduct', 'tiroEvoucherIntroSelectAMerchant'],
  ['order', 'ReviewOrderAndPay', 'tiroEvoucherIntroReviewOrderInformation'],
  ['claim', 'Claim', 'tiroEvoucherIntroRedeemInTheMerchants'],
] as const;

function Introduction() {
  const l10n = useL10n(L10nTiroEvoucher);
  const navigator = useNavigator();
  return (
    <InfoBody
      scrollableKey="__evoucherIntroMainView__"
      primaryButtonText={l10n.tiroEvoucherIntroProceedButtonTitle}
      primaryButtonKey="__evoucherIntroProceedButton__"
      onPrimaryButtonPressed={() => void navigator.pushTyped(VoucherScreens.EVoucherDashboardScreen)}
    >
      <MainHeading
        title={l10n.tiroEvoucherIntroHeadingTitle}
        subtitle={l10n.tiroEvoucherIntroHeadingSubtitle}
        image={drawn('shop', 96)}
        testID="__evoucherIntroMainHeading__"
      />
      <SectionDivider />
      <SectionHeading title={l10n.tiroEvoucherIntroContentTitle} testID="__evoucherIntroContentTitle__" />
      {steps.map(([picture, step, text]) => (
        <IconedInfoListItem
          key={step}
          icon={drawn(picture, 32)}
          title={l10n[`tiroEvoucherIntro${step}`]}
          subtitle={l10n[text]}
          testID={`__evoucherIntro${step}Item__`}
        />
      ))}
    </InfoBody>
  );
}
