/*
 * Plugs self-service into the app: it supplies the package's routes and fills the service locator
 * with product data, finders for things the customer has begun, a dashboard widget, a menu row and
 * developer tools. Nearly all feature code sits behind dynamic imports inside callbacks, so
 * registering stays cheap and a feature is loaded when first used. The card overview and the
 * contract repository both get their products through the same loadProducts function. A market
 * subclass only has to give its name.
 */
import { err } from 'neverthrow';
import { filter, take } from 'rxjs';
import { ChildPackage, type SarvoRoute, type ServiceLocator } from 'sarvo_core';
import { Messages } from 'sarvo_l10n';
import { DevToolsItemsToken, EndFindersToken } from 'sarvo_shared';
import { Failure } from 'sarvo_shared_core';
import { IContractRepository, ProductChanges, ProductChangesToken } from 'tiro_domain';
import {
  AccountMenuRowsToken,
  DashboardWidgetsToken,
  HomeEventsToken,
  IProductOverview,
} from 'tiro_home_core';
import { selfServiceRoutes } from './routes.ts';

/** By which the back-end places the block on the dashboard. */
const manualRefreshId = 'ddac9c8e-dc82-481a-a6c5-d3e011188af0';

/** Self-service, as all markets have it. */
export abstract class TiroSelfServiceCore extends ChildPackage {
  /**
   * A getter, because the subclass sets its name field after this class has been constructed; a
   * field initialised here would read the name too early.
   */
  override get routes(): readonly SarvoRoute[] {
    return selfServiceRoutes(this.name);
  }

  /**
   * The finders, dashboard widgets, menu rows and developer tools are looked up at once, so their
   * tokens must be in the locator before this runs. HomeEventsToken is looked up later, when the
   * product overview is first asked for.
   */
  registerDependencies(locator: ServiceLocator): void {
    // Callers get the products only after Messages.ready() has resolved. A failed import or a
    // failed wait rejects, and each caller below decides what to do about that.
    const loadProducts = async () => {
      const { openProducts } = await import('./overview/screens.tsx');
      const products = openProducts(locator);
      await Messages.ready();
      return products;
    };
    const finders = locator.get(EndFindersToken);
    finders.add('drawdown', {
      async list(accountNumber) {
        const { listDrawn } = await import('./products/lumar/drawdown/listDrawn.ts');
        return listDrawn(locator, accountNumber);
      },
      tell: async (begun) => (await import('./products/tellLater.ts')).tellDrawn(begun),
    });
    finders.add('gateway payment', {
      ask: async (payment) => (await import('./gateway/gatewayAnswer.ts')).findGatewayEnd(payment),
    });
    finders.add('earlyRepayment', {
      async ask({ subject, parts }) {
        const { findEarlyRepayment } = await import('./products/bnpl/earlyRepayment/findEarlyRepayment.ts');
        return findEarlyRepayment(locator, subject, parts);
      },
      tell: async (begun) => (await import('./products/tellLater.ts')).tellOrderedPlans(begun),
    });
    // Both kinds of plan event end in the same finder, which gets the whole begun item.
    for (const kind of ['instalments for', 'cancellation of'] as const) {
      finders.add(kind, {
        async ask(begun) {
          const { findPlanEnd } = await import('./products/creditCard/plan/findPlanEnd.ts');
          return findPlanEnd(locator, begun);
        },
      });
    }
    // Kept in a variable as well, because the developer tool that reloads the Home tiles signals
    // through this same object.
    const changes = new ProductChanges();
    locator.registerSingleton(ProductChangesToken, changes);
    locator.registerLazySingleton(IProductOverview, () => {
      // Home opens: the products of those who have some are asked for while it still loads.
      const { customer } = locator.get(HomeEventsToken);
      // Take(1) ends the subscription at the first customer whose state is 'client', so later
      // sign-on changes start no further early load. A failure here is dropped, as nobody waits
      // for this result; loadCards runs loadProducts again and passes its failure on.
      customer
        .pipe(
          filter((user) => user?.signOnState === 'client'),
          take(1),
        )
        .subscribe(() => void loadProducts().catch(() => {}));
      return { loadCards: loadProducts };
    });
    locator.registerSingleton(IContractRepository, {
      async getContractInfo(filter, refresh) {
        // A failed load becomes undefined and then an err result, so callers meet it as a value
        // and not as a rejection.
        const products = await loadProducts().catch(() => undefined);
        return products?.contracts.getContractInfo(filter, refresh) ?? err(Failure('unexpected'));
      },
    });
    locator
      .get(DashboardWidgetsToken)
      .add(
        manualRefreshId,
        async () =>
          (await import('./manualRefresh/PendingActionsManualRefresh.tsx')).PendingActionsManualRefresh,
      );
    locator
      .get(AccountMenuRowsToken)
      .add(async () => (await import('./menu/accountMenuRow.ts')).accountMenuRow);
    locator.get(DevToolsItemsToken).appendAll([
      { title: 'Reload Home tiles', onTap: () => changes.done.next() },
      {
        title: 'Restart product intro',
        onTap: async () => (await import('./overview/screens.tsx')).restartIntroductions(locator),
      },
    ]);
  }
}
