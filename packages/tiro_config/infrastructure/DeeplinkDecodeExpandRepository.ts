import { err, ok, type Result } from 'neverthrow';
import { HttpError } from 'sarvo_http';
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
}

export class DeeplinkDecodeExpandRepository implements IDeeplinkDecodeExpandRepository {
  readonly #options: Options;

  constructor(options: Options) {
    this.#options = options;
  }

  async deeplinkQrExpandV1(code: string): Promise<Result<string, DeeplinkDecodeFailure>> {
    try {
      const { httpCode, headers } = await this.#options.expand.deeplinkQrExpandV1({ code });
      const location = Number(httpCode) === 302 ? locationIn(headers) : undefined;
      return location === undefined ? err(DeeplinkDecodeFailure.unexpected()) : ok(location);
    } catch (error) {
      return err(failureOf(error));
    }
  }

  async deeplinkQrDecodeV1(encryptedMessage: string): Promise<Result<void, DeeplinkDecodeFailure>> {
    const { decode, coordinates } = this.#options;
    try {
      const { jsonData } = await decode.deeplinkQrDecodeV1({ body: { encryptedMessage } });
      const { deeplinkLatitude: latitude, deeplinkLongitude: longitude } = jsonData ?? {};
      if (latitude !== undefined && longitude !== undefined) await coordinates.setCoords(latitude, longitude);
      return ok();
    } catch (error) {
      return err(failureOf(error));
    }
  }
}

/** Header names have no letter case. */
function locationIn(headers: unknown): string | undefined {
  const location = Object.entries(headers ?? {}).findLast(([name]) => name.toLowerCase() === 'location')?.[1];
  return typeof location === 'string' ? location : undefined;
}

function failureOf(error: unknown): DeeplinkDecodeFailure {
  return error instanceof HttpError
    ? DeeplinkDecodeFailure.networkIssue()
    : DeeplinkDecodeFailure.unexpected();
}
