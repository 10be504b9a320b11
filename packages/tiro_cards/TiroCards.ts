import { ChildPackage } from 'sarvo_core';
import { cardsRoutes } from './routes.ts';

/** Customers look after their cards, from the first PIN to the replacement, and after the points that these earn. */
export class TiroCards extends ChildPackage {
  readonly name = 'TiroCards';

  override get routes() {
    return cardsRoutes;
  }

  /** All comes with the first screen. */
  registerDependencies(): void {}
}
