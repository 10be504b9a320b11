declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** Traffic is recorded, and an error page can send it. */
    'tiro.enable_workflow_diagnostic_logs': boolean;
  }
}

export {};
