import { useFeatureFlag } from 'sarvo_shared_core';

/** What customers can do with instalments by credit card. */
export interface FlexibleFlags {
  /** Purchases that are paid in instalments are told apart. */
  readonly hasFlexible: boolean;
  /** Others can be spread too, and a plan be given up. */
  readonly hasConversion: boolean;
}

export function useFlexibleFlags(): FlexibleFlags {
  const hasFlexible = useFeatureFlag('us_41665_credit_card_flexible_installments');
  const hasConversion = useFeatureFlag('us_40036_credit_card_convert_transaction_2_ip');
  return { hasFlexible, hasConversion: hasFlexible && hasConversion };
}
