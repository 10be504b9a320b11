import type { ElementProps } from 'dynamic_forms/rendering';
import { useSarvoCore } from 'sarvo_core';
import { type AccountVerification, AccountVerificationView } from 'tiro_loan_shared/forms';
import { lookAtDevice } from './lookAtDevice.ts';

/** In an application, the lender looks at the device once more before it decides. */
export function ScoredVerificationView(props: ElementProps<AccountVerification>) {
  const { di } = useSarvoCore();
  return <AccountVerificationView {...props} onContinue={() => lookAtDevice(di, '0BOD')} />;
}
