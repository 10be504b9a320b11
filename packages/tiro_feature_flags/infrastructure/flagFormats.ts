/*
 * Carries flags between the service's reply, the seed held in memory by flag name, and the map
 * kept in storage. A reply is checked item by item, and one malformed item rejects it whole with
 * `WrongFlagFormat`, so a partial set is not returned.
 */
import { asBoolean, asMap, asText, optional, type StoredMap } from 'kub_storage';
import { type HttpResponse, isJsonObject, type JsonValue } from 'sarvo_http';
import type { Flag, FlagSeed } from '../seeds/FlagSeed.ts';

/** The flag service sent something else than flags. */
export class WrongFlagFormat extends Error {
  override readonly name = 'WrongFlagFormat';
}

/** The service lists everybody's flags alone, a customer's among what else it knows of them. */
export function flagsFromReply(body: HttpResponse['body']): FlagSeed {
  // An object must hold the list under `flags`; another body has to be the list itself.
  const list = isJsonObject(body) ? body.flags : body;
  if (!Array.isArray(list)) throw new WrongFlagFormat();
  // Of two items with the same name the later one wins.
  return Object.fromEntries(list.map(readFlag));
}

function readFlag(item: JsonValue): [name: string, flag: Flag] {
  if (!isJsonObject(item) || !isJsonObject(item.feature)) throw new WrongFlagFormat();
  const { enabled, value, feature } = item;
  if (typeof feature.name !== 'string' || typeof enabled !== 'boolean') throw new WrongFlagFormat();
  // The value is kept as text: 5 becomes '5' and false becomes 'false', while null and a missing
  // value both become undefined.
  return [
    feature.name,
    { enabled, value: value === null || value === undefined ? undefined : String(value) },
  ];
}

export const flagsToStore = (flags: FlagSeed): StoredMap =>
  Object.fromEntries(Object.entries(flags).map(([key, { enabled, value }]) => [key, { enabled, value }]));

export const flagsFromStore = (stored: StoredMap): FlagSeed =>
  Object.fromEntries(
    Object.entries(stored).map(([key, flag]) => {
      const { enabled, value } = asMap(flag);
      return [key, { enabled: asBoolean(enabled), value: optional(asText)(value) ?? undefined }];
    }),
  );
