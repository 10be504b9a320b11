/*
 * Wraps the biometric APIs in one object of card calls, each of which runs through the ask
 * function that cardCalls makes for the locator. That function hands every callback the xTest
 * flag, and the lookups of a customer their options too. A call differs from the next in its
 * endpoint, its message for failures and what it does with the reply. The repository itself keeps
 * no state between calls.
 */
import type { ServiceLocator } from 'sarvo_core';
import { having } from 'sarvo_shared_core';
import { KubBiometricApi } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi } from 'selfcareapi/biometricVariables';
import type { Temporal } from 'temporal-polyfill';
import type { PifAddressResponseModel } from '../../domain/details/KnownPerson.ts';
import { withPlaces } from '../toPlace.ts';
import { cardCalls } from './cardCalls.ts';

interface CardCorrections {
  readonly imageId: string;
  readonly idNumber: string;
  readonly issDate?: Temporal.PlainDate | undefined;
  readonly expDate?: Temporal.PlainDate | undefined;
}

/**
 * Shared by the lookups of name and address. The other calls give a message alone, without a
 * limit, and do not pass options on.
 */
const lookUp = { message: 'The customer could not be looked up', limit: 10_000 };

/** What the back-end knows of identity cards, and of who holds them. */
export function idCardRepository(di: ServiceLocator) {
  const uploads = di.get(BiometricApi);
  const documents = di.get(KubBiometricApi);
  const ask = cardCalls(di);
  return {
    /** Whether the card that the back-end has is still good enough. */
    getDocValidity: (imageUuid: string) =>
      ask(({ xTest }) => documents.getValidateIdCard({ xTest, documentProcessId: imageUuid }), {
        message: 'Unexpected error in biometrics getImageValidity',
      }),

    getThumbnailIdCard: (imageId: string, pageSide: 'front' | 'back') =>
      ask(({ xTest }) => documents.getFileImageIdCard({ xTest, documentProcessId: imageId, pageSide }), {
        message: 'Could not get image',
      }),

    /** The name under which the lender knows the customer. `cuid`: their number, by which the classic way asks. */
    pifNameRequest: (cuid: string | undefined) =>
      ask(
        async ({ xTest, options }) =>
          cuid === undefined
            ? documents.pifNameRequest({ xTest }, options)
            : uploads.pifNameRequestV2({ xTest, cuid }, options),
        lookUp,
      ),

    pifAddressRequest: (cuid: string | undefined) =>
      ask(async ({ xTest, options }): Promise<PifAddressResponseModel> => {
        // Only undefined chooses the classic way: an empty text still counts as a number and goes
        // to V2.
        const { data } = await (cuid === undefined
          ? documents.pifAddressRequest({ xTest }, options)
          : uploads.pifAddressRequestV2({ xTest, cuid }, options));
        // Places are worked out only when there is data; a reply without it passes on as it is.
        return { data: data && withPlaces(data) };
      }, lookUp),

    /** Tells the back-end what the customer corrected. */
    updateSubmission({ imageId, idNumber, issDate, expDate }: CardCorrections) {
      // A date that was not given stays undefined instead of becoming a text. One that was given
      // goes out in ISO form, such as 2031-05-09.
      const body = { idNumber, issDate: issDate?.toString(), expDate: expDate?.toString() };
      return ask(
        async ({ xTest }): Promise<void> => {
          // Awaited but not returned, so that the caller learns of success and sees nothing of the
          // reply.
          await documents.updateDocumentProcess({ xTest, documentProcessId: imageId, body });
        },
        { message: 'Unexpected error in biometrics updateSubmission' },
      );
    },

    // Fetches its API client on each call, whereas the other two clients are fetched once, when
    // the repository is built.
    getDocumentType: () =>
      ask(
        async ({ xTest }) => having(await di.get(KubVariableApi).getVariableDocType({ xTest }), 'documents'),
        { message: 'Unexpected error in ulo vn image upload repository' },
      ),
  };
}
export type IdCardRepository = ReturnType<typeof idCardRepository>;
