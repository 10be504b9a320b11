import { KubPlatform } from 'kub_platform';
import type { ServiceLocator } from 'sarvo_core';
import { errorBody, HttpError } from 'sarvo_http';
import { having } from 'sarvo_shared_core';
import { DocOcrResponse } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { BiometricsFailure } from '../../domain/cards/BiometricsFailure.ts';
import type { DocumentOcrResponse } from '../../domain/cards/CardReading.ts';
import { cardAttempts } from '../CaptureAttempts.ts';
import { withPlaces } from '../toPlace.ts';
import { cardCalls, type Terms } from './cardCalls.ts';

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

interface ReadingParts extends Terms, CardJourney {
  readonly platform: typeof KubPlatform.os;
  readonly attemptTimes: number;
}

/** In milliseconds. Both sides are a megabyte, which a poor network takes a minute for. */
const longestUpload = 120_000;
const longestReading = 35_000;

/** The back-end reads pictures of identity cards. */
export function cardReadings(di: ServiceLocator) {
  const uploads = di.get(BiometricApi);
  const attempts = cardAttempts(di);
  const ask = cardCalls(di);

  /** What the back-end refuses may be a reading all the same. Only what it has judged counts as an attempt. */
  async function read(journey: CardJourney, request: (parts: ReadingParts) => Promise<DocOcrResponse>) {
    const attemptTimes = (await attempts.countOf(journey.flowInstanceId)) + 1;
    const call = async (terms: Terms) => {
      try {
        const parts = { ...terms, ...journey, attemptTimes, platform: KubPlatform.os };
        return toReading(await request(parts));
      } catch (error) {
        const refused = refusedReading(error);
        if (!refused?.imageId) throw error;
        return toReading(refused);
      }
    };
    const reading = await ask(call, {
      message: 'Unexpected error when processing image',
      limit: longestUpload + longestReading,
      reasonOf: (error) =>
        error.status === 400
          ? BiometricsFailure.badRequest()
          : BiometricsFailure.messageError(error.status?.toString(), refusedReading(error)?.statusMessage),
    });
    const isJudged = reading.isOk() || ['badRequest', 'messageError'].includes(reading.error.case);
    if (isJudged) await attempts.setCountOf(journey.flowInstanceId, attemptTimes);
    return reading;
  }

  return {
    /** Reads both sides of a card. */
    getDocumentData: ({ frontSide, backSide, ...journey }: BothSides) =>
      read(journey, ({ options, ...parts }) =>
        uploads.ocrRequest({ ...parts, ...picturesOf(frontSide, backSide) }, options),
      ),

    /** Reads a card that takes the place of the one that the back-end has. */
    retakeIdcard: ({ frontSide, backSide, uuid, ...journey }: BothSides & { readonly uuid: string }) =>
      read(journey, ({ options, ...parts }) =>
        uploads.retakeIdcardPost(
          { ...parts, ...picturesOf(frontSide, backSide), documentProcessId: uuid },
          options,
        ),
      ),

    ocrRequestSingle: ({ file, isOcr, uuid, ...journey }: SinglePicture) =>
      read(journey, ({ options, ...parts }) =>
        uploads.ocrRequestSingle({ ...parts, ocr: isOcr, uuid, file: jpeg('front', file) }, options),
      ),
  };
}

function toReading(reply: DocOcrResponse): DocumentOcrResponse {
  const { dateOfIssue, dateOfExpiration, ...reading } = withPlaces(having(reply, 'imageId'));
  return { ...reading, issDate: dateOfIssue, expDate: dateOfExpiration };
}

const refusedReading = (error: unknown): DocOcrResponse | undefined =>
  error instanceof HttpError && error.status === 422 ? DocOcrResponse.fromJson(errorBody(error)) : undefined;

const jpeg = (name: string, content: string) => ({ name: `${name}.jpg`, type: 'image/jpeg', content });

const picturesOf = (front: string, back: string) => ({
  frontSide: jpeg('front', front),
  backSide: jpeg('back', back),
});
