/*
 * Turns a batch of events into the map that the store keeps, and back. An absent category or label
 * is written as null and read back as undefined, so the two directions agree.
 */
import { asListOf, asMap, asText, optional, type StoredMap, type StoredValue } from 'kub_storage';
import type { Dimensions } from 'sarvo_shared_core';

/** An event for the lender's own collector, as it waits in the store. */
export interface EventData {
  readonly eventName: string;
  /** The phone's local time as ISO text, without a zone. */
  readonly timestamp: string;
  readonly category?: string | undefined;
  readonly label?: string | undefined;
  readonly properties: Dimensions;
  readonly userProperties: Dimensions;
}

const eventData = (stored: StoredValue | undefined): EventData => {
  const map = asMap(stored);
  return {
    eventName: asText(map.eventName),
    timestamp: asText(map.timestamp),
    category: optional(asText)(map.category) ?? undefined,
    label: optional(asText)(map.label) ?? undefined,
    properties: texts(map.properties),
    userProperties: texts(map.userProperties),
  };
};

export const bulkEventData = {
  // A map without a list of events reads as an empty batch.
  fromMap: (map: StoredMap): readonly EventData[] => optional(asListOf(eventData))(map.events) ?? [],
  // The defaults replace undefined by null: an event with label "x" and no category is stored with
  // category null and label "x".
  toMap: (events: readonly EventData[]): StoredMap => ({
    events: events.map(({ category = null, label = null, ...event }) => ({ ...event, category, label })),
  }),
};

/**
 * Missing properties become an empty object.
 */
function texts(stored: StoredValue | undefined): Dimensions {
  const entries = Object.entries(optional(asMap)(stored) ?? {});
  return Object.fromEntries(entries.map(([key, value]) => [key, asText(value)]));
}
