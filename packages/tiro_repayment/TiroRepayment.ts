import { ChildPackage } from 'sarvo_core';
import { repaymentRoutes } from './routes.ts';

/** Customers pay back what they owe, or promise to. */
export class TiroRepayment extends ChildPackage {
  readonly name = 'TiroRepayment';

  override get routes() {
    return repaymentRoutes;
  }

  /** What the screens need comes with the first of them. */
  registerDependencies(): void {}
}
