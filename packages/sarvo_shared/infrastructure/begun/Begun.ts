import {
  asListOf,
  asMap,
  asModel,
  asNumber,
  asText,
  type StorageReader,
  type StoredMap,
  type StoredValue,
} from 'kub_storage';

/**
 * All that customers begin and that must not happen twice. Devices keep these words, also for an earlier version of the
 * app that comes back: no word is ever changed.
 */
const kinds = [
  'account deletion',
  'appointment',
  'bill',
  'billReport',
  'cancellation of',
  'card activation',
  'card change',
  'card limit',
  'card pin',
  'card replacement',
  'direct debit',
  'drawdown',
  'earlyRepayment',
  'gateway payment',
  'golden order',
  'instalments for',
  'mandate form',
  'password',
  'payment',
  'phone number',
  'profile',
  'promise to pay',
  'redemption',
  'signature',
  'voucher',
] as const;

export type BegunKind = (typeof kinds)[number];

/** The back-end's word. `'pending'`: it has taken the request, but decides later. */
export type BegunEnd = 'done' | 'notDone' | 'pending';

/** In milliseconds: by then, whoever sent it has its answer, or none will come. */
export const longestAnswer = 3 * 60_000;

/** What the back-end listed as done before the request left. */
export interface Listed {
  readonly ids: readonly string[];
  /** How many entries of the same amount were still to come, of earlier orders. */
  readonly late: number;
}

/** Something that was begun for a customer, and must not be done twice. */
export interface Begun {
  readonly kind: BegunKind;
  /** The contract, account or card that it is about. Empty where the customer has only one such thing. */
  readonly subject: string;
  readonly customer: string;
  /** Random. In a return address, it proves that the link comes from what was begun here. */
  readonly mark: string;
  /** In epoch milliseconds. */
  readonly at: number;
  /** What it was, in the customer's words: "Withdrawal of ₹7,000". Without one, nobody can be told of it later. */
  readonly name?: string | undefined;
  /** What it is about, where one request does several things and none of them may be done twice. */
  readonly parts?: readonly string[] | undefined;
  /** It does no harm twice. */
  readonly mayRepeat?: boolean | undefined;
  readonly amount?: string | undefined;
  /** What the back-end has to be told to find it. */
  readonly details: StoredMap;
  /** Before, the app is getting ready to send it, or to lead the customer where they do it: nothing can have come of it. */
  readonly isSent: boolean;
  readonly listed?: Listed | undefined;
  /** No answer will come any more to whoever sent it. */
  readonly isLost: boolean;
  /** The customer goes on though nobody knows how it ended, and isn't asked about it again. */
  readonly isPassed?: boolean | undefined;
  /** As far as the app knows. */
  readonly end?: BegunEnd | undefined;
  /** When the customer has read how it ended, or that nobody knows. */
  readonly readAt?: number | undefined;
}

/**
 * Whether the back-end may still say something else. Of what a browser sent twice by itself, it may have refused the
 * second only, which its list shows sooner or later.
 */
export const isOpen = ({ end, listed }: Pick<Begun, 'end' | 'listed'>): boolean =>
  end === undefined || end === 'pending' || (end === 'notDone' && listed !== undefined);

/** As all versions of the app can read it. */
export function writeBegun({
  kind,
  subject,
  details,
  amount,
  isSent,
  listed,
  isLost,
  isPassed,
  ...begun
}: Begun) {
  return {
    ...begun,
    operation: `${kind} ${subject}`.trimEnd(),
    details: {
      ...details,
      ...(amount !== undefined && { amount }),
      isSent,
      isOpened: isSent,
      ...(listed && { known: listed.ids, late: listed.late }),
      ...(isLost && { isLost }),
      ...(isPassed && { isPassed, isDenied: isPassed }),
    },
  } satisfies StoredMap;
}

/** Nothing for what this version of the app can't read. */
export function readBegun(stored: StoredValue): Begun | undefined {
  try {
    return asBegun(stored);
  } catch {
    return undefined;
  }
}

const optional =
  <T>(read: StorageReader<T>): StorageReader<T | undefined> =>
  (stored) =>
    stored === undefined ? undefined : read(stored);

const asOperation: StorageReader<Pick<Begun, 'kind' | 'subject'>> = (stored) => {
  const text = asText(stored);
  const kind = kinds.find((it) => `${text} `.startsWith(`${it} `));
  if (!kind) throw new TypeError('Another version of the app knows what it is');
  return { kind, subject: text.slice(kind.length + 1) };
};

const asEnd: StorageReader<BegunEnd> = (stored) => {
  const end = asText(stored);
  return end === 'done' || end === 'pending' ? end : 'notDone';
};

/** The device's clock may have been ahead. */
const asPastTime: StorageReader<number> = (stored) => Math.min(asNumber(stored), Date.now());

const asBegun = asModel((map): Begun => {
  const { amount, isSent, isOpened, known, late, isLost, isPassed, isDenied, ...details } = asMap(
    map.details,
  );
  const { kind, subject } = asOperation(map.operation);
  // As the app wrote it before it knew who had read what.
  const [end, readAt] = map.doneAt === undefined ? [map.end, map.readAt] : ['done', map.doneAt];
  return {
    kind,
    subject,
    customer: asText(map.customer),
    mark: asText(map.mark),
    at: asNumber(map.at),
    name: optional(asText)(map.name),
    parts: optional(asListOf(asText))(map.parts),
    mayRepeat: map.mayRepeat === true,
    amount: optional(asText)(amount),
    details,
    // Of bills, the app once noted nothing until their page had opened.
    isSent: kind === 'bill' ? isOpened === true : isSent !== false && isOpened !== false,
    listed: known === undefined ? undefined : { ids: asListOf(asText)(known), late: Number(late ?? 0) },
    isLost: isLost === true,
    // Of payments, it was once called otherwise.
    isPassed: isPassed === true || isDenied === true,
    end: optional(asEnd)(end),
    readAt: optional(asPastTime)(readAt),
  };
});
