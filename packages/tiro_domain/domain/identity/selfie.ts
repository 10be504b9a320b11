import type { ScreenArguments } from 'sarvo_core';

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
  /** Of a selfie taken earlier in the journey, which the new one replaces. */
  readonly selfieUuid?: string | undefined;
  /** Whether the customer may keep that one. */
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
