import type { ScreenArguments } from 'sarvo_core';

interface CaptureSettings {
  /** How often the customer may try again. */
  readonly retake?: number | undefined;
  readonly expired?: number | undefined;
  readonly defaultInstruction?: boolean | undefined;
}

/** How sure the checks of a picture must be. */
interface LivenessThresholds {
  readonly livenessThreshold?: number | undefined;
  readonly faceDetectThreshold?: number | undefined;
  readonly glassesThreshold?: number | undefined;
}

export interface VnGetConfigResponseModel {
  readonly code?: string | undefined;
  readonly country?: string | undefined;
  readonly value?: VnGetConfigResponseValueModel | undefined;
  readonly description?: string | undefined;
}

export interface VnGetConfigResponseValueModel {
  readonly selfie?: readonly VnGetConfigResponseValueSelfieModel[] | undefined;
  readonly primary?: readonly VnGetConfigResponseValuePrimaryModel[] | undefined;
}

export interface VnGetConfigResponseValueSelfieModel extends CaptureSettings, LivenessThresholds {}
export interface VnGetConfigResponseValuePrimaryModel extends CaptureSettings {}

export interface VariableResponseModel {
  readonly code?: string | undefined;
  readonly country?: string | undefined;
  readonly value?: VariableResponseDetailsModel | undefined;
  readonly description?: string | undefined;
}

export interface VariableResponseDetailsModel extends CaptureSettings, LivenessThresholds {
  readonly faceConfidenceThreshold?: number | undefined;
}

export interface ImageValidityRequestModel {
  /** Of the uploaded selfie. */
  readonly uuid?: string | undefined;
}

export interface ImageValidityResponseModel {
  readonly isRetake?: boolean | undefined;
}

export interface SaveImageResponseModel {
  readonly documentID?: string | undefined;
  readonly type?: string | undefined;
}

/** Why the back-end rejected a selfie. */
export interface SelfieApiErrorModel {
  readonly code?: string | undefined;
  readonly message?: string | undefined;
  readonly error?: unknown;
}

export interface InnovatricsSelfieArguments extends ScreenArguments {
  /** The journey that the selfie is for. */
  readonly flowInstanceId: string;
  readonly flowStage: string;
  /** What its attempts are counted for, where `flowInstanceId` is the same for all. */
  readonly countedFor?: string;
  /**
   * An older way that the lender can go back to. "manual": the customer presses the shutter, and only the back-end
   * judges the picture. "lenient": after some refusals, the phone lets any picture pass.
   */
  readonly way?: 'manual' | 'lenient' | undefined;
  /** Of a selfie taken earlier in the journey. */
  readonly selfieUuid?: string | undefined;
  /** Whether a signature may show that one again. */
  readonly isDocumentUpload?: boolean;
  /** Chooses the introduction and the texts. */
  readonly countryCode: 'vn' | 'universal';
}

/** How sure the check of the picture was. */
export interface SelfieScores {
  readonly passiveLivenessScore?: number | undefined;
  readonly passiveLivenessFaceDetectScore?: number | undefined;
  readonly passiveLivenessGlassesScore?: number | undefined;
  readonly passiveLivenessMaskScore?: number | undefined;
}

export interface SelfieResult extends SelfieScores {
  /** Of the picture at the back-end. */
  readonly uuid: string;
}
