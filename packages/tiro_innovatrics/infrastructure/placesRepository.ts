/*
 * Searches the back-end's places one page at a time, narrowed by a text and by the places above.
 * The chosen region and district become parent codes in the request, and each reply becomes a
 * place with its post office. The whole exchange runs inside attempt, so callers get a Result.
 */
import type { ServiceLocator } from 'sarvo_core';
import { attempt } from 'sarvo_http';
import { Failure, having, Logger } from 'sarvo_shared_core';
import { type CsdBoundaryExtensions, KubBiometricApi } from 'selfcareapi/biometrics';
import { type AddressModel, type AddressType, CodeValueModel, type FoundPlace } from 'tiro_domain';
import { toPlace } from './toPlace.ts';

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

/**
 * A missing place and the '.' that marks a gap both give an empty code.
 */
const codeOf = (place?: CodeValueModel) => (place && place.code !== noPlace ? place.code : '');

/** With empty texts where a place has none. */
function postOfficeOf(extensions: readonly CsdBoundaryExtensions[]): CodeValueModel {
  // The last one wins where there are several: of the identifiers 5 and 6, it is '6'.
  const postOffice = extensions.findLast(({ typeId }) => typeId === 'POST_OFFICE');
  return new CodeValueModel(String(postOffice?.id ?? ''), postOffice?.value ?? '');
}

/** The regions, districts and wards that the back-end knows. */
export const placesRepository = (di: ServiceLocator) => ({
  search({ addressType, address: { region, district }, filter, page }: PlaceSearch) {
    // What lies directly above each type. A search for towns in region '01' and district '001'
    // sends '001' as parent and '01' as grandparent; one for regions has no parent.
    const parents = { region: undefined, district: region, town: district };
    const body = {
      filter,
      pageNumber: String(page),
      pageLimit: '20',
      addressType,
      parentCode: codeOf(parents[addressType]),
      grandParentCode: region?.code ?? '',
      version: 'lite',
      isOther: false,
    };
    const call = async () => {
      const found = having(await di.get(KubBiometricApi).biometricCsdV2({ body }), 'data');
      const items = found.data.map((reply): ListedPlace => {
        const place = toPlace(reply);
        // The identifier is the place's own code, so it is as unique within a list as the codes
        // are.
        return { id: place.code, place, postOffice: postOfficeOf(having(reply, 'extensions').extensions) };
      });
      return { items, totalCount: found.totalRecords ?? 0 };
    };
    return attempt(call, {
      unexpected: Failure('unexpected'),
      logger: di.get(Logger),
      message: 'Unexpected error when download data',
    });
  },
});
