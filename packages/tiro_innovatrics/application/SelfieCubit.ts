/*
 * Runs the selfie step of a journey as a state machine that the screen draws. begin() shows a
 * stored picture or goes on to take(), which asks for camera access, captures and rates the
 * selfie; confirm() then sends it and ends the journey through finish(). The settings are
 * requested once and shared by the capture and the rating. Since the customer may leave during any
 * wait, the steps look at isClosed afterwards, and a picture that arrives too late is deleted.
 */
import { Cubit, copyWith, record } from 'sarvo_bloc';
import type { IFeatureFlagRepository, Logger } from 'sarvo_shared_core';
import type { InnovatricsSelfieArguments, SelfieResult, VariableResponseDetailsModel } from 'tiro_domain';
import type { ILivenessCamera, LivenessSelfie } from '../domain/ILivenessCamera.ts';
import type { SelfieFailure } from '../domain/SelfieFailure.ts';
import type { SelfieAttempts } from '../infrastructure/SelfieAttempts.ts';
import type { SelfieRepository } from '../infrastructure/SelfieRepository.ts';

/**
 * "refused" ends the journey after the customer was told; "refusedForGood" keeps it open on a step
 * of its own.
 */
export type CameraAccess = 'granted' | 'refused' | 'refusedForGood';

export interface SelfieState {
  /** During the capture, the camera's own screen lies above. */
  readonly step: 'instruction' | 'capture' | 'preview' | 'cameraAccessDenied';
  /**
   * True while a stored picture is fetched or a selfie is sent; take() and confirm() do nothing
   * meanwhile. The capture is guarded by its step instead.
   */
  readonly isProcessing: boolean;
  /** Where the picture lies that is shown. */
  readonly picture: string | undefined;
  /** None for a picture from the back-end, which can only be taken again. */
  readonly quality: 'good' | 'poor' | undefined;
}

export type SelfieProblem = SelfieFailure | 'cameraRefused' | 'cameraFailed';

interface SelfieServices {
  readonly camera: ILivenessCamera;
  readonly repository: Pick<SelfieRepository, 'getSettings' | 'save' | 'getPicture'>;
  readonly attempts: Pick<SelfieAttempts, 'countOf' | 'setCountOf'>;
  readonly flags: Pick<IFeatureFlagRepository, 'isEnabledCached'>;
  readonly logger: Pick<Logger, 'e'>;
  readonly allowCamera: () => Promise<CameraAccess>;
  /** The app does not lock until the answer is called. */
  readonly holdLockOpen: () => () => void;
  readonly keepPicture: (content: Uint8Array<ArrayBuffer>) => Promise<string>;
  readonly deletePicture: (picture: string) => Promise<void>;
  /** Gives whether the customer tries again. */
  readonly tell: (problem: SelfieProblem) => Promise<boolean>;
  /**
   * Called without a result when the customer gives up, and with the scores and the uuid after a
   * successful save.
   */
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
  /**
   * A promise rather than a value, so the introduction can be shown before the settings are there.
   */
  readonly #settings: Promise<VariableResponseDetailsModel>;
  /**
   * The last selfie with its scores. The state holds only its picture and quality, but confirm()
   * has to send all of it.
   */
  #selfie: LivenessSelfie | undefined;

  constructor(journey: InnovatricsSelfieArguments, services: SelfieServices) {
    super(record('SelfieState', initial));
    this.#journey = journey;
    this.#services = services;
    // Settings that come back as a failure become an empty object, so the default thresholds apply
    // and the selfie can go on.
    this.#settings = services.repository.getSettings().then((found) => found.unwrapOr(undefined) ?? {});
  }

  /** The introduction is read. A selfie from earlier in the journey is shown first. */
  async begin(): Promise<void> {
    const { selfieUuid, flowStage, isDocumentUpload } = this.#journey;
    // With flowStage "Signature" a stored selfie is shown only for a document upload; otherwise
    // the camera opens at once.
    if (selfieUuid && (flowStage !== 'Signature' || isDocumentUpload)) await this.#showStored(selfieUuid);
    else await this.take();
  }

