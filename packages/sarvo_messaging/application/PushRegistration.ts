import { asListOf, asModel, asNumber, asText, type KubStorageProvider } from 'kub_storage';
import {
  catchError,
  combineLatest,
  defer,
  distinctUntilChanged,
  EMPTY,
  exhaustMap,
  filter,
  firstValueFrom,
  map,
  merge,
  type Observable,
  pairwise,
  race,
  retry,
  Subject,
  startWith,
  switchMap,
  timer,
} from 'rxjs';
import type { IIdentityRepository, IPushRegistration } from 'sarvo_auth';
import { inTurn } from 'sarvo_bloc';
import { hasLostConnection } from 'sarvo_core';
import { type CurrentUser, isGuest, type Logger } from 'sarvo_shared_core';
import type { IPushDevice } from '../domain/IPushDevice.ts';
import { topicsOf } from '../domain/topicsOf.ts';
import type { MessagingRepository } from '../infrastructure/MessagingRepository.ts';
import type { MessageHistory } from './MessageHistory.ts';

interface RegistrationServices {
  readonly device: Omit<IPushDevice, 'received' | 'tapped' | 'show'>;
  readonly repository: Omit<MessagingRepository, 'reportDelivery'>;
  readonly history: Pick<MessageHistory, 'clear'>;
  readonly identity: Pick<IIdentityRepository, 'streamIdentity'>;
  /** One that a sign-out does not empty. */
  readonly storage: Pick<KubStorageProvider, 'get' | 'insert' | 'delete'>;
  readonly logger: Logger;
  /** The customer comes back to the app, or leaves it. */
  readonly resumed: Observable<unknown>;
  readonly left: Observable<unknown>;
  /** A message that the app asked for itself has come. */
  readonly tested: Observable<unknown>;
  readonly onFailed: () => void;
}

interface Registration {
  readonly userId: string;
  /** Empty where the back-end has not taken it, or has removed it. */
  readonly token: string;
  readonly topics: readonly string[];
}

const registrationKey = 'push_registration';
const asRegistration = asModel<Registration>(({ userId, token, topics }) => ({
  userId: asText(userId),
  token: asText(token),
  topics: asListOf(asText)(topics),
}));

const testedKey = 'last_notification_test';
const day = 24 * 60 * 60 * 1000;

/**
 * Keeps this device registered for whoever uses it. Each has an address of their own, so that nothing that comes
 * late, neither a message nor the end of a registration, can concern the next.
 */
export class PushRegistration implements IPushRegistration {
  readonly #services: RegistrationServices;
  readonly #oneByOne = inTurn();
  readonly #again = new Subject<void>();
  #attempts = 0;
  #hasToldFailure = false;

  constructor(services: RegistrationServices) {
    this.#services = services;
  }

  async start(): Promise<void> {
    const { device, repository, history, identity, resumed, logger, onFailed } = this.#services;
    device.tokenChanged.subscribe(() => repository.noteNewToken());
    const addressee = (user: CurrentUser | undefined) => user && [user.id, ...topicsOf(user)].join();
    const users = identity.streamIdentity().pipe(distinctUntilChanged(Object.is, addressee));
    // What one customer was shown is not for the next.
    users
      .pipe(
        pairwise(),
        filter(([before, after]) => before?.id !== after?.id),
      )
      .subscribe(() => {
        history.clear();
        void device.clearNotifications().catch(() => {});
      });
    users
      .pipe(filter((user) => user !== undefined && !isGuest(user)))
      .subscribe(() => void device.allowNotifications().catch(() => {}));
    const occasions = merge(device.tokenChanged, resumed, this.#again).pipe(startWith(undefined));
    const retryLater = () => {
      onFailed();
      return timer(10_000);
    };
    combineLatest([users, occasions])
      .pipe(
        switchMap(([user]) => {
          this.#attempts = 0;
          return defer(() => this.#oneByOne(() => this.#register(user))).pipe(
            retry({ count: 2, delay: retryLater }),
            catchError((error) => {
              onFailed();
              logger.w('The device is not registered for push messages', error);
              return EMPTY; // The next occasion tries again.
            }),
          );
        }),
        filter((isRegistered) => isRegistered),
        exhaustMap(() => this.#test().catch((error) => logger.w('Push messages cannot be tried out', error))),
      )
      .subscribe();
  }

  async remove(): Promise<void> {
    const { repository, storage, logger } = this.#services;
    const registration = await this.#registration();
    if (!registration?.token) return;
    try {
      // One that is on its way would register the device anew.
      await this.#oneByOne(async () => {
        await repository.remove(registration.token);
        await storage.insert(registrationKey, { ...registration, token: '' });
      });
    } catch (error) {
      // Its address goes with the session all the same.
      logger.w('The device is still registered for push messages', error);
    }
  }

