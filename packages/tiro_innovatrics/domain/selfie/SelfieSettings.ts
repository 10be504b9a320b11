interface CaptureSettings {
  /** How often the customer may try again. */
  readonly retake?: number | undefined;
  readonly expired?: number | undefined;
}

/** How sure the checks of a picture must be. */
interface LivenessThresholds {
  readonly livenessThreshold?: number | undefined;
  readonly faceDetectThreshold?: number | undefined;
  readonly glassesThreshold?: number | undefined;
}

export interface VariableResponseDetailsModel extends CaptureSettings, LivenessThresholds {
  readonly faceConfidenceThreshold?: number | undefined;
}
