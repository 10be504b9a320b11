/*
 * Sends one event of each kind through the tracking service and compares everything that reached a
 * recording base. The rows show how action, category, label and event name come out, and which
 * user properties go with them.
 */
import type { AnalyticsEvent } from 'sarvo_shared_core';
import { expect, test } from 'vitest';
import { analyticsOf } from '../products/products.ts';
import { createSelfServiceTracking } from './SelfServiceTrackingService.ts';

test('events tell what was done where, and with which product of what customer', async () => {
  const sent: AnalyticsEvent[] = [];
  const tracking = createSelfServiceTracking(
    {
      trackAnalyticsEvent: (event) => void sent.push(event),
      isProdDimension: async () => '1',
      existingUser: async () => 'existing_user',
    },
    analyticsOf,
  );
  // These calls are awaited because the service looks up user properties before it sends; without
  // that, the events could be missing or out of order when they are compared.
  await tracking.trackFinancialCardView('42', 'lumar');
  await tracking.trackCreditCardTransactionConvertEPPCheck('42');
  await tracking.trackCreditCardDetailDocumentClick();
  await tracking.trackCardContactCustomerServiceClick('42', 'emi');
  await tracking.trackRelStatementMonthlyStatementClick('42', 'emi');
  // Needs no await, since a push message is sent at once and without user properties.
  tracking.onHotificationHTReload({ id: '', isDataMessage: true });

  const user = { cd_isprod: '1', Prop_user_type: 'existing_user' };
  // Flattens an event to 'action category / label, event', with its properties beside it.
  const read = ({ action, category, label, event, userPropertyMap }: AnalyticsEvent) => [
    `${action} ${category} / ${label}, ${event}`,
    userPropertyMap,
  ];
  // The check event lacks the two user properties. The document click has no contract number, and
  // 'emi' has no dashboard, hence the category 'unknown'.
  expect(sent.map(read)).toEqual([
    [
      'view screen_view / hp_financial_tile, screenViewFinancialCards',
      { ...user, cd_product_type: 'LumarLoan', cd_contract_number: '42' },
    ],
    [
      'check credit_card_transaction_convert_EPP / TC_check, creditCardTransactionConvertEPPCheck',
      { cd_product_type: 'CreditCard', cd_contract_number: '42' },
    ],
    [
      'click credit_card_dashboard / detail_document, creditCardDetailDocumentClick',
      { ...user, cd_product_type: 'CreditCard' },
    ],
    [
      'click hp_financial_tile / contact_customer_service, creditCardContactCustomService',
      { ...user, cd_product_type: 'emi', cd_contract_number: '42' },
    ],
    [
      'click unknown / monthly_statement, relStatementClick',
      { ...user, cd_product_type: 'EmiLoan', cd_contract_number: '42' },
    ],
    ['enter notification / no_type, htNotificationRefresh', undefined],
  ]);
});
