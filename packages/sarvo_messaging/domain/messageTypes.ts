/**
 * Where a tapped message leads: to the inbox, to its link, to the product of a cancelled order, to whatever its data
 * name, or nowhere.
 */
export type MessageOpens = 'inbox' | 'link' | 'cancelledOrder' | 'subject' | 'nothing';

/**
 * One row of the table below. typeOfWire finds a row by its wire name, whereas isToBeShown looks
 * it up by its key.
 */
interface TypeOfMessage {
  /** What the back-end calls it. */
  readonly wire: string;
  /** Whether its notification is shown while the customer uses the app. */
  readonly isShown: boolean;
  readonly opens: MessageOpens;
}

/**
 * Without a second argument a tap leads to whatever the data name: shown('generic') opens
 * 'subject', shown('deeplink', 'link') the link.
 */
const shown = (wire: string, opens: MessageOpens = 'subject'): TypeOfMessage => ({
  wire,
  isShown: true,
  opens,
});
/**
 * Quiet settles isShown alone. A quiet message still has a target, 'subject' unless another is
 * given.
 */
const quiet = (wire: string, opens: MessageOpens = 'subject'): TypeOfMessage => ({
  wire,
  isShown: false,
  opens,
});

/** Every kind of push message that the back-end sends. */
export const messageTypes = {
  unknown: quiet('unknown'),
  generic: shown('generic'),
  authSignedInOnOtherDevice: shown('auth.SignedInOnOtherDevice', 'nothing'),
  authLogoutPhoneUpdated: quiet('auth.LogoutPhoneUpdated', 'nothing'),
  messagingInboxMessage: shown('messaging.InboxMessage', 'inbox'),
  orderStateChanged: shown('ordering.OrderStateChanged', 'cancelledOrder'),
  deeplink: shown('deeplink', 'link'),
  dynamicFormNotification: shown('loan.DynamicFormNotification'),
  signatureDynamicFormNotification: quiet('signature.DynamicFormNotification'),
  contractsOverviewChanged: quiet('financial.ContractsOverviewChanged'),
  contractsAccountBalanceChanged: quiet('financial.AccountBalanceChanged'),
  contractsCardStatusChanged: quiet('financial.CardStatusChanged'),
  contractsCardBlockChanged: quiet('financial.CardBlockChanged'),
  pendingActionChanged: quiet('pendingAction.Changed'),
  phoneNumberChanged: quiet('identity.PhoneNumberChanged'),
  posApproved: shown('zavo.pos.approved'),
  posRejected: shown('zavo.pos.rejected'),
  posCanceled: shown('zavo.pos.canceled'),
  posBlocked: shown('zavo.pos.blocked'),
  raBlocked: quiet('zavo.ra.blocked'),
  raCanceled: quiet('zavo.ra.canceled'),
  ordersPendingConfirmation: quiet('zavo.orders.pendingConfirmation'),
  ordersConfirmed: shown('zavo.orders.confirmed'),
  ordersCanceled: shown('zavo.orders.cancelled'),
  ordersExpired: shown('zavo.orders.expired'),
  ordersClosed: shown('zavo.orders.closed'),
  ordersScanEval: shown('zavo.orders.scanEval'),
  ordersSignPending: shown('zavo.orders.signPending'),
  ordersSignSuccess: shown('zavo.orders.signSuccess'),
  ordersSignFail: shown('zavo.orders.signFail'),
  ordersWithdraw: quiet('zavo.orders.withdraw'),
  testNotification: quiet('testNotification'),
} as const satisfies Record<string, TypeOfMessage>;

/**
 * The keys stay literal because `as const satisfies` checks the rows without widening them, so a
 * new row extends this type by itself.
 */
export type MessageType = keyof typeof messageTypes;

/**
 * Turns the table round once, as the module loads: 'zavo.orders.cancelled' leads to
 * 'ordersCanceled'. Wire names must be unique, as a later row would displace an earlier one of the
 * same name.
 */
const byWire = new Map(
  Object.entries(messageTypes).map(([type, { wire }]) => [wire, type as MessageType] as const),
);

/**
 * A name outside the table becomes 'unknown', which is quiet, so its notification is not shown
 * while the app is in front. A message without any type is another case: readMessage leaves that
 * undefined, and isToBeShown does not hold it back for its type.
 */
export const typeOfWire = (wire: string): MessageType => byWire.get(wire) ?? 'unknown';
