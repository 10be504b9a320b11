/*
 * Checks a sales agent's code against the sales network API and turns the answer into a result
 * that callers can unwrap. The request runs inside `attempt`, which gets a mapping from HTTP
 * errors to domain failures, so callers deal with `SalesNetworkFailure` instead of raw errors.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt, isNetworkError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { SalesNetworkApi } from 'selfcareapi';
import { SalesNetworkFailure } from '../domain/codes/SalesNetworkFailure.ts';

/** The people who advise customers, in the lender's own shops and in others. */
export function salesNetworkRepository(di: ServiceLocator) {
  const api = di.get(SalesNetworkApi);
  const logger = di.get(Logger);
  return {
    /** Whether the code is somebody's. */
    validateCode(salesAgentCode: string) {
      const call = async () => {
        const reply = await api.v2SalesNetworkValidateAgentCodeSalesAgentCodeGet({ salesAgentCode });
        // A reply that leaves `userValid` out counts as "not valid", so an unclear answer does not
        // let a code pass.
        return reply.userValid ?? false;
      };
      return attempt<boolean, SalesNetworkFailure>(call, {
        unexpected: SalesNetworkFailure.unexpected(),
        onHttpError: (error) =>
          isNetworkError(error) ? SalesNetworkFailure.networkIssue() : SalesNetworkFailure.unexpected(),
        logger,
        message: 'Unexpected error in sales network repository',
      });
    },
  };
}
export type SalesNetworkRepository = ReturnType<typeof salesNetworkRepository>;
