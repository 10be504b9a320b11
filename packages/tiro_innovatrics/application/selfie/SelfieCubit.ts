import { Cubit, record } from 'sarvo_bloc';
import type { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { InnovatricsSelfieArguments, SelfieResult } from 'tiro_domain';
import type { ILivenessCamera, LivenessSelfie } from '../../domain/selfie/ILivenessCamera.ts';
import type { SelfieFailure } from '../../domain/selfie/SelfieFailure.ts';
import type { VariableResponseDetailsModel } from '../../domain/selfie/SelfieSettings.ts';
import type { CaptureAttempts } from '../../infrastructure/CaptureAttempts.ts';
import type { SelfieRepository } from '../../infrastructure/selfie/selfieRepository.ts';

export type CameraAccess = 'granted' | 'refused' | 'refusedForGood';

export interface SelfieState {
  /** During the capture, the camera's own screen lies above. */
  readonly step: 'instruction' | 'capture' | 'preview' | 'cameraAccessDenied';
  readonly isProcessing: boolean;
  /** Where the picture lies that is shown. */
  readonly picture: string | undefined;
  /** Only a good one can be confirmed. */
  readonly quality: 'good' | 'poor' | undefined;
}

export type SelfieProblem = SelfieFailure | 'cameraRefused' | 'cameraFailed';

interface SelfieServices {
  readonly camera: ILivenessCamera;
  readonly repository: Pick<SelfieRepository, 'getSettings' | 'save' | 'getPicture' | 'isExpired'>;
  readonly attempts: Pick<CaptureAttempts, 'countOf' | 'setCountOf'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Pick<Logger, 'e'>;
  readonly allowCamera: () => Promise<CameraAccess>;
  /** Where the camera takes the customer out of the app, that does not lock until the answer is called. */
  readonly holdLockOpen: () => () => void;
  readonly keepPicture: (content: Uint8Array) => Promise<string>;
  readonly deletePicture: (picture: string) => Promise<void>;
  /** Gives whether the customer tries again. */
  readonly tell: (problem: SelfieProblem) => Promise<boolean>;
  readonly finish: (result?: SelfieResult) => void;
}

const initial: SelfieState = {
  step: 'instruction',
  isProcessing: false,
  picture: undefined,
  quality: undefined,
};

/** Leads from the introduction over the camera to a selfie that the back-end has taken. */
export class SelfieCubit extends Cubit<SelfieState> {
  readonly #journey: InnovatricsSelfieArguments;
  readonly #services: SelfieServices;
  readonly #settings: Promise<VariableResponseDetailsModel>;
  #selfie: LivenessSelfie | undefined;
  /** In the manual way, the back-end counts pictures, those that it can't use twice, and from 4 on. */
  #manualAttempt = 3;
  #isStoredExpired = false;
  /** The back-end's picture that the next one replaces. */
  #replaced: string | undefined;

  constructor(journey: InnovatricsSelfieArguments, services: SelfieServices) {
    super(record('SelfieState', initial));
    this.#journey = journey;
    this.#services = services;
    this.#replaced = journey.selfieUuid;
    this.#settings = services.camera.givesScores
      ? services.repository.getSettings(journey.way).then((found) => found.unwrapOr(undefined) ?? {})
      : Promise.resolve({});
  }

  /** The introduction is read. A selfie from earlier in the journey is shown first, if it is still valid. */
  async begin(): Promise<void> {
    const { selfieUuid, isDocumentUpload } = this.#journey;
    if (!selfieUuid || !isDocumentUpload || !(await this.#showStored(selfieUuid))) await this.take();
  }

  async take(): Promise<void> {
    const { step, isProcessing } = this.state;
    if (step === 'capture' || isProcessing) return;
    this.#selfie = undefined;
    await this.#show(undefined, { step: 'capture', quality: undefined });
    const access = await this.#services.allowCamera();
    if (this.isClosed) return;
    if (access === 'refusedForGood') return this.patch({ step: 'cameraAccessDenied' });
    if (access === 'refused') return this.#introduceAgain('cameraRefused');
    const selfie = await this.#capture();
    if (selfie === 'failed') return this.#introduceAgain('cameraFailed');
    if (this.isClosed) return void (selfie && (await this.#services.deletePicture(selfie.picture)));
    if (selfie === undefined) return this.patch({ step: 'instruction' });
    this.#selfie = selfie;
    this.#manualAttempt += 1;
    const isAccepted = !this.#services.camera.givesScores || isGood(selfie, await this.#settings);
    const isForgiven = this.#journey.way === 'lenient' && (await this.#nextAttempt()).byPassScore;
    await this.#show(selfie.picture, {
      step: 'preview',
      quality: isAccepted || isForgiven ? 'good' : 'poor',
    });
  }

  async confirm(): Promise<void> {
    const { quality, isProcessing } = this.state;
    const { selfieUuid } = this.#journey;
    if (quality !== 'good' || isProcessing) return;
    if (!this.#selfie) return this.#services.finish(selfieUuid ? { uuid: selfieUuid } : undefined);
    this.patch({ isProcessing: true });
    const failure = await this.#send(this.#selfie);
    if (failure === undefined || this.isClosed) return;
    this.patch({ isProcessing: false });
    if (!(await this.#services.tell(failure)) || this.isClosed) return;
    await (failure.case === 'networkIssue' ? this.confirm() : this.take());
  }

  /** Nobody's picture stays on the device. */
  override close(): void {
    this.#services.camera.release();
    void this.#delete(this.state.picture);
    super.close();
  }

  /** Gives whether it need not be taken again. A check that fails is no reason to. */
  async #showStored(uuid: string): Promise<boolean> {
    const { repository, keepPicture } = this.#services;
    if (this.state.isProcessing) return true;
    this.patch({ isProcessing: true, step: 'preview' });
    const [expiry, found] = await Promise.all([repository.isExpired(uuid), repository.getPicture(uuid)]);
    this.#isStoredExpired = expiry.unwrapOr(false);
    if (this.isClosed) return true;
    if (this.#isStoredExpired) {
      this.patch({ isProcessing: false });
      return false;
    }
    const picture = found.isOk() ? await keepPicture(found.value) : undefined;
    // The back-end has it, also where it can't be shown.
    if (this.isClosed) await this.#delete(picture);
    else await this.#show(picture, { isProcessing: false, quality: 'good' });
    return true;
  }

  async #capture(): Promise<LivenessSelfie | 'failed' | undefined> {
    const { camera, flags, logger, holdLockOpen } = this.#services;
    const lockAgain = holdLockOpen();
    try {
      if (!(await camera.prepare())) return 'failed';
      const { faceConfidenceThreshold } = await this.#settings;
      if (this.isClosed) return undefined;
      const isSet = flags.isEnabledCached('ff_70488_feature_passiveliveness_configurable');
      return await camera.takeSelfie((isSet && faceConfidenceThreshold) || usualConfidence);
    } catch (error) {
      logger.e('The selfie could not be taken', error);
      return 'failed';
    } finally {
      lockAgain();
    }
  }

  /** `byPassScore`: a person looks at the picture, whatever its scores are. */
  async #nextAttempt(): Promise<{ readonly attempt: number; readonly byPassScore: boolean }> {
    const { attempts, flags } = this.#services;
    const { way, flowInstanceId, countedFor = flowInstanceId } = this.#journey;
    if (way === 'manual') return { attempt: this.#manualAttempt, byPassScore: this.#manualAttempt > 4 };
    const attempt = (await attempts.countOf(countedFor)) + 1;
    const strictAttempts = flags.isEnabledCached('us_85414_change_attempt_times') ? 6 : 3;
    return { attempt, byPassScore: attempt > strictAttempts };
  }

  /** Gives what went wrong. */
  async #send(selfie: LivenessSelfie): Promise<SelfieFailure | undefined> {
    const { attempts, camera, repository, finish } = this.#services;
    const { flowInstanceId, flowStage, countedFor = flowInstanceId, way } = this.#journey;
    const next = await this.#nextAttempt();
    const saved = await repository.save({
      selfie,
      isMeasured: camera.givesScores,
      uuid: this.#replaced,
      // Only the older ways tell why it is replaced.
      isExpired: way !== undefined && this.#isStoredExpired,
      flowInstanceId,
      flowStage,
      ...next,
    });
    const isAttempt = saved.isOk() || this.#isAttempt(saved.error);
    if (isAttempt && way !== 'manual') await attempts.setCountOf(countedFor, next.attempt);
    if (saved.isErr()) {
      // The older ways replace none after that: a picture that the back-end has lost would be refused for ever.
      if (way !== undefined) this.#replaced = way === 'manual' ? '' : undefined;
      if (saved.error.case === 'refused' && saved.error.code === '422') this.#manualAttempt += 1;
      return saved.error;
    }
    const { picture: _, ...scores } = selfie;
    finish({ ...scores, uuid: saved.value });
    return undefined;
  }

  /** What the back-end never saw is none. The lenient way counts only what it has against the selfie itself. */
  #isAttempt(failure: SelfieFailure): boolean {
    if (failure.case !== 'refused') return false;
    return this.#journey.way !== 'lenient' || failure.code === '422' || failure.code === '503';
  }

  /** There the customer can try again or go back: a camera that fails doesn't decide that for them. */
  async #introduceAgain(problem: SelfieProblem): Promise<void> {
    if (this.isClosed) return;
    await this.#services.tell(problem);
    if (!this.isClosed) this.patch({ step: 'instruction' });
  }

  async #show(picture: string | undefined, changes: Partial<SelfieState>): Promise<void> {
    const former = this.state.picture;
    this.patch({ ...changes, picture });
    await this.#delete(former);
  }

  async #delete(picture: string | undefined): Promise<void> {
    if (picture !== undefined) await this.#services.deletePicture(picture);
  }
}

const usualConfidence = 0.06;

/** A picture that nobody has judged is none. */
function isGood(
  {
    passiveLivenessFaceDetectScore: face = Number.NaN,
    passiveLivenessScore: liveness = Number.NaN,
  }: LivenessSelfie,
  { faceDetectThreshold = 0.1, livenessThreshold = 0.5 }: VariableResponseDetailsModel,
): boolean {
  return face >= faceDetectThreshold && liveness > livenessThreshold;
}
