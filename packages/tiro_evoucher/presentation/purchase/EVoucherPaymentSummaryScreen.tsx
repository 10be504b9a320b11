/*
 * Shows a bought voucher with its code, the order and the steps to redeem it. One flag, isNew,
 * decides how the screen behaves. Right after the payment it has a success heading, no back arrow
 * and two buttons that lead home or to the bought vouchers. Opened from the list it is a plain
 * page with the product's name on top, no footer and the usual way back.
 */
import { useBackGuard, useEntry, useNavigator } from 'sarvo_core';
import { useL10n } from 'sarvo_l10n';
import {
  IconedInfoListItem,
  MainHeading,
  PrimaryButton,
  SecondaryButton,
  SectionDivider,
  TertiaryButton,
  VerticalButtonsLayout,
} from 'sarvo_ui';
import { SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import { type EVoucherPaymentSummaryRouteArgs, VoucherScreens } from '../../domain/screens.ts';
import { L10nTiroEvoucher } from '../../l10n/L10nTiroEvoucher.ts';
import { drawn } from '../pictures.ts';
import { OrderDetails } from './OrderDetails.tsx';
import { VoucherCode } from './VoucherCode.tsx';

/**
 * Each step holds the key of a picture and the keys of two texts. With "as const" the keys stay
 * literal types, so a misspelled one fails to compile where drawn and l10n look it up. The texts
 * are read while rendering and so follow the language.
 */
const steps = [
  ['present', 'tiroEvoucherPaymentSummaryDetailsStep1', 'tiroEvoucherPaymentSummaryDetailsStep1Body'],
  ['merchant', 'tiroEvoucherPaymentSummaryDetailsStep2', 'tiroEvoucherPaymentSummaryDetailsStep2Body'],
  ['claim', 'tiroEvoucherPaymentSummaryDetailsStep3', 'tiroEvoucherPaymentSummaryDetailsStep3Body'],
] as const;

/** A bought voucher with its code: right after the payment, and whenever the customer looks it up. */
export function EVoucherPaymentSummaryScreen({ purchased, isNew }: EVoucherPaymentSummaryRouteArgs) {
  const l10n = useL10n(L10nTiroEvoucher);
  const navigator = useNavigator();
  // The entry tells the navigator which screen to replace when the customer moves on to their
  // vouchers.
  const { entry } = useEntry();
  const { product } = purchased;
  // Shared by the done button and the back guard, so both ways out of a new purchase end in the
  // same place.
  const toHome = () => void navigator.toMainScreen();
  // Passes the voucher along, so the list can show it even if the lender doesn't list it yet. As
  // this screen is replaced, going back from the list doesn't return to the success message.
  const toMyVouchers = () =>
    void navigator.pushReplacementTyped(VoucherScreens.EVoucherMyVoucherScreen, {
      entry,
      transition: 'instant',
      arguments: { bought: purchased },
    });
  // For a new purchase, going back means going home: the guard starts that move itself and answers
  // false, so that the ordinary step back doesn't happen as well. For a voucher from the list it
  // answers true and does nothing else.
  useBackGuard(() => {
    if (isNew) toHome();
    return !isNew;
  });
  // The footer is false for a voucher that isn't new, and nothing is drawn there. The link to the
  // branches passes the id of the product, not that of the purchase, since the places belong to
  // what is sold.
  return (
    <SarvoScaffold
      testID="__evoucherPaymentSummary__"
      appBar={<SarvoAppBar title={l10n.tiroEvoucherDetailsScreenTitle} leading={isNew ? 'none' : 'goBack'} />}
      body={
        <StickyFooterShadow
          content={
            <>
              {isNew ? (
                <MainHeading
                  title={l10n.tiroEvoucherPaymentSummaryDetailsHeaderTitle}
                  subtitle={l10n.tiroEvoucherPaymentSummaryDetailsHeaderSubtitle}
                  image={drawn('shop', 96)}
                />
              ) : (
                <MainHeading title={product.name} image={drawn('claim', 96)} />
              )}
              <VoucherCode purchased={purchased} />
              <SectionDivider />
              <OrderDetails product={product} />
              <TertiaryButton
                text={l10n.tiroEvoucherPaymentSummaryDetailsViewParticipatingBranches}
                alignment="centerLeft"
                onPressed={() =>
                  void navigator.pushTyped(VoucherScreens.EVoucherRedemptionPlaceScreen, {
                    arguments: { voucherId: product.id },
                  })
                }
              />
              <SectionDivider />
              {steps.map(([picture, title, text]) => (
                <IconedInfoListItem
                  key={title}
                  icon={drawn(picture, 32)}
                  title={l10n[title]}
                  subtitle={l10n[text]}
                />
              ))}
            </>
          }
          footer={
            isNew && (
              <VerticalButtonsLayout
                primaryButton={
                  <PrimaryButton
                    text={l10n.tiroEvoucherPaymentSummaryDetailsDoneButton}
                    onPressed={toHome}
                    testID="__doneButton__"
                  />
                }
                secondaryButton={
                  <SecondaryButton
                    text={l10n.tiroEvoucherPaymentSummaryDetailsBackToMyVouchersButton}
                    onPressed={toMyVouchers}
                    testID="__toMyVouchersButton__"
                  />
                }
              />
            )
          }
        />
      }
    />
  );
}
