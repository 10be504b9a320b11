export type Biometric = 'face' | 'fingerprint' | 'iris';

/** What the device's own dialog says. */
export interface BiometricQuestion {
  readonly reason: string;
  /** The button that refuses. */
  readonly refusal: string;
}

/** Has the device prove, by fingerprint or face, that its owner is there. */
export interface ILocalAuthentication {
  /** What the owner has set up; nothing where the device can't ask for it. */
  getAvailableBiometrics(): Promise<readonly Biometric[]>;
  /** What `authenticate` can ask for now: a browser holds no key before `enrol` made one. */
  getEnrolledBiometrics(): Promise<readonly Biometric[]>;
  /** In place of `authenticate` when the customer chooses to be asked from now on. Browsers make a key for it. */
  enrol(question: BiometricQuestion): Promise<boolean>;
  /** False when the owner refuses or is not recognised. */
  authenticate(question: BiometricQuestion): Promise<boolean>;
}
