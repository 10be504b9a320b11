/*
 * Asks for one identifier after another until the contracts are paired or the attempt fails.
 * Events choose a kind and fill in its value; `submit` checks both and hands them to `#pair`,
 * whose returned changes become part of the state. When the back-end wants more, those changes
 * bring the next kinds to choose from, and the same round starts again. The cuid, read before and
 * after the request, settles cases where the reply itself tells nothing.
 */
import type {
  VindarIdentifierPairingResponseV2,
  VindarIdentifierPairingSessionResponse,
  VindarSecondIdType,
} from 'identityapi/pairing';
import { ok, type Result } from 'neverthrow';
import type { IIdentityRepository, VindarIdentifierPairingFailure } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { GlobalTrackingProperties } from 'sarvo_shared_core';

export const SecondIdVindarPairingEvent = union('SecondIdVindarPairingEvent', {
  select: (selectedId: VindarSecondIdType) => ({ selectedId }),
  changeValue: (idValue: string) => ({ idValue }),
  submit: () => ({}),
});
export type SecondIdVindarPairingEvent = CaseOf<typeof SecondIdVindarPairingEvent>;
interface SecondIdVindarPairingState {
  readonly isLoading: boolean;
  readonly allowedIds: readonly VindarSecondIdType[];
  /**
   * Undefined until the customer chooses, unless there is just one kind to choose.
   */
  readonly selectedId: VindarSecondIdType | undefined;
  readonly idValue: string;
  /** What the last submission led to. */
  readonly failureOrSuccess:
    | Result<VindarIdentifierPairingResponseV2, VindarIdentifierPairingFailure>
    | undefined;
}

interface PairingServices {
  readonly identity: Pick<IIdentityRepository, 'vindarPairingSessionVerify' | 'refreshToken' | 'userCuid'>;
  readonly trackingProperties: GlobalTrackingProperties;
}

export const contractNumberLength = 10;

/** Whether the contract system could know the value. */
export function isPairingValid({ selectedId, idValue }: SecondIdVindarPairingState): boolean {
  // The length must match exactly: nine or eleven characters are refused.
  if (selectedId === 'loanAccountNumber') return idValue.length === contractNumberLength;
  // These are minimums. With no kind selected, one character is enough here, so `submit` has to
  // check for a missing kind itself.
  return idValue.length >= (selectedId === 'driversLicence' ? 11 : 1);
}

/** Links the customer's older contracts to the account, by something that stands in them. */
export class SecondIdVindarPairingBloc extends Bloc<SecondIdVindarPairingEvent, SecondIdVindarPairingState> {
  readonly #sessionId: string;
  readonly #services: PairingServices;

  constructor(
    { sessionId = '', vindar2ndIdentifiers = [] }: VindarIdentifierPairingSessionResponse,
    services: PairingServices,
  ) {
    super(
      record<SecondIdVindarPairingState>('SecondIdVindarPairingState', {
        isLoading: false,
        allowedIds: vindar2ndIdentifiers,
        selectedId: onlyOneOf(vindar2ndIdentifiers),
        idValue: '',
        failureOrSuccess: undefined,
      }),
    );
    this.#sessionId = sessionId;
    this.#services = services;
  }

  /**
   * `select` and `changeValue` are not listed, so the state may change while a submission is on
   * its way.
   */
  protected override readonly ignoredWhilePending = ['submit'] as const;

  protected readonly handlers: Handlers<SecondIdVindarPairingEvent> = {
    // A value typed for one kind must not be sent as another.
    select: ({ selectedId }) => this.patch({ selectedId, idValue: '' }),
    changeValue: ({ idValue }) => this.patch({ idValue }),
    submit: async () => {
      const { selectedId, idValue } = this.state;
      if (selectedId === undefined || !isPairingValid(this.state)) return;
      // Kind and value are handed over as they were on submitting, so later typing does not alter
      // what is sent.
      await this.during('isLoading', () => this.#pair(selectedId, idValue), { failureOrSuccess: undefined });
    },
  };

  async #pair(kind: VindarSecondIdType, value: string): Promise<Partial<SecondIdVindarPairingState>> {
    const { identity, trackingProperties } = this.#services;
    // This has to be read before the request, which may itself change it; the comparison below
    // would otherwise find no difference.
    const cuidBefore = await identity.userCuid();
    const reply = await identity.vindarPairingSessionVerify(this.#sessionId, value, kind);
    // The account may have become a customer's, also where the reply got lost.
    const isUnclear = reply.isErr() && reply.error.case === 'unexpected';
    // New claims are needed after a success and after an unclear failure. Any other failure is a
    // definite answer and leaves the tokens alone.
    if (reply.isOk() || isUnclear) await identity.refreshToken({ updateClaims: true });
    const cuid = await identity.userCuid();
    trackingProperties.cuid = cuid;
    // Only a cuid that is new counts. From undefined to `90000101` the lost reply is taken for a
    // success; from `90000101` to `90000101` the error is kept.
    const isPaired = isUnclear && cuid && cuid !== cuidBefore;
    const failureOrSuccess = isPaired ? ok({ result: 'successfullyPaired' as const }) : reply;
    const answer = failureOrSuccess.unwrapOr(undefined);
    // Failures end up here too, since they unwrap to undefined. Kind and value stay as they are,
    // so the customer can correct them or submit again.
    if (answer?.result !== 'moreIdentifiersNeeded') return { failureOrSuccess };
    // If the list is missing, nothing is left to select, and `submit` returns without sending.
    const allowedIds = answer.remainingVindarIdentifiers ?? [];
    return { failureOrSuccess, allowedIds, selectedId: onlyOneOf(allowedIds), idValue: '' };
  }
}

/**
 * One kind needs no choice. An empty list gives undefined, just as two or more kinds do.
 */
const onlyOneOf = <T>(kinds: readonly T[]): T | undefined => (kinds.length === 1 ? kinds[0] : undefined);
