/*
 * Makes an object of selfie calls over a service locator: thresholds, upload, the check for a
 * retake, and pictures. All of them go through one local helper, ask, which wraps attempt and
 * gives each the same fallback failure and logger. What needs the insider flag fetches it inside
 * its callback, just before the request. Replies with thresholds are turned into plain numbers
 * before they leave, and errors of the upload are sorted by reasonOf into network trouble and
 * refusals.
 */
import { KubPlatform } from 'kub_platform';
import type { JsonNumber } from 'sarvo_api';
import type { ServiceLocator } from 'sarvo_core';
import { attempt, errorBody, type HttpError, isConnectionLost } from 'sarvo_http';
import { ICurrentUserRepository, Logger } from 'sarvo_shared_core';
import { KubBiometricApi, SelfieApiError, type VnGetConfigResponseValueSelfie } from 'selfcareapi/biometrics';
import { BiometricApi } from 'selfcareapi/biometricUploads';
import { KubVariableApi, type VariableResponseDetails } from 'selfcareapi/biometricVariables';
import type { InnovatricsSelfieArguments } from 'tiro_domain';
import type { LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';
import { SelfieFailure } from '../../domain/selfie/SelfieFailure.ts';
import type { VariableResponseDetailsModel } from '../../domain/selfie/SelfieSettings.ts';

export interface SelfieUpload {
  readonly selfie: LivenessSelfie;
  /** Whether its scores come from a camera that judges faces. */
  readonly isMeasured: boolean;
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
export function selfieRepository(di: ServiceLocator) {
  const pictures = di.get(KubBiometricApi);
  // A function and not a value, so that the flag is asked for again with every request. As it runs
  // inside the callback given to ask, a failure to get it is handled like one of the request
  // itself.
  const terms = async () => ({ xTest: await di.get(ICurrentUserRepository).isInsider() });
  // Only save gives onHttpError. For the others the key is left out altogether instead of being
  // set to undefined.
  const ask = <T>(message: string, call: () => Promise<T>, onHttpError?: typeof reasonOf) =>
    attempt(call, {
      unexpected: SelfieFailure.unexpected(),
      ...(onHttpError && { onHttpError }),
      logger: di.get(Logger),
      message,
    });
  return {
    /** What a selfie must reach. The lender sets it apart for the lenient way. */
    getSettings: (way: InnovatricsSelfieArguments['way']) =>
      ask('Unexpected error while get threshold', async () => {
        // Just the first entry of the lenient list is used. Any way but 'lenient', undefined
        // included, reads the general variables.
        const settings =
          way === 'lenient'
            ? (await pictures.getConfig(await terms())).value?.selfie?.[0]
            : (await di.get(KubVariableApi).getVariable(await terms())).value;
        // No settings is a success that holds undefined, not a failure; callers must allow for it.
        return settings && toSettings(settings);
      }),

    /** Gives the back-end's identifier of the picture. */
    save: ({ selfie, isMeasured, uuid, attempt: number, ...flow }: SelfieUpload) =>
      ask(
        'Unexpected error in ulo vn image upload repository',
        async () => {
          /** The back-end reads real numbers: a whole one keeps its point, but not the 0 that nobody measured. */
          const textOf = (score?: number) =>
            isMeasured && score !== undefined && Number.isInteger(score)
              ? score.toFixed(1)
              : `${score ?? null}`;
          // By now isMeasured has been taken out of flow, so it shapes the scores but is not sent
          // itself. Measured scores of 1 and 0 become '1.0' and '0.0', unmeasured ones '1' and
          // '0'; 0.25 is the same in both, and a missing score is 'null'. The fields written out
          // after flow win over it.
          const { documentID } = await di.get(BiometricApi).saveImageV2({
            ...flow,
            ...(await terms()),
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
          // Thrown inside the callback, so it ends as SelfieFailure.unexpected and not as an
          // exception for the caller.
          if (!documentID) throw new Error('The back-end has not said which picture it saved');
          return documentID;
        },
        reasonOf,
      ),

    /** Whether the back-end wants a new one in its place. */
    isExpired: (uuid: string) =>
      ask('Unexpected error in biometrics getImageValidity', async () => {
        const reply = await pictures.getValidate({ ...(await terms()), body: { uuid } });
        // A reply without isRetake counts as not expired.
        return reply.isRetake === true;
      }),

    getPicture: (imageUuid: string) =>
      ask('Could not get image', () => pictures.getImageByUuid({ imageUuid })),
  };
}
export type SelfieRepository = ReturnType<typeof selfieRepository>;

/**
 * Not both kinds declare faceConfidenceThreshold, which is why toSettings looks for the key before
 * it reads it and otherwise leaves it undefined.
 */
type SettingsReply = VariableResponseDetails | VnGetConfigResponseValueSelfie;

/** Thresholds are whole or broken numbers, which the reply keeps apart. */
const toSettings = (reply: SettingsReply): VariableResponseDetailsModel => ({
  ...reply,
  livenessThreshold: toNumber(reply.livenessThreshold),
  faceDetectThreshold: toNumber(reply.faceDetectThreshold),
  glassesThreshold: toNumber(reply.glassesThreshold),
  faceConfidenceThreshold:
    'faceConfidenceThreshold' in reply ? toNumber(reply.faceConfidenceThreshold) : undefined,
});

/**
 * Undefined is kept apart because Number would make NaN of it, and every comparison with a
 * threshold of NaN is false. A threshold of 0 stays 0.
 */
const toNumber = (value: JsonNumber | undefined) => (value === undefined ? undefined : Number(value));

/** Of these, the text is for the customer. */
const codesForCustomers = ['400', '415', '422', '500', '503', '504'];

function reasonOf(error: HttpError): SelfieFailure {
  // Has to come before the body is read: a lost connection brought no reply, and would otherwise
  // end below as a refusal.
  if (isConnectionLost(error)) return SelfieFailure.networkIssue();
  try {
    const { code, message } = SelfieApiError.fromJson(errorBody(error));
    // The code is kept even when the text is not: '401' gives a refusal with that code and no
    // message.
    return SelfieFailure.refused(code && codesForCustomers.includes(code) ? message : undefined, code);
  } catch {
    // Catches a body that is not an error in the expected form, such as an HTML page, so that
    // reading it cannot itself fail the mapping.
    return SelfieFailure.refused();
  }
}
