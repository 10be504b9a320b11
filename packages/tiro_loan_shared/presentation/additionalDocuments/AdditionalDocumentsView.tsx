/*
 * Joins the form element for additional documents to the screen that shows them. The element says
 * what is offered and chosen, each tick is dispatched back to it, and confirming or going back
 * leaves the step.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useOnOpened } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { useTracking } from 'tiro_tracking';
import type { AdditionalDocuments } from '../../domain/elements/AdditionalDocuments.ts';
import { sharedLoanEvents } from '../../infrastructure/sharedLoanEvents.ts';
import { leaveStep } from '../leaveStep.ts';
import { AdditionalDocsScreen } from './AdditionalDocsScreen.tsx';

/** What else the customer brings to the shop, as the form has it. */
export function AdditionalDocumentsView(props: ElementProps<AdditionalDocuments>) {
  const { element, dispatch } = props;
  const tracking = useTracking(sharedLoanEvents);
  const takesSocialInsurance = useFeatureFlag('us_78987__acl_social_insurance');
  // A hidden document, or one without a type, becomes an empty list, which `flatMap` drops. The
  // type for social insurance also needs its feature flag.
  const offered = element.documents
    .flatMap(({ isVisible, additionalDocumentType }) => (isVisible && additionalDocumentType) || [])
    .filter((type) => type !== 'socialInsurance' || takesSocialInsurance);
  useOnOpened(() => tracking.trackScreen('loan_origination_additional_documents'));

  // The chosen documents are in the form already, since each tick has been dispatched. What is
  // added here has to be dispatched before the step is left.
  const confirm = () => {
    tracking.track('loanOriginationAdditionalDocumentsClick');
    dispatch(
      FormElementEvent.changeMultipleValues([
        // Viet Nam
        changeOf(element, 'countryCode', 704),
        changeOf(element, 'documentCode', '000000'),
      ]),
    );
    leaveStep(props);
  };
  return (
    <AdditionalDocsScreen
      offered={offered}
      chosen={element.selectedDocuments}
      onChanged={(chosen) =>
        dispatch(FormElementEvent.changeValue(changeOf(element, 'selectedDocuments', chosen)))
      }
      onConfirm={confirm}
      onGoBack={() => leaveStep(props, true)}
    />
  );
}
