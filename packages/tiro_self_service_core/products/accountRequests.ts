import { err, type Result } from 'neverthrow';
import type { RawReply } from 'sarvo_api';
import { attempt, attemptOnce, type Unanswered } from 'sarvo_http';
import { Failure, type Logger, mapEach } from 'sarvo_shared_core';
import { isAccountNumber } from 'tiro_domain';
import { type HistoryPage, type HistoryPart, historyPageSize } from '../transactions/HistoryPart.ts';
import { contentOf, orElse } from './replyContent.ts';

type Unexpected = Failure<'unexpected'>;
type Answer<T> = Promise<Result<T, Unexpected>>;

/** How accounts are asked about. Their screens offer to try again, whatever the reason of a failure. */
export function accountRequests(logger: Logger) {
  const unexpected = Failure('unexpected');
  const expectations = { unexpected, logger, message: 'Unexpected error in account repository' };
  /** A link may name anything. */
  const refuse = () => Promise.resolve(err(unexpected));

  const read = <T>(accountNumber: string, call: () => Promise<T>): Answer<T> =>
    isAccountNumber(accountNumber) ? attempt(call, expectations) : refuse();
  /** What the reply tells. */
  const ask = async <Reply, T>(
    accountNumber: string,
    call: () => Promise<RawReply<Reply>>,
    toDomain: (reply: Reply) => T,
  ): Answer<T> => {
    const found = await read(accountNumber, async () => {
      const content = contentOf(await call());
      return content && toDomain(content);
    });
    return found.andThen(orElse(unexpected));
  };
  /** A part of a history. An entry that the app can't read is left out, and does not end it. */
  const readPage = <Reply, Item>(
    accountNumber: string,
    pageSize: number,
    call: () => Promise<readonly Reply[] | undefined>,
    toDomain: (reply: Reply) => Item,
  ): Answer<HistoryPage<Item>> =>
    read(accountNumber, async () => {
      const found = (await call()) ?? [];
      return { items: mapEach(found, toDomain, logger), isLast: found.length < pageSize };
    });
  /** Reads a whole history part by part, each after the last transaction that the caller has. */
  const historyBy =
    <Entry, Item extends { readonly id: string }>(
      call: (part: PartQuery) => Promise<readonly Entry[] | undefined>,
      toDomain: (entry: Entry) => Item,
    ) =>
    (accountNumber: string, { last, pageSize = historyPageSize }: HistoryPart<Item> = {}) =>
      readPage(
        accountNumber,
        pageSize,
        () => call({ accountNumber, skipBeforeId: last?.id, pageSize }),
        toDomain,
      );
  return {
    read,
    ask,
    readPage,
    historyBy,
    /** The same, where an empty history has no reply. */
    historyOf: <Reply, Entry, Item extends { readonly id: string }>(
      call: (part: PartQuery) => Promise<RawReply<Reply>>,
      entriesOf: (reply: Reply) => readonly Entry[] | undefined,
      toDomain: (entry: Entry) => Item,
    ) =>
      historyBy(async (part) => {
        const content = contentOf(await call(part));
        return content && entriesOf(content);
      }, toDomain),
    /** For what must not be done twice: see `once`. */
    order: <T>(accountNumber: string, call: () => Promise<T>): Promise<Result<T, Unexpected | Unanswered>> =>
      isAccountNumber(accountNumber) ? attemptOnce(call, expectations) : refuse(),
  };
}

interface PartQuery {
  readonly accountNumber: string;
  readonly skipBeforeId: string | undefined;
  readonly pageSize: number;
}
