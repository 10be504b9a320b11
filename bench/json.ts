/*
 * Measures how long reading and decoding a large reply takes, as a multiple of `JSON.parse` on the
 * same text. It does so for two replies that differ only in their amounts, whole or with a
 * fraction.
 */
import { parseJson } from 'sarvo_http/json';
import { CreditCardTransaction } from 'selfcareapi/creditCard';
import { transactionsPage } from 'selfcareapi/revolvingAccounts';

const Transactions = transactionsPage(CreditCardTransaction);

/**
 * For index 2, the amount is 150002 when whole and 150002.25 otherwise. The date moves on by one
 * hour with each index, the posting date by two.
 */
const transaction = (index: number, isWhole: boolean) => ({
  id: 4_000_000_000 + index,
  amount: isWhole ? 150_000 + index : 150_000.25 + index,
  transactionAmount: { currency: 'VND', value: 150_000 + index },
  currency: 'VND',
  date: new Date(1.7e12 + index * 3_600_000).toISOString(),
  postingDate: new Date(1.7e12 + index * 7_200_000).toISOString(),
  title: `Payment at shop ${index}`,
  merchant: 'Corner shop',
  transactionType: 'transaction',
  installmentPlanId: null,
  isEligibleForConversion: index % 2 === 0,
  sourceTransactionType: 'POS',
  instalmentPlanDetails: null,
});

const replyOf = (isWhole: boolean) =>
  JSON.stringify({ transactions: Array.from({ length: 5000 }, (_, index) => transaction(index, isWhole)) });

/** How many times as long as `JSON.parse`: the fastest runs are compared, for whatever else the machine does only adds. */
function ratio(text: string, run: () => unknown): number {
  let [native, own] = [Infinity, Infinity];
  // Both are timed in every round, so a slow spell of the machine hits both alike.
  for (let round = 0; round < 100; round++) {
    native = Math.min(
      native,
      milliseconds(() => JSON.parse(text)),
    );
    own = Math.min(own, milliseconds(run));
  }
  return own / native;
}

/**
 * `run` has to be synchronous: a promise would be timed only until it is returned.
 */
function milliseconds(run: () => unknown): number {
  const start = performance.now();
  run();
  return performance.now() - start;
}

for (const isWhole of [true, false]) {
  const text = replyOf(isWhole);
  const read = ratio(text, () => parseJson(text));
  // Decoding parses the text again, so `decode` already includes `read`. With 2.5 and 1.5,
  // decoding itself would take 1.0.
  const decode = ratio(text, () => Transactions.fromJson(parseJson(text)));
  console.log(
    `JSON, 5,000 transactions, amounts ${isWhole ? 'whole' : 'with a fraction'}: ` +
      `${decode.toFixed(1)} times JSON.parse, ${read.toFixed(1)} of them for reading (aim: at most ${isWhole ? 3 : 8})`,
  );
}
