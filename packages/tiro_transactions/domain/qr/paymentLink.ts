/** The order that a merchant asks to be paid. */
export interface PaymentLink {
  readonly transactionId: string;
  readonly partnerCustomerId: string;
  readonly sourceSystem: string;
}

/** No QR code holds more, and every order comes from one. */
const mostLetters = 2953;

/** Codes may leave out the host. */
const anyHost = 'https://host.invalid';

const queryOf = (link: string) =>
  link.length <= mostLetters && URL.canParse(link, anyHost) ? new URL(link, anyHost).searchParams : undefined;

/** Reads a link into the app. Nothing when it is no order. */
export function readPaymentLink(link: string): PaymentLink | undefined {
  const query = queryOf(link);
  const [transactionId, partnerCustomerId, sourceSystem] = ['transid', 'partnercusid', 'sourcesystem'].map(
    (name) => query?.get(name) ?? undefined,
  );
  if (query?.get('channel') !== 'KIVO') return undefined;
  if (transactionId === undefined || partnerCustomerId === undefined || sourceSystem === undefined)
    return undefined;
  // Whoever prints a code must not choose which address the signed-in app calls.
  if (['', '.', '..'].includes(transactionId)) return undefined;
  return { transactionId, partnerCustomerId, sourceSystem };
}

/** Reads what a merchant's QR code says: a link that installs the app, and in it the one that the app opens. */
export function readPaymentCode(code: string): PaymentLink | undefined {
  const link = queryOf(code)?.get('af_dp') ?? '';
  try {
    // Most are encoded twice. What is encoded within a link that can be read belongs to the order.
    return readPaymentLink(link.includes('?') ? link : decodeURIComponent(link));
  } catch {
    return undefined;
  }
}
