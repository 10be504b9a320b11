/*
 * Lays out the whole offer step for cash loans and cards alike, from an offer and the state of its
 * calculation. The class of the offer picks the header and the instalment in the footer, while the
 * product type picks the title and whether delivery is shown. Services and details appear only if
 * there are some to show. Nothing is kept here: actions go out through the callbacks, and the
 * button at the foot works only when all conditions for confirming hold.
 */
import { StyleSheet } from 'react-native';
import { useL10n } from 'sarvo_l10n';
import {
  FooterButton,
  LiveRegion,
  SarvoShimmer,
  SarvoText,
  SectionDivider,
  spacing,
  useColorTheme,
} from 'sarvo_ui';
import { ProgressContainer, SarvoAppBar, SarvoScaffold, StickyFooterShadow } from 'sarvo_ui_components';
import type { ProductOfferDetailState } from '../../application/ProductOfferDetailCubit.ts';
import { ProductOfferDetailCash, type ProductOfferDetailCredit } from '../../domain/offers/ProductOffer.ts';
import { hasAnswered } from '../../domain/offers/serviceRules.ts';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { CashFooter, CashHeader } from './CashOffer.tsx';
import { CreditFooter, CreditHeader } from './CreditOffer.tsx';
import { ProductOfferDetails } from './ProductOfferDetails.tsx';
import { ProductOfferVas } from './ProductOfferVas.tsx';

export type ProductOffer = ProductOfferDetailCash | ProductOfferDetailCredit;

interface ProductOfferDetailComponentProps {
  readonly offer: ProductOffer;
  readonly state: ProductOfferDetailState;
  /** Not for what the customer has chosen. */
  readonly isAvailable: boolean;
  readonly onAmountChanged: (amount: number) => void;
  readonly onEditingChanged: (isEditing: boolean) => void;
  readonly onTermsChanged: (months: number) => void;
  /**
   * Typed as any string, though CreditFooter passes only 'home' or 'pos'.
   */
  readonly onDeliveryChanged: (method: string) => void;
  readonly onServiceSelected: (service: VasProduct, isSelected: boolean) => void;
  readonly onVasTermsChanged: (agrees: boolean) => void;
  readonly onCiAnswered: (meetsConditions: boolean) => void;
  readonly onConfirm: () => void;
}

/**
 * From product type to translation key; a type without an entry here would have no title.
 */
const titles = {
  cashLoan: 'rtdmCashLoan',
  creditCard: 'creditCard',
  virtualCreditCard: 'virtualCreditCard',
} as const;

/** The offer, what the customer can change in it, and what it costs. */
export function ProductOfferDetailComponent({ offer, state, ...props }: ProductOfferDetailComponentProps) {
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { textSecondary } = useColorTheme();
  const { isCalculating, isEditingInput, isConfirming } = state;
  const { details, vasProducts } = offer;
  // Decided by class, as the product type may be undefined. The check also narrows the union,
  // which lets `offer.limit` be read in the other branch.
  const isCash = offer instanceof ProductOfferDetailCash;
  // A card without a product type counts as 'creditCard', so it gets that title and the delivery
  // part. A virtual card has to say so itself.
  const kind = offer.rtdmProductType ?? (isCash ? 'cashLoan' : 'creditCard');
  // Gets all services, hidden ones included, whereas the section below is drawn only if at least
  // one is visible.
  const isAnswered = hasAnswered(vasProducts, state);
  // Tells the customer why the button is off. While `isAdding` the reason is left out, but the
  // button stays off, since `canConfirm` still asks for `isAnswered`.
  const missing = isAnswered || state.isAdding ? undefined : l10n.confirmChosenInsurance;
  // Typing blocks the button just as calculating does: otherwise 7,000,000 could be confirmed on
  // the way to 70,000,000. When this is false the button gets no `onPressed`.
  const canConfirm = props.isAvailable && !isCalculating && !isEditingInput && !isConfirming && isAnswered;
  // During a confirmation the content stays visible under the progress. The footer treats typing
  // like calculating, so the old instalment is not shown beside a half-typed amount. The live
  // region stays mounted with nothing to say; only its text comes and goes.
  return (
    <SarvoScaffold
      testID="__productOfferDetailPage__"
      appBar={<SarvoAppBar title={l10n[titles[kind]]} />}
      body={
        <ProgressContainer isLoading={isConfirming} keepContentVisible>
          <StickyFooterShadow
            content={
              <>
                {isCash ? (
                  <CashHeader
                    offer={offer}
                    onAmountChanged={props.onAmountChanged}
                    onEditingChanged={props.onEditingChanged}
                    onTermsChanged={props.onTermsChanged}
                  />
                ) : (
                  <CreditHeader limit={offer.limit} isVirtual={kind === 'virtualCreditCard'} />
                )}
                <SectionDivider />
                {vasProducts.some(({ isVisible }) => isVisible) && (
                  <ProductOfferVas
                    services={vasProducts}
                    vasTerms={state.vasTerms}
                    ciQuestionsAnswer={state.ciQuestionsAnswer}
                    onSelected={props.onServiceSelected}
                    onTermsChanged={props.onVasTermsChanged}
                    onCiAnswered={props.onCiAnswered}
                  />
                )}
                {details.length > 0 && (
                  <SarvoShimmer isLoading={isCalculating}>
                    <ProductOfferDetails details={details} />
                  </SarvoShimmer>
                )}
                {!isCash && kind === 'creditCard' && (
                  <CreditFooter offer={offer} onDeliveryChanged={props.onDeliveryChanged} />
                )}
              </>
            }
            footer={
              <>
                {isCash && <CashFooter offer={offer} isCalculating={isCalculating || isEditingInput} />}
                <LiveRegion text={missing}>
                  {missing && (
                    <SarvoText.caption2 textAlign="center" color={textSecondary} style={styles.reason}>
                      {missing}
                    </SarvoText.caption2>
                  )}
                </LiveRegion>
                <FooterButton
                  testID="__continueButton__"
                  text={l10n.continueWord}
                  onPressed={canConfirm ? props.onConfirm : undefined}
                />
              </>
            }
          />
        </ProgressContainer>
      }
    />
  );
}

const styles = StyleSheet.create({ reason: { paddingTop: spacing.s, paddingHorizontal: spacing.m } });
