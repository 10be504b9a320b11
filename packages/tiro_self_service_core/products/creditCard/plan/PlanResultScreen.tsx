import type { ComponentProps } from 'react';
import { useBackGuard, useNavigator } from 'sarvo_core';
import { InfoScreen } from 'sarvo_ui_components';
import { backToAccount } from './backToAccount.ts';

interface PlanResultScreenProps extends ComponentProps<typeof InfoScreen> {
  readonly accountNumber: string;
}

/** What came of an order. The purchase below is shown as it was before: Back leads past it, to the account. */
export function PlanResultScreen({ accountNumber, ...info }: PlanResultScreenProps) {
  const navigator = useNavigator();
  useBackGuard(() => {
    backToAccount(navigator, accountNumber);
    return false;
  });
  return <InfoScreen image="star5" {...info} />;
}
