declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** After so many days without the app, a customer has to sign in again. */
    'inactivity.force.logout.threshold.days': string;
  }
}

export {};
