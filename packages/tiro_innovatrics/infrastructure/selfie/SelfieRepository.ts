/*
 * Reads what a selfie must reach, uploads selfies, asks whether a stored one must be retaken, and
 * fetches pictures. Every method puts its work in a callback and hands it to attempt, so that
 * failures come back as a SelfieFailure in a Result. Only the upload also passes reasonOf, which
 * turns an HTTP error into a lost network or a refusal with its code. The API clients come in
 * through the constructor and are the only thing an instance holds.
 */
import { KubPlatform } from 'kub_platform';
import type { Result } from 'neverthrow';
import { attempt, errorBody, type HttpError, isNetworkError } from 'sarvo_http';
import type { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { type KubBiometricApi, SelfieApiError } from 'selfcareapi/biometrics';
import type { BiometricApi } from 'selfcareapi/biometricUploads';
import type { KubVariableApi } from 'selfcareapi/biometricVariables';
import type { InnovatricsSelfieArguments, VariableResponseDetailsModel } from 'tiro_domain';
import { VariableResponseMapper, VnGetConfigResponseMapper } from 'tiro_mappers';
import type { LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';
import { SelfieFailure } from '../../domain/selfie/SelfieFailure.ts';

/**
 * Each client is cut down to the methods used here, so an object with just those will do.
 */
interface SelfieServices {
  readonly uploads: Pick<BiometricApi, 'saveImageV2'>;
  readonly pictures: Pick<KubBiometricApi, 'getImageByUuid' | 'getValidate' | 'getConfig'>;
  readonly settings: Pick<KubVariableApi, 'getVariable'>;
  readonly currentUser: Pick<ICurrentUserRepository, 'isInsider'>;
  readonly logger: Logger;
}

export interface SelfieUpload {
  readonly selfie: LivenessSelfie;
  /** Of the one that it replaces. */
  readonly uuid: string | undefined;
  /** Why it is replaced. */
  readonly isExpired: boolean;
  readonly flowInstanceId: string;
  readonly flowStage: string;
  readonly attempt: number;
  readonly byPassScore: boolean;
}

/** Selfies at the back-end. */
export class SelfieRepository {
  readonly #services: SelfieServices;

  constructor(services: SelfieServices) {
    this.#services = services;
  }

  /** What a selfie must reach. The lender sets it apart for the lenient way. */
  async getSettings(
    way: InnovatricsSelfieArguments['way'],
  ): Promise<Result<VariableResponseDetailsModel | undefined, SelfieFailure>> {
    // Any way but 'lenient', undefined included, reads the general variables.
    const { settings, pictures, currentUser, logger } = this.#services;
    const call = async () => {
      const headers = { xTest: await currentUser.isInsider() };
      // Of the lenient settings only the first selfie entry counts. Where there is none the Result
      // is still a success, holding undefined, so callers must expect that.
      return way === 'lenient'
        ? VnGetConfigResponseMapper.toDomain(await pictures.getConfig(headers)).value?.selfie?.[0]
        : VariableResponseMapper.toDomain(await settings.getVariable(headers)).value;
    };
    const message = 'Unexpected error while get threshold';
    return attempt(call, { unexpected: SelfieFailure.unexpected(), logger, message });
  }

  /** Gives the back-end's identifier of the picture. */
  save({ selfie, uuid, attempt: number, ...flow }: SelfieUpload): Promise<Result<string, SelfieFailure>> {
    // The upload's own attempt is renamed to number in the parameters, because under its own name
    // it would hide the attempt function called below.
    const { uploads, currentUser, logger } = this.#services;
    const call = async () => {
      // The rest of the upload, such as flowStage and byPassScore, is spread first, so that the
      // fields written out after it win. A first selfie replaces none, and its missing uuid goes
      // out as the text 'null'.
      const { documentID } = await uploads.saveImageV2({
        ...flow,
        xTest: await currentUser.isInsider(),
        type: 'selfie',
        uuid: `${uuid ?? null}`,
        isThumbnail: false,
        attempt: String(number),
        platform: KubPlatform.os,
        activeLivenessScore: '0',
        passiveLivenessScore: textOf(selfie.passiveLivenessScore),
        faceDetectScore: textOf(selfie.passiveLivenessFaceDetectScore),
        faceMaskScore: textOf(selfie.passiveLivenessMaskScore),
        glassesScore: textOf(selfie.passiveLivenessGlassesScore),
        image: { name: 'selfie.jpg', type: 'image/jpeg', content: selfie.picture },
      });
      // Without an identifier the picture could not be asked for again, so such a reply counts as
      // an unexpected failure although the request went through.
      if (!documentID) throw new Error('The back-end has not said which picture it saved');
      return documentID;
    };
    const message = 'Unexpected error in ulo vn image upload repository';
    return attempt(call, { unexpected: SelfieFailure.unexpected(), onHttpError: reasonOf, logger, message });
  }

  /** Whether the back-end wants a new one in its place. */
  isExpired(uuid: string): Promise<Result<boolean, SelfieFailure>> {
    const { pictures, currentUser, logger } = this.#services;
    const call = async () => {
      const reply = await pictures.getValidate({ xTest: await currentUser.isInsider(), body: { uuid } });
      // Only an explicit true asks for a new selfie; a reply that leaves isRetake out means that
      // the old one stands.
      return reply.isRetake === true;
    };
    const message = 'Unexpected error in biometrics getImageValidity';
    return attempt(call, { unexpected: SelfieFailure.unexpected(), logger, message });
  }

  getPicture(imageUuid: string): Promise<Result<Uint8Array, SelfieFailure>> {
    const { pictures, logger } = this.#services;
    // The one call that does not ask whether the user is an insider, since it sends no xTest.
    return attempt(() => pictures.getImageByUuid({ imageUuid }), {
      unexpected: SelfieFailure.unexpected(),
      logger,
      message: 'Could not get image',
    });
  }
}

/** The back-end reads real numbers: a whole one keeps its point, but not the 0 of a picture that nobody measured. */
function textOf(score: number | undefined): string {
  // Thus 1 becomes '1.0', 0.25 stays '0.25', 0 is falsy and stays '0', and a missing score becomes
  // 'null'.
  return score && Number.isInteger(score) ? score.toFixed(1) : `${score ?? null}`;
}

/** Of these, the text is for the customer. */
const codesForCustomers = ['400', '415', '422', '500', '503', '504'];

function reasonOf(error: HttpError): SelfieFailure {
  // Comes first, so that a network failure is never taken for a refusal by the back-end.
  if (isNetworkError(error)) return SelfieFailure.networkIssue();
  try {
    const { code, message } = SelfieApiError.fromJson(errorBody(error));
    // With '422' the message is passed on; with a code outside the list, such as '401', it is
    // dropped and the code alone is kept. A reply without a code loses its message too.
    return SelfieFailure.refused(code && codesForCustomers.includes(code) ? message : undefined, code);
  } catch {
    // The body may not have the expected form, as when a gateway answers with a page. That is
    // still a refusal, but with neither text nor code.
    return SelfieFailure.refused();
  }
}
