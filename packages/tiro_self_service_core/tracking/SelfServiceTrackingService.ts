/*
 * Turns tables of events into an object with a tracking method for each row, and adds by hand
 * those whose shape differs. Calls on a contract run through track, which works out the action,
 * collects the user properties and hands the finished event to the base service. The caller
 * supplies namesOf, which translates contract types into the words of analytics.
 */
import { token } from 'sarvo_core';
import type { PushMessage } from 'sarvo_shared';
import type { ContractType } from 'tiro_domain';
import type { TiroTrackingService } from 'tiro_tracking';
import { contractEvents, type EventRow, productEvents } from './selfServiceEvents.ts';

type Told = Promise<void>;
type ProductEvents = typeof productEvents;
/**
 * The union of the event names of all products: the mapped type holds the names under each
 * product, and indexing it by the products joins them.
 */
type OfOneProduct = { [P in keyof ProductEvents]: keyof ProductEvents[P] }[keyof ProductEvents];

/** The analytics of all self-service screens, a method for each event. */
export type SelfServiceTrackingService = {
  readonly [K in keyof typeof contractEvents]: (contractNumber: string, contractType: ContractType) => Told;
} & {
  /**
   * The product is fixed by the table that the event stands in, so a contract number is enough.
   */
  readonly [K in Exclude<OfOneProduct, 'trackCreditCardDetailDocumentClick'>]: (
    contractNumber: string,
  ) => Told;
} & {
  trackCreditCardDetailDocumentClick(): Told;
  trackCardContactCustomerServiceClick(contractNumber: string, contractType: ContractType): Told;
  trackRelStatementMonthlyStatementClick(contractNumber: string, contractType: ContractType): Told;
  /** A push message made the app load the products anew. */
  onHotificationHTReload(message: PushMessage): void;
};
export const SelfServiceTrackingServiceToken = token<SelfServiceTrackingService>(
  'SelfServiceTrackingService',
);

/** How analytics call a kind of contract, and the category of what is done on its dashboard. */
export type NamesOf = (contractType: ContractType) => { readonly type: string; readonly dashboard?: string };

type Base = Pick<TiroTrackingService, 'trackAnalyticsEvent' | 'isProdDimension' | 'existingUser'>;

export function createSelfServiceTracking(base: Base, namesOf: NamesOf): SelfServiceTrackingService {
  const track = async (row: EventRow, productType: string, contractNumber: string | undefined) => {
    const [category, label, event, told] = row;
    // A row may name its action as a fourth item. Otherwise the category decides: 'screen_view'
    // gives 'view', anything else 'click'.
    const action = told ?? (category === 'screen_view' ? 'view' : 'click');
    // A missing contract number leaves its key out instead of sending undefined. A 'check' skips
    // both lookups, so it says nothing of the user. For the rest the event is sent after the
    // lookups, and if one of them rejects, it is not sent at all.
    const userPropertyMap = {
      cd_product_type: productType,
      ...(contractNumber !== undefined && { cd_contract_number: contractNumber }),
      ...(action !== 'check' && {
        cd_isprod: await base.isProdDimension(),
        Prop_user_type: await base.existingUser(),
      }),
    };
    base.trackAnalyticsEvent({ category, label, event, action, userPropertyMap });
  };

  const ofContracts = Object.entries(contractEvents).map(([name, row]) => [
    name,
    (contractNumber: string, type: ContractType) => track(row, namesOf(type).type, contractNumber),
  ]);
  // The key of each table serves as the contract type, so it must be one that namesOf knows.
  const ofProducts = Object.entries(productEvents).flatMap(([product, rows]) =>
    Object.entries(rows).map(([name, row]) => [
      name,
      (contractNumber?: string) => track(row, namesOf(product as ContractType).type, contractNumber),
    ]),
  );
  // Methods written out below come after the spread and win over generated ones of the same name.
  // The cast gives the generated methods their types, since Object.fromEntries does not keep their
  // names.
  return {
    ...Object.fromEntries([...ofContracts, ...ofProducts]),
    // The contract type is sent as it is, not translated by namesOf: 'emi' stays 'emi', where
    // other events say 'EmiLoan'.
    trackCardContactCustomerServiceClick: (contractNumber, type) =>
      track(
        ['hp_financial_tile', 'contact_customer_service', 'creditCardContactCustomService'],
        type,
        contractNumber,
      ),
    trackRelStatementMonthlyStatementClick: (contractNumber, contractType) => {
      const { type, dashboard = 'unknown' } = namesOf(contractType);
      return track([dashboard, 'monthly_statement', 'relStatementClick'], type, contractNumber);
    },
    onHotificationHTReload: ({ data }) => {
      // Both the data and its type may be absent, which gives 'no_type'.
      const label = data?.notificationType ? `MessageType.${data.notificationType}` : 'no_type';
      base.trackAnalyticsEvent({
        action: 'enter',
        category: 'notification',
        label,
        event: 'htNotificationRefresh',
      });
    },
  } satisfies Partial<SelfServiceTrackingService> as SelfServiceTrackingService;
}
