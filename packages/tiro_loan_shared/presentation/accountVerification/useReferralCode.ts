/*
 * Adds an optional referral code to the form: the hook reads the code from the element and gives
 * back a menu with one item, to remove the code if there is one and to add it if there is none.
 * Both items end in the same `change`, which writes the form, clears the element's validation
 * errors and shows a toast. The hook keeps no state, so the menu turns over only when the form
 * renders anew.
 */
import { changeOf, FormElementEvent } from 'dynamic_forms';
import type { ElementProps } from 'dynamic_forms/rendering';
import { useSarvoCore } from 'sarvo_core';
import { IValidationErrorsRepository } from 'sarvo_dynamic_forms/workflow';
import { useL10n } from 'sarvo_l10n';
import { useFeatureFlag } from 'sarvo_shared_core';
import { showSarvoToast } from 'sarvo_ui';
import type { AccountVerification } from '../../domain/elements/AccountVerification.ts';
import { LoanSharedScreens } from '../../domain/LoanSharedScreens.ts';
import { L10nTiroLoanShared } from '../../l10n/L10nTiroLoanShared.ts';

/** The code of the employee who advised the customer, and the menu to add or remove it. */
export function useReferralCode({ element, dispatch }: ElementProps<AccountVerification>) {
  const l10n = useL10n(L10nTiroLoanShared);
  const { di, navigator } = useSarvoCore();
  const isOffered = useFeatureFlag('f_59190_referral_code') && !element.hideReferalCode;
  // This return has to stay below the hooks, as React wants them in the same order on each render.
  if (!isOffered) return { menu: [] };

  const change = (code: string) => {
    dispatch(FormElementEvent.changeValue(changeOf(element, 'referalCode', code)));
    // What was wrong with the last one is no longer true.
    di.get(IValidationErrorsRepository).removeErrorsFromStream(element.id);
    const { accountVerificationReferralCodeAdded: added, accountVerificationReferralCodeRemoved: removed } =
      l10n;
    showSarvoToast({ isSuccess: true, message: code ? added : removed });
  };
  const add = async () => {
    const code = await navigator.pushTyped(LoanSharedScreens.ReferralCodeScreen);
    // Whoever leaves the screen without a code changes nothing and sees no toast.
    if (code) change(code);
  };
  const referralCode = element.referalCode;
  const item = referralCode
    ? {
        title: l10n.accountVerificationReferralCodeRemove,
        onTap: () => change(''),
        testID: '__referralCodePopupMenuButton-remove__',
      }
    : {
        title: l10n.accountVerificationReferralCodeAdd,
        onTap: () => void add(),
        testID: '__referralCodePopupMenuButton-add__',
      };
  return { referralCode, menu: [item] };
}
