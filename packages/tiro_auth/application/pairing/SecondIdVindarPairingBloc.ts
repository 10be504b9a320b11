import type {
  VindarIdentifierPairingResponseV2,
  VindarIdentifierPairingSessionResponse,
  VindarSecondIdType,
} from 'identityapi/pairing';
import type { Result } from 'neverthrow';
import type { IIdentityRepository, VindarIdentifierPairingFailure } from 'sarvo_auth';
import { Bloc, type CaseOf, type Handlers, record, union } from 'sarvo_bloc';
import type { GlobalTrackingProperties, LoadingState } from 'sarvo_shared_core';

export const SecondIdVindarPairingEvent = union('SecondIdVindarPairingEvent', {
  select: (selectedId: VindarSecondIdType) => ({ selectedId }),
  changeValue: (idValue: string) => ({ idValue }),
  submit: () => ({}),
});
export type SecondIdVindarPairingEvent = CaseOf<typeof SecondIdVindarPairingEvent>;
export interface SecondIdVindarPairingState {
  readonly status: LoadingState;
  readonly allowedIds: readonly VindarSecondIdType[];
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

/** Whether the contract system could know the value. */
export function isPairingValid({ selectedId, idValue }: SecondIdVindarPairingState): boolean {
  if (selectedId === 'loanAccountNumber') return idValue.length === 10;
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
        status: 'isInitial',
        allowedIds: vindar2ndIdentifiers,
        selectedId: onlyOneOf(vindar2ndIdentifiers),
        idValue: '',
        failureOrSuccess: undefined,
      }),
    );
    this.#sessionId = sessionId;
    this.#services = services;
  }

  protected override readonly onceAtATime = ['submit'] as const;

  protected readonly handlers: Handlers<SecondIdVindarPairingEvent> = {
    select: ({ selectedId }) => this.patch({ selectedId, idValue: '' }),
    changeValue: ({ idValue }) => this.patch({ idValue }),
    submit: async () => {
      const { selectedId, idValue } = this.state;
      if (selectedId === undefined || !isPairingValid(this.state)) return;
      this.patch({ status: 'isLoading', failureOrSuccess: undefined });
      const { identity, trackingProperties } = this.#services;
      const failureOrSuccess = await identity.vindarPairingSessionVerify(
        this.#sessionId,
        idValue,
        selectedId,
      );
      // The account may have become a customer's.
      if (failureOrSuccess.isOk()) await identity.refreshToken({ updateClaims: true });
      trackingProperties.cuid = await identity.userCuid();
      const answer = failureOrSuccess.unwrapOr(undefined);
      const remaining = answer?.remainingVindarIdentifiers ?? [];
      this.patch({
        status: 'isCompleted',
        failureOrSuccess,
        ...(answer?.result === 'moreIdentifiersNeeded' && {
          allowedIds: remaining,
          selectedId: onlyOneOf(remaining),
          idValue: '',
        }),
      });
    },
  };
}

const onlyOneOf = <T>(kinds: readonly T[]): T | undefined => (kinds.length === 1 ? kinds[0] : undefined);
