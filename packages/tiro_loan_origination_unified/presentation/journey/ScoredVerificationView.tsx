import type { ElementProps } from 'dynamic_forms/rendering';
import { type AccountVerification, AccountVerificationView } from 'tiro_loan_shared/forms';
import { useDeviceScoring } from './useDeviceScoring.ts';

/** In an application, the lender looks at the device once more before it decides. */
export function ScoredVerificationView(props: ElementProps<AccountVerification>) {
  const lookAtDevice = useDeviceScoring();
  return <AccountVerificationView {...props} onContinue={() => lookAtDevice('0BOD')} />;
}
