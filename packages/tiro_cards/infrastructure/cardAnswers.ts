import { err, ok, type Result } from 'neverthrow';
import { attempt, attemptOnce, type Unanswered } from 'sarvo_http';
import { Failure, type Logger } from 'sarvo_shared_core';
import type { CardAnswer } from 'selfcareapi/cardContracts';
import { type CardFailure, toCardFailure } from '../domain/CardFailure.ts';

type Codes = Parameters<typeof toCardFailure>[0];
type Call<A> = () => Promise<A>;

/** For the log. */
export const unexpectedError = 'Unexpected platform error in repository';

/** The card service answers with status 200 whatever came of a call: only code 0 means success. */
export function cardAnswers(logger: Logger) {
  const expectations = {
    unexpected: Failure('unexpected') as CardFailure,
    logger,
    message: unexpectedError,
  };
  const check = <A extends CardAnswer>(codes: Codes, answer: A): Result<A, CardFailure> =>
    answer.code === 0 ? ok(answer) : err(toCardFailure(codes, answer.code));

  return {
    /** For what may be done twice. */
    async done(codes: Codes, call: Call<CardAnswer>): Promise<Result<void, CardFailure>> {
      const answer = await attempt(call, expectations);
      return answer.andThen((it) => check(codes, it)).map(() => undefined);
    },
    /** For orders: see `once`. */
    async doneOnce(codes: Codes, call: Call<CardAnswer>): Promise<Result<void, CardFailure | Unanswered>> {
      const answer = await attemptOnce(call, expectations);
      return answer.andThen((it) => check(codes, it).mapErr(orUnanswered)).map(() => undefined);
    },
    /** A success without its data is none. */
    async read<T, V>(
      codes: Codes,
      call: Call<CardAnswer & { readonly data?: T }>,
      toValue: (data: T) => V,
    ): Promise<Result<V, CardFailure>> {
      const answer = await attempt(call, expectations);
      return answer
        .andThen((it) => check(codes, it))
        .andThen(({ data }) => (data === undefined ? err(expectations.unexpected) : ok(toValue(data))));
    },
    /** For orders whose reply tells more than that they are done. */
    async readOnce<T, V>(
      codes: Codes,
      call: Call<CardAnswer & { readonly data?: T }>,
      toValue: (data: T) => V,
    ): Promise<Result<V, CardFailure | Unanswered>> {
      const answer = await attemptOnce(call, expectations);
      return answer
        .andThen((it) => check(codes, it).mapErr(orUnanswered))
        .andThen(({ data }) => (data === undefined ? err(Failure('unanswered')) : ok(toValue(data))));
    },
  };
}

/** A service that broke down on its way may have got as far as doing it. */
const orUnanswered = (failure: CardFailure): CardFailure | Unanswered =>
  failure.case === 'systemError' || failure.case === 'unexpected' ? Failure('unanswered') : failure;
