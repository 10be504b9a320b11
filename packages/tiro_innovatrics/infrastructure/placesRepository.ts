import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, Logger } from 'sarvo_shared_core';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { type AddressModel, type AddressType, CodeValueModel, type FoundPlace } from 'tiro_domain';
import { AddressSearchResponseMapperV2 } from 'tiro_mappers';

interface PlaceSearch {
  readonly addressType: AddressType;
  readonly address: AddressModel;
  readonly filter: string;
  readonly page: number;
}

/** With the identifier that a list needs. */
export type ListedPlace = FoundPlace & { readonly id: string };

/** Stands for no place where the back-end's own lists have a gap. */
const noPlace = '.';

const codeOf = (place?: CodeValueModel) => (place && place.code !== noPlace ? place.code : '');

/** The regions, districts and wards that the back-end knows. */
export const placesRepository = (di: ServiceLocator) => ({
  search({ addressType, address: { region, district }, filter, page }: PlaceSearch) {
    const parents = { region: undefined, district: region, town: district };
    const body = {
      filter,
      pageNumber: String(page),
      pageLimit: '20',
      addressType,
      parentCode: codeOf(parents[addressType]),
      grandParentCode: codeOf(region),
      version: 'lite',
      isOther: false,
    };
    const call = async () => {
      const found = AddressSearchResponseMapperV2.toDomain(
        await di.get(KubBiometricApi).biometricCsdV2({ body }),
      );
      const items = found.data.map(
        (place, index): ListedPlace => ({
          id: place.code,
          place,
          postOffice: found.postOffices[index] ?? new CodeValueModel('', ''),
        }),
      );
      return { items, totalCount: found.totalRecords ?? 0 };
    };
    return attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error when download data',
    });
  },
});
