/*
 * Maps places, each a code with a value, for address search and for the address on file. An absent
 * place in an address stays absent, but one that is present must have both parts, or the mapping
 * throws.
 */
import type {
  BiometricCsdResponseV2,
  CodeValue,
  CsdBoundaryExtensions,
  CustomerAddressInfo,
  PifAddressResponse,
} from 'selfcareapi/biometrics';
import {
  type AddressSearchModel,
  CodeValueModel,
  type CustomerAddressInfoModel,
  type PifAddressResponseModel,
} from 'tiro_domain';
import { mapper } from '../mapping/mapper.ts';
import { copy, nested, required } from '../mapping/rules.ts';

const toPlace = (reply: CodeValue) => new CodeValueModel(required(reply, 'code'), required(reply, 'value'));

/** Reads the place under the field's name, where there is one. */
export const place = <K extends string>(reply: { readonly [P in K]?: CodeValue }, field: K) =>
  reply[field] && toPlace(reply[field]);

function postOfficeOf(extensions: readonly CsdBoundaryExtensions[]): CodeValueModel {
  const postOffice = extensions.findLast(({ typeId }) => typeId === 'POST_OFFICE');
  // No post office gives a model with empty parts, not undefined, which keeps one entry for each
  // place found.
  return new CodeValueModel(String(postOffice?.id ?? ''), postOffice?.value ?? '');
}

export const AddressSearchResponseMapperV2 = mapper<BiometricCsdResponseV2, AddressSearchModel>({
  data: (reply, field) => required(reply, field).map(toPlace),
  // Same order and length as `data`, so the two lists can be read by index. A place without
  // `extensions` fails the whole reply; an empty list is fine.
  postOffices: (reply) =>
    required(reply, 'data').map((boundary) => postOfficeOf(required(boundary, 'extensions'))),
  pageNumber: copy,
  totalRecords: copy,
});

const address = mapper<CustomerAddressInfo, CustomerAddressInfoModel>({
  region: place,
  district: place,
  town: place,
  street: copy,
  house: copy,
});

export const PifAddressResponseMapper = mapper<PifAddressResponse, PifAddressResponseModel>({
  data: nested(address),
});