  /** For developers. */
  async getState() {
    const { device, repository } = this.#services;
    const [token, registration] = [await device.getToken(), await this.#registration()];
    return {
      ...(token && { token, ...repository.addressOf(token) }),
      isRegistered: token !== undefined && registration?.token === token,
      attempts: this.#attempts,
    };
  }

  /** Even where the back-end has been told already. Settles once it is done. */
  async repeat(): Promise<void> {
    await this.#oneByOne(() => this.#services.storage.delete(registrationKey));
    this.#again.next();
    await this.#oneByOne(() => {});
  }

  /** Whether there is somebody to send messages to. */
  async #register(user: CurrentUser | undefined): Promise<boolean> {
    const { device, repository, storage } = this.#services;
    const last = await this.#registration();
    if (last !== undefined && last.userId !== user?.id) {
      await this.#renewToken();
      await storage.delete(testedKey);
    }
    const token = await this.#orTell(() => device.getToken());
    if (!user?.id || !token) return false;
    if (last?.userId === user.id && last.token === token) {
      await this.#changeTopics(last, user);
      return true;
    }
    this.#attempts += 1;
    const topics = last?.userId === user.id ? last.topics : [];
    let registration = { userId: user.id, token: '', topics };
    // Whatever comes of it, the next customer needs another address.
    await storage.insert(registrationKey, registration);
    try {
      await repository.register(token);
      registration = { ...registration, token };
      await storage.insert(registrationKey, registration);
    } finally {
      // What goes to many at once does not need the back-end to know the address, which may have no topics yet.
      await this.#changeTopics(registration, user, { isAnew: true });
    }
    return true;
  }

  async #changeTopics(registration: Registration, user: CurrentUser, { isAnew = false } = {}): Promise<void> {
    const { device, storage } = this.#services;
    const [joined, wanted] = [registration.topics, topicsOf(user)];
    const [added, gone] = [
      wanted.filter((it) => isAnew || !joined.includes(it)),
      joined.filter((it) => !wanted.includes(it)),
    ];
    if (added.length + gone.length === 0) return;
    await this.#orTell(() => Promise.all([...added.map(device.joinTopic), ...gone.map(device.leaveTopic)]));
    await storage.insert(registrationKey, { ...registration, topics: wanted });
  }

  /** Analytics hear once of a phone that can't be set up for messages. */
  async #orTell<T>(step: () => Promise<T>): Promise<T> {
    try {
      return await step();
    } catch (error) {
      if (!this.#hasToldFailure && !hasLostConnection()) {
        this.#hasToldFailure = true;
        this.#services.repository.noteFailedSetUp();
      }
      throw error;
    }
  }

  /** Messages may get lost although all is in order. Once a day the device tries it out; a new address helps. */
  async #test(): Promise<void> {
    const { repository, storage, tested, left, logger } = this.#services;
    const last = (await storage.get(testedKey, asNumber)) ?? 0;
    if (Math.abs(Date.now() - last) <= day) return;
    // Whoever leaves the app gets the message outside it.
    const isReached = merge(tested, left).pipe(map(() => true));
    const outcome = firstValueFrom(race(isReached, timer(120_000).pipe(map(() => false))));
    await repository.requestMessage({ data: { notificationType: 'testNotification' } });
    await storage.insert(testedKey, Date.now());
    if (await outcome) return;
    logger.w('Push messages do not reach the device');
    await this.#oneByOne(() => this.#renewToken());
    this.#again.next();
  }

  async #renewToken(): Promise<void> {
    const { device, storage } = this.#services;
    await device.renewToken();
    await storage.delete(registrationKey);
  }

  async #registration(): Promise<Registration | undefined> {
    return (await this.#services.storage.get(registrationKey, asRegistration)) ?? undefined;
  }
}
