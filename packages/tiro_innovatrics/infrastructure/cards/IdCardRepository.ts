/*
 * Sends pictures of identity cards to the back-end and asks it about cards and customers, giving
 * each answer as a Result. Every public method goes through #ask, which adds the common terms,
 * sets the time limit and turns errors into a BiometricsFailure. The three methods that submit
 * pictures go through #read first, which numbers the attempt and stores the new count once the
 * outcome is known. Replies are turned into domain models inside the call, so a mapper that throws
 * ends as a failure too.
 */
import { KubPlatform } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt, errorBody, HttpError, isNetworkError } from 'sarvo_http';
import type { ICurrentUserRepository, IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import { DocOcrResponse, type KubBiometricApi } from 'selfcareapi/biometrics';
import type { BiometricApi } from 'selfcareapi/biometricUploads';
import type { KubVariableApi } from 'selfcareapi/biometricVariables';
import type { Temporal } from 'temporal-polyfill';
import type {
  DocumentOcrResponse,
  DocumentTypeModel,
  DocValidityResponseModel,
  InnovatricsIdCardArguments,
  PifAddressResponseModel,
  PifFullNameResponseModel,
} from 'tiro_domain';
import {
  DocOcrMapper,
  DocumentTypeResponseMapper,
  DocValidityResponseMapper,
  PifAddressResponseMapper,
  PifFullnameResponseMapper,
} from 'tiro_mappers';
import { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import type { CaptureAttempts } from '../CaptureAttempts.ts';

interface IdCardServices {
  readonly uploads: Pick<
    BiometricApi,
    'ocrRequest' | 'retakeIdcardPost' | 'ocrRequestSingle' | 'pifNameRequestV2' | 'pifAddressRequestV2'
  >;
  readonly documents: Pick<
    KubBiometricApi,
    | 'getValidateIdCard'
    | 'getFileImageIdCard'
    | 'pifNameRequest'
    | 'pifAddressRequest'
    | 'updateDocumentProcess'
  >;
  readonly variables: Pick<KubVariableApi, 'getVariableDocType'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider' | 'userId'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  /**
   * Keeps the count for one flow at a time: asked about another flow, it answers 0.
   */
  readonly attempts: Pick<CaptureAttempts, 'countOf' | 'setCountOf'>;
  readonly logger: Logger;
}

interface CardJourney {
  readonly documentType: string;
  readonly flowInstanceId: string;
  readonly flowStage: string;
}

interface BothSides extends CardJourney {
  /** Where the pictures lie. */
  readonly frontSide: string;
  readonly backSide: string;
}

interface SinglePicture extends CardJourney {
  readonly file: string;
  /** Whether it is read, or only kept. */
  readonly isOcr: boolean;
  /** Of the document that it replaces. */
  readonly uuid?: string | undefined;
}

interface CardCorrections {
  readonly imageId: string;
  readonly idNumber: string;
  readonly issDate?: Temporal.PlainDate | undefined;
  readonly expDate?: Temporal.PlainDate | undefined;
}

type Answer<T> = Promise<Result<T, BiometricsFailure>>;
/** The classic one asks for the customer by their number. */
type Way = InnovatricsIdCardArguments['way'];

/** What each call brings along. */
interface Terms {
  readonly xTest: boolean;
  readonly signal: AbortSignal;
}

/**
 * What a call adds to the common handling: a message for the log, its own reading of HTTP errors
 * and a time limit. Without reasonOf, reasonOfStatus decides.
 */
interface Expectations {
  readonly message: string;
  readonly reasonOf?: (error: HttpError) => BiometricsFailure;
  /** In milliseconds, where the customer waits for the answer. */
  readonly limit?: number;
}

/**
 * In milliseconds, so 35 seconds for sending the pictures and reading them together.
 */
const readingLimit = 35_000;
/**
 * Shared by the requests for the name and the address, which give up after 10 seconds where the
 * limit is switched on.
 */
const lookUp = { message: 'The customer could not be looked up', limit: 10_000 };

/** Identity cards at the back-end, which reads them. */
export class IdCardRepository {
  readonly #services: IdCardServices;

  constructor(services: IdCardServices) {
    this.#services = services;
  }

  /** Reads both sides of a card. */
  getDocumentData({ frontSide, backSide, ...journey }: BothSides): Answer<DocumentOcrResponse> {
    // The signal is taken out of the parts because it belongs to the request's options; what
    // remains is sent as fields of the form.
    return this.#read(journey, ({ signal, ...parts }) =>
      this.#services.uploads.ocrRequest({ ...parts, ...picturesOf(frontSide, backSide) }, { signal }),
    );
  }

  /** Reads a card that takes the place of the one that the back-end has. */
  retakeIdcard(card: BothSides & { readonly uuid: string }): Answer<DocumentOcrResponse> {
    const { frontSide, backSide, uuid, ...journey } = card;
    // The uuid is kept out of the journey and sent as documentProcessId, the name that this
    // request has for the card being replaced.
    return this.#read(journey, ({ signal, ...parts }) =>
      this.#services.uploads.retakeIdcardPost(
        { ...parts, ...picturesOf(frontSide, backSide), documentProcessId: uuid },
        { signal },
      ),
    );
  }

  ocrRequestSingle({ file, isOcr, uuid, ...journey }: SinglePicture): Answer<DocumentOcrResponse> {
    // Counts as an attempt like the two-sided readings, even where isOcr is false, since #read
    // does not look at that flag.
    return this.#read(journey, ({ signal, ...parts }) =>
      this.#services.uploads.ocrRequestSingle(
        { ...parts, ocr: isOcr, uuid, file: jpeg('front', file) },
        { signal },
      ),
    );
  }

  /** Whether the card that the back-end has is still good enough. */
  getDocValidity(imageUuid: string): Answer<DocValidityResponseModel> {
    return this.#ask(
      async ({ xTest }) =>
        DocValidityResponseMapper.toDomain(
          await this.#services.documents.getValidateIdCard({ xTest, documentProcessId: imageUuid }),
        ),
      { message: 'Unexpected error in biometrics getImageValidity' },
    );
  }

  getThumbnailIdCard(imageId: string, pageSide: 'front' | 'back'): Answer<Uint8Array> {
    return this.#ask(
      ({ xTest }) =>
        this.#services.documents.getFileImageIdCard({ xTest, documentProcessId: imageId, pageSide }),
      { message: 'Could not get image' },
    );
  }

  /** The name under which the lender knows the customer. */
  pifNameRequest(way: Way): Answer<PifFullNameResponseModel> {
    // The classic way names the customer by cuid and uses the upload service. Any other way sends
    // no customer number and uses the document service. The number is fetched inside the call, so
    // a failure there becomes a Result as well.
    const { uploads, documents } = this.#services;
    const ask = async ({ xTest, signal }: Terms) =>
      way === 'classic'
        ? uploads.pifNameRequestV2({ xTest, cuid: await this.#customer() }, { signal })
        : documents.pifNameRequest({ xTest }, { signal });
    return this.#ask(async (terms) => PifFullnameResponseMapper.toDomain(await ask(terms)), lookUp);
  }

  pifAddressRequest(way: Way): Answer<PifAddressResponseModel> {
    const { uploads, documents } = this.#services;
    const ask = async ({ xTest, signal }: Terms) =>
      way === 'classic'
        ? uploads.pifAddressRequestV2({ xTest, cuid: await this.#customer() }, { signal })
        : documents.pifAddressRequest({ xTest }, { signal });
    return this.#ask(async (terms) => PifAddressResponseMapper.toDomain(await ask(terms)), lookUp);
  }

  /** Tells the back-end what the customer corrected. */
  updateSubmission({ imageId, idNumber, issDate, expDate }: CardCorrections): Answer<void> {
    // Temporal writes plain dates as ISO 8601 text. A date that wasn't given stays undefined
    // instead of turning into the text "undefined".
    const body = { idNumber, issDate: issDate?.toString(), expDate: expDate?.toString() };
    return this.#ask(
      async ({ xTest }) =>
        void (await this.#services.documents.updateDocumentProcess({
          xTest,
          documentProcessId: imageId,
          body,
        })),
      { message: 'Unexpected error in biometrics updateSubmission' },
    );
  }

  getDocumentType(): Answer<DocumentTypeModel> {
    return this.#ask(
      async ({ xTest }) =>
        DocumentTypeResponseMapper.toDomain(await this.#services.variables.getVariableDocType({ xTest })),
      { message: 'Unexpected error in ulo vn image upload repository' },
    );
  }

  async #customer(): Promise<string> {
    return (await this.#services.currentUser.userId()) ?? '';
  }

  /** What the back-end refuses may be a reading all the same. Only what it has judged counts as an attempt. */
  async #read(
    journey: CardJourney,
    request: (parts: ReadingParts) => Promise<DocOcrResponse>,
  ): Answer<DocumentOcrResponse> {
    const { attempts } = this.#services;
    // The number of the attempt now being made: with 2 judged before in this flow, 3 is sent. A
    // flow that isn't the stored one has a count of 0 and so starts at 1.
    const attemptTimes = (await attempts.countOf(journey.flowInstanceId)) + 1;
    const call = async (terms: Terms) => {
      try {
        const parts = { ...terms, ...journey, attemptTimes, platform: KubPlatform.os };
        return DocOcrMapper.toDomain(await request(parts));
      } catch (error) {
        // A 422 whose body has an imageId is turned into a successful reading. Every other error
        // is thrown again, for #ask to translate. This must happen within the call, before #ask
        // makes a failure of the 422.
        const refused = refusedReading(error);
        if (!refused?.imageId) throw error;
        return DocOcrMapper.toDomain(refused);
      }
    };
    const reading = await this.#ask(call, {
      message: 'Unexpected error when processing image',
      limit: readingLimit,
      // Reached only for errors that are neither network trouble nor a cancelled request. A 422
      // without an imageId ends here as messageError, with '422' and the back-end's statusMessage.
      reasonOf: (error) =>
        error.status === 400
          ? BiometricsFailure.badRequest()
          : BiometricsFailure.messageError(error.status?.toString(), refusedReading(error)?.statusMessage),
    });
    // Network trouble and an elapsed limit give networkIssue, which isn't in this list, so the
    // customer loses no attempt to a poor connection. The count is written after the answer; a
    // retry after networkIssue therefore sends the same number again.
    const isJudged = reading.isOk() || ['badRequest', 'messageError'].includes(reading.error.case);
    if (isJudged) await attempts.setCountOf(journey.flowInstanceId, attemptTimes);
    return reading;
  }

  async #ask<T>(
    call: (terms: Terms) => Promise<T>,
    { message, limit, reasonOf = reasonOfStatus }: Expectations,
  ): Answer<T> {
    const { currentUser, flags, logger } = this.#services;
    // The signal is handed to each call, but it can fire only where a timer is set. That takes
    // both a limit and the flag; otherwise the request runs until it ends by itself.
    const patience = new AbortController();
    const isLimited = limit !== undefined && flags.isEnabledCached('us_67687_to_screen_loading');
    const timer = isLimited ? setTimeout(() => patience.abort(), limit) : undefined;
    try {
      // The await matters: without it, finally would clear the timer as soon as the request had
      // started, and the limit would never be reached.
      return await attempt(
        async () => call({ xTest: await currentUser.isInsider(), signal: patience.signal }),
        {
          unexpected: BiometricsFailure.unexpected(),
          // A request that the timer aborts counts as cancelled, so for the customer a slow answer
          // looks the same as a lost network. Only other errors reach reasonOf.
          onHttpError: (error) =>
            isNetworkError(error) || error.kind === 'cancel'
              ? BiometricsFailure.networkIssue()
              : reasonOf(error),
          logger,
          message,
        },
      );
    } finally {
      clearTimeout(timer);
    }
  }
}

type ReadingParts = Terms &
  CardJourney & { readonly platform: typeof KubPlatform.os; readonly attemptTimes: number };

/**
 * Parses the body of a 422 only. For other errors it gives undefined, which lets callers use it on
 * whatever was caught.
 */
const refusedReading = (error: unknown): DocOcrResponse | undefined =>
  error instanceof HttpError && error.status === 422 ? DocOcrResponse.fromJson(errorBody(error)) : undefined;

/**
 * For calls that bring no reasonOf: a 500 is told apart, and any other status, 503 included, is
 * unexpected.
 */
const reasonOfStatus = ({ status }: HttpError) =>
  status === 500 ? BiometricsFailure.internalServerError() : BiometricsFailure.unexpected();

/**
 * Describes a file for the upload form: 'front' becomes front.jpg. The type is fixed, so the
 * content must be a JPEG picture.
 */
const jpeg = (name: string, content: string) => ({ name: `${name}.jpg`, type: 'image/jpeg', content });

const picturesOf = (front: string, back: string) => ({
  frontSide: jpeg('front', front),
  backSide: jpeg('back', back),
});
