/*
 * Turns a step of legal weight into one record and hands it to the repository. Position, device
 * numbers, customer and IP address are looked up side by side, `legalRecordOf` chooses the
 * attributes, and the customer is read a second time before the save. All events share this path,
 * and the state stays null.
 */
import type { IIpAddressRepository, ILocationService, ImeiService, IPlatformService } from 'kub_platform';
import { Bloc, type Handlers, waitAtMost } from 'sarvo_bloc';
import { token } from 'sarvo_core';
import { customerIdOf, type ICurrentUserRepository, now } from 'sarvo_shared_core';
import type { LegalLogTrackingEvent } from './LegalLogTrackingEvent.ts';
import type { LegalLogRepository } from './legalLogRepository.ts';
import { legalRecordOf } from './legalRecords.ts';

interface LegalLogServices {
  readonly location: Pick<ILocationService, 'getPosition'>;
  readonly imeis: Pick<ImeiService, 'getImeis'>;
  readonly ipAddresses: IIpAddressRepository;
  readonly platform: Pick<IPlatformService, 'getDeviceId'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'getUser'>;
  readonly repository: LegalLogRepository;
}

/**
 * In milliseconds, for each look-up by itself. The first five run together and so share one such
 * span; the second reading of the customer may add another.
 */
const longestLookUp = 20_000;

/** Records steps of legal weight. The journey goes on at once, and the machine has nothing to show. */
export class LegalLogTrackingBloc extends Bloc<LegalLogTrackingEvent, null> {
  readonly #services: LegalLogServices;

  constructor(services: LegalLogServices) {
    super(null);
    this.#services = services;
  }

  readonly #record = async (event: LegalLogTrackingEvent) => {
    const { location, imeis, ipAddresses, platform, currentUser, repository } = this.#services;
    const [position, imeiList, deviceId, user, ipAddress] = await Promise.all([
      found(location.getPosition({ showPermissionDialog: false })),
      found(imeis.getImeis(false)),
      found(platform.getDeviceId()),
      found(currentUser.getUser()),
      found(ipAddresses.getIpAddress()),
    ]);
    // A failed reading counts as no customer.
    const customer = user?.unwrapOr(undefined);
    const record = legalRecordOf(event, customer);
    if (record === undefined) return;
    // It would count as what the next customer has agreed to.
    const customerId = customerIdOf(customer);
    // Another customer may have signed in during the look-ups. Only two known, different ids drop
    // the record: u-1 followed by u-2 is dropped, u-1 followed by a guest is kept.
    const presentId = customerIdOf((await found(currentUser.getUser()))?.unwrapOr(undefined));
    if (customerId && presentId && presentId !== customerId) return;
    // A missing position becomes 0, 0, and an address without a dot, such as an IPv6 one, is left
    // out.
    void repository.saveLegalLog({
      ...record,
      dateTime: now(),
      location: { latitude: position?.latitude ?? 0, longitude: position?.longitude ?? 0 },
      imeiCode: imeiList ? `[${imeiList.join(', ')}]` : undefined,
      deviceId,
      ipAddress: ipAddress?.includes('.') ? ipAddress : undefined,
    });
  };

  protected readonly handlers: Handlers<LegalLogTrackingEvent> = {
    trackFullUserLogin: this.#record,
    trackOnDemandCuidPairing: this.#record,
    trackLumarLoanDrawdown: this.#record,
    trackLumarBankConfirmation: this.#record,
    trackBankVerificationBankAccountDetail: this.#record,
    trackDirectDebit: this.#record,
  };
}
export const LegalLogTrackingBlocToken = token<LegalLogTrackingBloc>('LegalLogTrackingBloc');

/** What cannot be found out in time is left out: the record matters more. */
async function found<T>(lookUp: Promise<T | null>): Promise<T | undefined> {
  // A rejection and a null both end as undefined, so one failed look-up cannot make the others'
  // results be lost in `Promise.all`.
  return (await waitAtMost(longestLookUp, lookUp).catch(() => undefined)) ?? undefined;
}