  async take(): Promise<void> {
    const { step, isProcessing } = this.state;
    // Keeps a second tap from starting another capture, or from deleting a picture that is being
    // sent.
    if (step === 'capture' || isProcessing) return;
    await this.#show(undefined, { step: 'capture', quality: undefined });
    const access = await this.#services.allowCamera();
    if (this.isClosed) return;
    if (access === 'refusedForGood') return this.#change({ step: 'cameraAccessDenied' });
    if (access === 'refused') return this.#giveUp('cameraRefused');
    const selfie = await this.#capture();
    if (selfie === 'failed') return this.#giveUp('cameraFailed');
    // close() ran while the state held no picture, so it could not delete this one.
    if (this.isClosed) return void (selfie && (await this.#services.deletePicture(selfie.picture)));
    // No selfie and no failure leads back to the introduction, without a message.
    if (selfie === undefined) return this.#change({ step: 'instruction' });
    // Stored before the quality is shown, so a preview rated "good" has the matching selfie for
    // confirm().
    this.#selfie = selfie;
    const quality = isGood(selfie, await this.#settings) ? 'good' : 'poor';
    await this.#show(selfie.picture, { step: 'preview', quality });
  }

  async confirm(): Promise<void> {
    const { quality, isProcessing } = this.state;
    // A poor picture or one from the back-end can't be confirmed.
    if (quality !== 'good' || isProcessing || !this.#selfie) return;
    this.#change({ isProcessing: true });
    const failure = await this.#send(this.#selfie);
    // After success isProcessing stays true, so another tap can't send the selfie twice.
    if (failure === undefined || this.isClosed) return;
    // Must be reset before the retry below, as both confirm() and take() return at once while it
    // is set.
    this.#change({ isProcessing: false });
    if (!(await this.#services.tell(failure)) || this.isClosed) return;
    // After a network issue the same selfie is sent again; any other failure needs a new one.
    await (failure.case === 'networkIssue' ? this.confirm() : this.take());
  }

  /** Nobody's picture stays on the device. */
  override close(): void {
    this.#services.camera.release();
    // Covers only the picture in the state. take() and #showStored() delete one that arrives after
    // closing.
    void this.#delete(this.state.picture);
    super.close();
  }

  async #showStored(uuid: string): Promise<void> {
    if (this.state.isProcessing) return;
    // The preview appears before its picture. If the fetch fails, it stays without one and the
    // customer can still take a new selfie.
    this.#change({ isProcessing: true, step: 'preview' });
    const found = await this.#services.repository.getPicture(uuid);
    const picture = found.isOk() ? await this.#services.keepPicture(new Uint8Array(found.value)) : undefined;
    if (this.isClosed) return this.#delete(picture);
    await this.#show(picture, { isProcessing: false });
  }

  /** The app lock stands off only meanwhile. */
  async #capture(): Promise<LivenessSelfie | 'failed' | undefined> {
    const { camera, flags, logger, holdLockOpen } = this.#services;
    const lockAgain = holdLockOpen();
    try {
      if (!(await camera.prepare())) return 'failed';
      const { faceConfidenceThreshold } = await this.#settings;
      const isSet = flags.isEnabledCached('ff_70488_feature_passiveliveness_configurable');
      // The await matters: without it the finally block would lock again while the camera is still
      // open, and a rejection would get past the catch. A threshold that is missing or 0 gives way
      // to the usual confidence, as does a flag that is off.
      return await camera.takeSelfie((isSet && faceConfidenceThreshold) || usualConfidence);
    } catch (error) {
      logger.e('The selfie could not be taken', error);
      return 'failed';
    } finally {
      lockAgain();
    }
  }

  /** Gives what went wrong. Only what the back-end has judged counts as an attempt. */
  async #send(selfie: LivenessSelfie): Promise<SelfieFailure | undefined> {
    const { attempts, repository, flags, finish } = this.#services;
    const { flowInstanceId, flowStage, countedFor = flowInstanceId, selfieUuid } = this.#journey;
    const attempt = (await attempts.countOf(countedFor)) + 1;
    const strictAttempts = flags.isEnabledCached('us_85414_change_attempt_times') ? 6 : 3;
    // With a limit of 3, a stored count of 2 makes this attempt 3 and the score still counts; a
    // count of 3 makes it attempt 4, which bypasses the score.
    const byPassScore = attempt > strictAttempts;
    const saved = await repository.save({
      selfie,
      uuid: selfieUuid,
      flowInstanceId,
      flowStage,
      attempt,
      byPassScore,
    });
    // Other failures leave the count alone, so sending again uses the same attempt number.
    if (saved.isOk() || saved.error.case === 'refused') await attempts.setCountOf(countedFor, attempt);
    if (saved.isErr()) return saved.error;
    // The local picture is left out of the result, because close() deletes it.
    const { picture: _, ...scores } = selfie;
    finish({ ...scores, uuid: saved.value });
    return undefined;
  }

  async #giveUp(problem: SelfieProblem): Promise<void> {
    if (this.isClosed) return;
    await this.#services.tell(problem);
    if (!this.isClosed) this.#services.finish();
  }

  async #show(picture: string | undefined, changes: Partial<SelfieState>): Promise<void> {
    const former = this.state.picture;
    // The state lets go of the former picture before it is deleted, so the screen is not left
    // pointing at a missing one.
    this.#change({ ...changes, picture });
    await this.#delete(former);
  }

  async #delete(picture: string | undefined): Promise<void> {
    if (picture !== undefined) await this.#services.deletePicture(picture);
  }

  #change(changes: Partial<SelfieState>): void {
    this.emit(copyWith(this.state, changes));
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
  // The face score may equal its threshold, the liveness score must exceed it: by default 0.1 and
  // 0.51 pass, 0.1 and 0.5 don't. A missing score is NaN, which fails either comparison.
  return face >= faceDetectThreshold && liveness > livenessThreshold;
}
