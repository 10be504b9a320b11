/*
 * Finds shops and reports visits or calls to them, translating between the app's own types and
 * those of the API. A search goes by position or by area, and the shops in the reply are filled in
 * where fields are missing. An appointment goes to one of two endpoints, depending on its case.
 * Errors from HTTP become the failures of this domain.
 */
import { Decimal } from 'decimal.js';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, attemptOnce, type HttpError, isNetworkError } from 'sarvo_http';
import { Logger } from 'sarvo_shared_core';
import { PosAppointmentApi, type PosV1 } from 'selfcareapi/salesPoints';
import type { Appointment } from '../domain/pos/Appointment.ts';
import type { Pos, PosAppointmentType, PosSearch } from '../domain/pos/Pos.ts';
import { PosAppointmentFailure } from '../domain/pos/PosAppointmentFailure.ts';

/**
 * With undefined, the product type is left out of the query, so ordinary customers search without
 * that filter.
 */
const productTypes = { basic: undefined, twoWheeler: 'tW' } as const;

function toPos({
  shopCode = '',
  shopName = '',
  shopAddress = '',
  latitude,
  longitude,
  distance,
}: PosV1): Pos {
  // Both coordinates are needed for a position. They are decimal objects, which are truthy even at
  // zero, so a shop on the equator keeps its place.
  const position = latitude &&
    longitude && { latitude: latitude.toNumber(), longitude: longitude.toNumber() };
  return { shopCode, shopName, shopAddress, position, distance: distance?.toNumber() };
}

/**
 * A network error is sorted out first, as the status is looked at only for the rest.
 */
function failureOf(error: HttpError): PosAppointmentFailure {
  if (isNetworkError(error)) return PosAppointmentFailure.networkIssue();
  return error.status === 404 ? PosAppointmentFailure.notFound() : PosAppointmentFailure.unexpected();
}

/** The shops, and who is expected there. */
export function posAppointmentRepository(di: ServiceLocator) {
  const api = di.get(PosAppointmentApi);
  const expectations = {
    unexpected: PosAppointmentFailure.unexpected(),
    onHttpError: failureOf,
    logger: di.get(Logger),
    message: 'Unexpected error in point-of-sale repository',
  };
  const find = (search: PosSearch, productType: 'tW' | undefined) => {
    // The two kinds of search have no tag; an address is recognised by having no `latitude`.
    if ('latitude' in search) {
      const [latitude, longitude] = [new Decimal(search.latitude), new Decimal(search.longitude)];
      return api.v1VnPosAppointmentPosByGpsGet({ latitude, longitude, productType });
    }
    const { region, district, ward } = search;
    // By name: the shops' service does not know the codes.
    return api.v1VnPosAppointmentPosByAddressGet({
      province: region?.value,
      district: district?.value,
      ward: ward?.value,
      productType,
    });
  };
  return {
    /** Shops that serve this kind of customer. */
    findPoses: (search: PosSearch, type: PosAppointmentType) =>
      attempt(async () => {
        // A reply can lack the list, which then counts as empty.
        const { pos = [] } = await find(search, productTypes[type]);
        return pos.map(toPos);
      }, expectations),

    /** To be sent by `useOrder`. */
    make: (appointment: Appointment) =>
      attemptOnce(async () => {
        const posCode = appointment.pos.shopCode;
        if (appointment.case === 'call') {
          const customerFullName = appointment.customerFullName.trim();
          const body = {
            posCode,
            processType: 'buyAtShop',
            customerFullName,
            productType: productTypes.twoWheeler,
          };
          // The return below keeps a call from being sent as a visit too, and leaves just the
          // visit case for the code after it.
          await api.v1VnPosAppointmentAppointmentPost({ body });
          return;
        }
        // `dateTime` is undefined when the customer comes without a fixed time.
        const { applicationCode, processType, dateTime } = appointment;
        await api.v1VnPosAppointmentAppointmentExternalApplicationCodePost({
          externalApplicationCode: applicationCode,
          body: { posCode, processType, dateTime },
        });
      }, expectations),
  };
}
/**
 * Taken from the function, so the type follows whatever it returns.
 */
export type PosAppointmentRepository = ReturnType<typeof posAppointmentRepository>;
