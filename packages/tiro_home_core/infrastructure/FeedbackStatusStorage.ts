/*
 * Keeps two kinds of records per customer in the storage: the list of their journeys, and one
 * status for each journey. Inserting maintains both, while resetting removes only the status, so a
 * listed journey may have none. The readers at the top turn stored values back into domain types.
 */
import {
  asBoolean,
  asListOf,
  asModel,
  asNumber,
  asText,
  type KubStorageProvider,
  optional,
} from 'kub_storage';
import { parseDateTime, toIsoText } from 'sarvo_shared_core';
import type { UserFeedbackJourneyStatus } from '../domain/FeedbackJourneyStatus.ts';

const readStatus = asModel((map): UserFeedbackJourneyStatus => {
  const postponedWhen = optional(asText)(map.postponedWhen);
  return {
    journeyId: optional(asText)(map.journeyId) ?? undefined,
    attempt: optional(asNumber)(map.attempt) ?? undefined,
    postponedWhen: postponedWhen === null ? undefined : parseDateTime(postponedWhen),
    isComplete: optional(asBoolean)(map.isComplete) ?? undefined,
  };
});
const readJourneys = asModel((map) => optional(asListOf(asText))(map.journeyIds) ?? []);

const journeysKey = (userId: string) => `userJourneyIds:${userId}`;
/**
 * Customer 7 and journey a give "user:7;journey:a". Statuses already on a device are found only
 * while this format stays.
 */
const statusKey = (userId: string, journeyId: string) => `user:${userId};journey:${journeyId}`;

/** What each customer on this device said when they were asked for their opinion. */
export class FeedbackStatusStorage {
  readonly #storage: KubStorageProvider;

  constructor(storage: KubStorageProvider) {
    this.#storage = storage;
  }

  async getStatus(userId: string, journeyId: string): Promise<UserFeedbackJourneyStatus | undefined> {
    return (await this.#storage.get(statusKey(userId, journeyId), readStatus)) ?? undefined;
  }

  /** The journeys with a status, the first one first. */
  async getUserJourneys(userId: string): Promise<readonly string[]> {
    return (await this.#storage.get(journeysKey(userId), readJourneys)) ?? [];
  }

  async insert(userId: string, journeyId: string, status: UserFeedbackJourneyStatus): Promise<void> {
    const journeyIds = await this.getUserJourneys(userId);
    // A journey enters the list once, at its end, however often its status is written. The list is
    // written before the status, so if storing a first status fails, the journey is listed and
    // getStatus gives undefined.
    if (!journeyIds.includes(journeyId)) {
      await this.#storage.insert(journeysKey(userId), { journeyIds: [...journeyIds, journeyId] });
    }
    // Absent fields are stored as null, which readStatus turns back into undefined.
    const { isComplete = null, attempt = null, postponedWhen } = status;
    await this.#storage.insert(statusKey(userId, journeyId), {
      isComplete,
      attempt,
      journeyId,
      postponedWhen: postponedWhen ? toIsoText(postponedWhen) : null,
    });
  }

  /** The journey stays in the customer's list. */
  async resetStatus(userId: string, journeyId: string): Promise<void> {
    await this.#storage.delete(statusKey(userId, journeyId));
  }
}
