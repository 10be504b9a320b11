import { type CaseOf, union } from 'sarvo_bloc';
import type { AuthenticateAllowedNextSteps } from '../../domain/authenticationResponses.ts';
import type { AuthenticationRepository } from '../../infrastructure/authenticationRepository.ts';
import { Verification } from './Verification.ts';

/** Who is known may have no password yet: then there is no session to sign in with. */
const known = (loginSessionId: string | undefined) => ({ loginSessionId });

const AuthenticateVerification = union('AuthenticateVerification', {
  approved: known,
  notApproved: (allowedNextSteps: AuthenticateAllowedNextSteps) => ({ allowedNextSteps }),
  failed: () => ({}),
});
type AuthenticateVerification = CaseOf<typeof AuthenticateVerification>;

const longestWait = 6;

/** Whether the customer was found by what they proved. The answer takes a few seconds. */
export const authenticateVerification = (
  repository: Pick<AuthenticationRepository, 'authenticationAuthenticateResult'>,
  sessionId: string,
) =>
  new Verification<AuthenticateVerification>(1, async (attempt) => {
    const reply = await repository.authenticationAuthenticateResult(sessionId);
    if (reply.isErr()) return { outcome: AuthenticateVerification.failed() };
    const { result, loginSessionId, allowedNextSteps } = reply.value;
    if (result === 'approved') return { outcome: AuthenticateVerification.approved(loginSessionId) };
    if (result === 'notApproved') return { outcome: AuthenticateVerification.notApproved(allowedNextSteps) };
    if (result === undefined && attempt < longestWait) return { askAgainAfter: 1 };
    return { outcome: AuthenticateVerification.failed() };
  });

const IdentifyVerification = union('IdentifyVerification', {
  identified: known,
  /** People look at the documents, which takes longer. */
  manualDeduplication: () => ({}),
  failed: () => ({}),
});
type IdentifyVerification = CaseOf<typeof IdentifyVerification>;

/** What became of the customer's documents. The back-end says when to ask again. */
export const identifyVerification = (
  repository: Pick<AuthenticationRepository, 'authenticationIdentifyResultGet'>,
  sessionId: string,
  initialWaitTime: number,
) =>
  new Verification<IdentifyVerification>(initialWaitTime, async (attempt) => {
    const reply = await repository.authenticationIdentifyResultGet(attempt, sessionId);
    if (reply.isErr()) return { outcome: IdentifyVerification.failed() };
    const { result, loginSessionId, callAgainInterval } = reply.value;
    if (callAgainInterval !== undefined) return { askAgainAfter: callAgainInterval };
    if (result === undefined) return { outcome: IdentifyVerification.manualDeduplication() };
    return {
      outcome:
        result === 'success'
          ? IdentifyVerification.identified(loginSessionId)
          : IdentifyVerification.failed(),
    };
  });
