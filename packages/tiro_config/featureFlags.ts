declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Older versions of the app have to be updated. */
    'tiro.min_required_version': string;
  }
}

export {};
