/*
 * Turns the two QR calls of the back-end into Results. Expanding a code yields the target of a
 * redirect, while decoding a message yields nothing to the caller and puts the coordinates into
 * storage instead. Both go through one private wrapper, which maps thrown errors to the failures
 * of the domain.
 */
import { err, ok, type Result } from 'neverthrow';
import { attempt } from 'sarvo_http';
import type { Logger } from 'sarvo_shared_core';
import type { IdDeeplinkDecodeApi, IdDeeplinkExpandApi } from 'selfcareapi/deeplinkQr';
import {
  DeeplinkDecodeFailure,
  type IDeeplinkDecodeExpandRepository,
} from '../domain/IDeeplinkDecodeExpandRepository.ts';
import type { DeeplinkCoordsStorage } from './DeeplinkCoordsStorage.ts';

interface Options {
  readonly expand: IdDeeplinkExpandApi;
  readonly decode: IdDeeplinkDecodeApi;
  readonly coordinates: DeeplinkCoordsStorage;
  readonly logger: Logger;
}

export class DeeplinkDecodeExpandRepository implements IDeeplinkDecodeExpandRepository {
  readonly #options: Options;

  constructor(options: Options) {
    this.#options = options;
  }

  async deeplinkQrExpandV1(code: string): Promise<Result<string, DeeplinkDecodeFailure>> {
    const reply = await this.#attempt(() => this.#options.expand.deeplinkQrExpandV1({ code }));
    return reply.andThen(({ httpCode, headers }) => {
      // The link is in the redirect's header, not in a body. Any status but 302, or a 302 without
      // a usable location, ends as unexpected; that failure is made outside the wrapper, so it
      // isn't logged here.
      const location = Number(httpCode) === 302 ? locationIn(headers) : undefined;
      return location === undefined ? err(DeeplinkDecodeFailure.unexpected()) : ok(location);
    });
  }

  deeplinkQrDecodeV1(encryptedMessage: string): Promise<Result<void, DeeplinkDecodeFailure>> {
    const { decode, coordinates } = this.#options;
    return this.#attempt(async () => {
      const { jsonData } = await decode.deeplinkQrDecodeV1({ body: { encryptedMessage } });
      const { deeplinkLatitude: latitude, deeplinkLongitude: longitude } = jsonData ?? {};
      // Compared with undefined because 0 is a valid latitude and longitude. A reply with only one
      // of the two stores nothing and still succeeds. The write runs inside the wrapper, so an
      // error in storage becomes a failure too.
      if (latitude !== undefined && longitude !== undefined) await coordinates.setCoords(latitude, longitude);
    });
  }

  #attempt<T>(call: () => Promise<T>): Promise<Result<T, DeeplinkDecodeFailure>> {
    return attempt<T, DeeplinkDecodeFailure>(call, {
      onHttpError: () => DeeplinkDecodeFailure.networkIssue(),
      unexpected: DeeplinkDecodeFailure.unexpected(),
      logger: this.#options.logger,
      message: 'Unexpected error in deeplink decode repository',
    });
  }
}

/** Header names have no letter case. */
function locationIn(headers: unknown): string | undefined {
  // If the name occurs in several spellings, such as "Location" and "location", the last entry
  // wins.
  const location = Object.entries(headers ?? {}).findLast(([name]) => name.toLowerCase() === 'location')?.[1];
  return typeof location === 'string' ? location : undefined;
}
