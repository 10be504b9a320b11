declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Customers may unlock by fingerprint or face. */
    f_24380_biometric_unlock: boolean;
    /** The list of open apps shows no content of this one. */
    us_73572_secure_background: boolean;
    /** The app locks after so long behind others. */
    'tiro.closed.lock.threshold.seconds': string;
    /** The app locks after so long without a touch. */
    'tiro.inactivity.lock.threshold.seconds': string;
  }
}

export {};
