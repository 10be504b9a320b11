/*
 * The route arguments of a provider's page plus the callback that takes its answer.
 */
import type { PaymentAnswer } from '../../domain/payment/PaymentAnswer.ts';
import type { ProviderPageRouteArgs } from '../../domain/screens.ts';

export interface ProviderPageProps extends ProviderPageRouteArgs {
  readonly onAnswer: (answer: PaymentAnswer) => void;
}
