export type Biometric = 'face' | 'fingerprint' | 'iris';

export interface BiometricQuestion {
  /** Who wants in, by their identifier. */
  readonly customer: string;
  // What the device's own dialog says.
  readonly reason: string;
  /** The button that refuses. */
  readonly refusal: string;
}

/** Has the device prove, by fingerprint or face, that its owner is there. */
export interface ILocalAuthentication {
  /** What the owner has set up; nothing where the device can't ask for it. */
  getAvailableBiometrics(): Promise<readonly Biometric[]>;
  /** What `authenticate` can ask this customer for now: nothing, unless it was they who called `enrol` last. */
  getEnrolledBiometrics(customer: string): Promise<readonly Biometric[]>;
  /** In place of `authenticate` when the customer chooses to be asked from now on. Browsers make a key for it. */
  enrol(question: BiometricQuestion): Promise<boolean>;
  /** False when the owner refuses or is not recognised. */
  authenticate(question: BiometricQuestion): Promise<boolean>;
  /** The customer signs out. */
  forget(): void;
  /** As the app starts: who is signed in may have called `enrol` in a release that noted nobody. */
  keepEarlier(customer: Promise<string | undefined>): void;
}
