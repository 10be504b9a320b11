declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** The back-end gets push tokens in hexadecimal digits. */
    f_41959_encode_fcm_token: boolean;
    /** The marketing platform may send push messages. */
    f_54179_sas_push_notifications: boolean;
  }
}

export {};
