/*
 * Replaces this screen as soon as it opens: with the loan signature for one workflow path, with
 * the loan wizard for any other. The element's key and value pairs become the parameters of
 * either.
 */
import type { ElementProps } from 'dynamic_forms/rendering';
import { useEntry, useNavigator, useOnOpened } from 'sarvo_core';
import { Screens } from 'tiro_domain';
import { WaitingPage } from 'tiro_loan_shared/forms';
import type { WorkflowRedirection } from '../../domain/elements/journeyElements.ts';

/** Another application, or the signature, takes the place of this one. */
export function WorkflowRedirectionView({ element }: ElementProps<WorkflowRedirection>) {
  const navigator = useNavigator();
  const { entry } = useEntry();
  useOnOpened(() => {
    const { initItems, workflowPath } = element;
    // If a key occurs twice, the later value wins.
    const parameters = Object.fromEntries(initItems.map(({ key, value }) => [key, value]));
    if (workflowPath === 'loan-signature') {
      // The code and the type are taken out under new names, and what remains goes along as
      // `initData`.
      const { ApplicationCode: applicationCode, ProductType: productType, ...initData } = parameters;
      const contract = { applicationCode, productType, initData };
      void navigator.pushReplacementTyped(Screens.LoanSignatureScreen, { arguments: contract, entry });
      return;
    }
    const start = { parameters, workflowPath, fromPendingAction: false };
    void navigator.pushReplacementTyped(Screens.GetLoanWizard, { arguments: start, entry });
  });
  return <WaitingPage />;
}
