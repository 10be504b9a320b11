/*
 * Turns the back-end's pairs of code and value into the domain's place models, one by one or for
 * the region, district and town of a larger reply, whose other fields pass through unchanged.
 */
import { having } from 'sarvo_shared_core';
import type { CodeValue } from 'selfcareapi/biometrics';
import { CodeValueModel } from 'tiro_domain';

export function toPlace(reply: CodeValue): CodeValueModel {
  const { code, value } = having(reply, 'code', 'value');
  return new CodeValueModel(code, value);
}

/**
 * A place that the reply lacks is undefined in the result too, though its key is there.
 */
interface PlacesReply {
  readonly region?: CodeValue;
  readonly district?: CodeValue;
  readonly town?: CodeValue;
}

/** The same with the places that it names. */
export const withPlaces = <R extends PlacesReply>({ region, district, town, ...reply }: R) => ({
  ...reply,
  region: region && toPlace(region),
  district: district && toPlace(district),
  town: town && toPlace(town),
});
