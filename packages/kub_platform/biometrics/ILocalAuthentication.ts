export type Biometric = 'face' | 'fingerprint' | 'iris';

export interface BiometricQuestion {
  /** Who wants in, by their identifier. Phones know one owner, browsers a key for each customer. */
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
  /** What `authenticate` can ask for now: a browser holds no key of a customer before `enrol` made one. */
  getEnrolledBiometrics(customer: string): Promise<readonly Biometric[]>;
  /** In place of `authenticate` when the customer chooses to be asked from now on. Browsers make a key for it. */
  enrol(question: BiometricQuestion): Promise<boolean>;
  /** False when the owner refuses or is not recognised. */
  authenticate(question: BiometricQuestion): Promise<boolean>;
  /** The customer signs out. */
  forget(): void;
}
