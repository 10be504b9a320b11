declare module 'sarvo_shared_core' {
  interface FeatureFlags {
    /** How sure the vendor's check of a face must be comes from the back-end. */
    ff_70488_feature_passiveliveness_configurable: boolean;
    /** Whoever waits for a card to be read, or for their name, is told after a while that it takes too long. */
    us_67687_to_screen_loading: boolean;
    /** The vendor's camera cuts a document's picture to its frame. */
    us_77408_crop_green_frame_document: boolean;
    /** The customer checks a card beside the pictures that they took, in place of the back-end's. */
    us_83509_cache_document_async: boolean;
    /** Who has refused the camera for good is told where to allow it. */
    us_75356_camera_access_denied_android: boolean;
    us_75356_camera_access_denied_ios: boolean;
    /** Identity cards have a date on which they expire. */
    us_78307_unified_package_vn: boolean;
    /** Who shows one of the old cards, with nine digits, is told that a new one is better. */
    us_86784_alert_old_nid: boolean;
    /** Six selfies are judged strictly in place of three. */
    us_85414_change_attempt_times: boolean;
  }
}

export {};
