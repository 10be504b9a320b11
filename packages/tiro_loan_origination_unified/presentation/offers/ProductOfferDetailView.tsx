/*
 * Joins the offer step to its cubit, the form, navigation and analytics. What the customer changes
 * becomes a change of a form element and goes to the calculator, whose state is drawn together
 * with the element. Problems and changed offers are told by a listener on the cubit, news in the
 * form by an effect that holds back during a calculation. Confirming may first ask about a
 * service, and leaving during a calculation first sends what was chosen.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import { type ElementProps, useElementChanges } from 'dynamic_forms/rendering';
import { useEffect, useEffectEvent, useRef, useState } from 'react';
import { useBloc, useBlocListener, waitAtMost } from 'sarvo_bloc';
import { useBackGuard, useEntry, useOnOpened, useOwnBloc, useSarvoCore } from 'sarvo_core';
import { StepForm } from 'sarvo_dynamic_forms/forms';
import { useL10n } from 'sarvo_l10n';
import { Debouncer } from 'sarvo_shared_core';
import { showNetworkIssueDialog, showNotice, showSarvoToast } from 'sarvo_ui';
import { leaveStep, useJourney } from 'tiro_loan_shared/forms';
import { ProductOfferDetailCubit } from '../../application/ProductOfferDetailCubit.ts';
import { ProductOfferDetailCash, type ProductOfferDetailCredit } from '../../domain/offers/ProductOffer.ts';
import { questionAbout } from '../../domain/offers/serviceRules.ts';
import type { VasProduct } from '../../domain/offers/VasProduct.ts';
import { loanTracking } from '../../infrastructure/loanTracking.ts';
import { L10nTiroLoanOriginationUnified } from '../../l10n/L10nTiroLoanOriginationUnified.ts';
import { useDeviceScoring } from '../journey/useDeviceScoring.ts';
import { tellExpiredOffer } from '../shared/tellExpiredOffer.ts';
import { type ProductOffer, ProductOfferDetailComponent } from './ProductOfferDetailComponent.tsx';
import { useServiceQuestions } from './useServiceQuestions.tsx';

/** For the lender's answer, when the customer wants to leave. */
const longestWait = 5000;

/** The step in which the customer makes the lender's offer their own. */
export function ProductOfferDetailView(props: ElementProps<ProductOffer>) {
  const { element, dispatch } = props;
  const l10n = useL10n(L10nTiroLoanOriginationUnified);
  const { di, navigator } = useSarvoCore();
  const { entry, close } = useEntry();
  const tracking = loanTracking(di);
  const journey = useJourney();
  const lookAtDevice = useDeviceScoring();
  const calculator = useOwnBloc(() => new ProductOfferDetailCubit(journey, element.id ?? ''));
  const state = useBloc(calculator);
  const { isCalculating } = state;
  const askAbout = useServiceQuestions();
  const { vasProducts } = element;
  useElementChanges(vasProducts);
  const step = element.getFirstParentOfType(StepForm);
  // Without a surrounding step the chain gives undefined, and the offer counts as available.
  const isAvailable = !step?.errors.some(({ type }) => type === 'noOffers');

  useEffect(() => {
    calculator.start();
    return () => calculator.close();
  }, [calculator]);
  useOnOpened(() => tracking.trackScreen('product_calculator'));
  /** Whoever types an amount passes others: analytics hear of the one that stands. */
  const [amounts] = useState(() => new Debouncer(1500));
  // True while sending on the way out, and after that unless there was a problem. A ref, because
  // the back guard has to see the change at once and nothing is drawn from it.
  const isSent = useRef(false);
  const leaveOnceSent = async () => {
    isSent.current = true;
    // Past the limit the customer leaves even without an answer: only a problem known by then sets
    // `isSent` back and keeps them here.
    await waitAtMost(longestWait, calculator.send());
    isSent.current = calculator.state.problem === undefined;
    // A second press on back may have left the step during the wait, so the entry is asked before
    // it is closed.
    if (isSent.current && entry.mayLeave()) close();
  };
  useBackGuard(() => {
    // Whoever is tired of waiting, or can't be heard, leaves all the same.
    if (isCalculating && !state.problem && !isSent.current) {
      // The first press is held back here and leaves later by `close`. Pressed again during the
      // wait, `isSent` is true and the guard lets go.
      void leaveOnceSent();
      return false;
    }
    tracking.track('loanOriginationProductCalculatorBackClick');
    return true;
  });

  const tellProcessError = () => showSarvoToast({ isSuccess: false, message: l10n.processingError });
  const tellOffline = async () => {
    const isRetried = await showNetworkIssueDialog(navigator, () => {
      // Only a retry outside a calculation counts as another click on the button. The state is
      // read from the calculator, as the one from the render may be outdated when the dialog calls
      // back.
      if (!calculator.state.isCalculating) tracking.track('loanOriginationProductCalculatorClick');
      void calculator.retry();
    });
    if (!isRetried) calculator.revert();
  };
  useBlocListener(calculator, (previous, { problem, hasChanged }) => {
    // Only the step from false to true counts, so later states that still say `hasChanged` open no
    // second notice.
    if (hasChanged && !previous.hasChanged) {
      const { offerChangedTitle: title, offerChangedText: text, okGotIt: button } = l10n;
      void showNotice(navigator, { title, text, button, testID: '__offerChanged__' });
    }
    // Other changes of state carry the same problem along and end here. Compared by identity, so a
    // new problem with the same message is told again.
    if (problem === undefined || problem === previous.problem) return;
    if (problem.isNetworkIssue) void tellOffline();
    else if (problem.isProcessError) tellProcessError();
    else showSarvoToast({ isSuccess: false, message: problem.message });
  });

  /** What each form says about itself. */
  const tellNews = useEffectEvent(async () => {
    // Cleared in the form as it is told, or the next run of the effect would tell it again.
    if (element.processError) {
      dispatch(FormElementEvent.changeValue(changeOf(element, 'processError', undefined)));
      tellProcessError();
    }
    // An unavailable offer gets this notice only; whether it has expired is then not looked at.
    if (!isAvailable) {
      void showNotice(navigator, { title: l10n.modifyLoanParameters, button: l10n.okGotIt });
    } else if (element.expiredOffer && (await tellExpiredOffer({ di, navigator }))) {
      // Set before the step is left, so that the form already says to continue.
      dispatch(FormElementEvent.changeValue(changeOf(element, 'isContinue', true)));
      leaveStep(props);
    }
  });
  // Runs on opening, for a new element and when a calculation starts or ends. As an effect event,
  // `tellNews` reads the latest render without being a dependency.
  useEffect(() => {
    // The customer may have chosen something else meanwhile.
    if (!isCalculating) void tellNews();
  }, [element, isCalculating]);

  const select = (service: VasProduct, isSelected: boolean) =>
    calculator.choose([changeOf(service, 'isSelected', isSelected)]);

  const confirm = async () => {
    const question = questionAbout(vasProducts, state);
    // Only a cash loan has this figure; for a card the question is asked without it.
    const instalment =
      element instanceof ProductOfferDetailCash ? element.fallbackTotalMontlyInstallment : undefined;
    // Three outcomes: false confirms the offer as it stands, true goes on to add the service, and
    // undefined does neither. Where there is nothing to ask, it counts as false.
    const isWanted = question ? await askAbout(question, instalment) : false;
    if (isWanted === false) {
      tracking.track('loanOriginationProductCalculatorClick');
      lookAtDevice('ON_JOURNEY');
      void calculator.confirm();
    }
    if (!isWanted) return;
    // The health package is only selected, so the customer has to confirm again. A smaller service
    // is selected and confirmed in one call.
    if (question?.about === 'healthPackage') select(question.service, true);
    if (question?.about === 'smallerService')
      void calculator.confirmWith(changeOf(question.service, 'isSelected', true), instalment);
  };

  return (
    <ProductOfferDetailComponent
      offer={element}
      state={state}
      isAvailable={isAvailable}
      onAmountChanged={(amount) => {
        // The cast holds because only CashHeader gets this callback, and it is drawn for cash
        // loans alone. The form gets each amount at once, only the tracking waits.
        calculator.choose([changeOf(element as ProductOfferDetailCash, 'amount', amount)]);
        amounts.debounce(() => tracking.track('loanOriginationProductCalculatorAmountClick'));
      }}
      onEditingChanged={(isEditing) => calculator.setIsEditingInput(isEditing)}
      onTermsChanged={(months) => {
        calculator.choose([changeOf(element as ProductOfferDetailCash, 'terms', months)]);
        tracking.track('loanOriginationProductCalculatorTenureClick');
      }}
      onDeliveryChanged={(method) =>
        calculator.choose([changeOf(element as ProductOfferDetailCredit, 'selectedDeliveryMethod', method)])
      }
      onServiceSelected={(service, isSelected) => {
        // Tracked here and not in `select`, so a service added through a question is not counted
        // as a click in the list.
        select(service, isSelected);
        tracking.track('loanOriginationProductCalculatorVasClicked');
      }}
      onVasTermsChanged={(agrees) => calculator.setVasTerms(agrees)}
      onCiAnswered={(meetsConditions) => calculator.setCiQuestionsAnswer(meetsConditions)}
      onConfirm={() => void confirm()}
    />
  );
}
