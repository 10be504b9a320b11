/**
 * Holds the flags and traits that the flag service answers from. The state starts with a minimum
 * version and a list of enabled flags, while traits start empty and are filled by calls.
 */
export interface Flag {
  enabled: boolean;
  value?: string;
}

export interface FlagState {
  /** Flags that this server answers otherwise than the app's built-in seeds. */
  readonly byName: Map<string, Flag>;
  /**
   * The outer key is the identifier of a user, the inner one the name of a trait.
   */
  readonly traits: Map<string, Map<string, string>>;
}

/** Turned on since the app was built. */
const newlyOn = [
  'f_24412_take_selfie_using_innovatrics',
  'ff_76763_facelift_pending_actions',
  'us_64046_general_feedback_flow',
  'us_6861_change_password',
  'f_44528_chatbot',
  'us_83176_button_loan_registration_velmora_home_screen',
  'us_10402_insider_logs',
  'us_64034_homepage_bnpl',
  'us_38590_homepage_vastro',
  'us_41552_vastro_action_belt',
  'us_41552_vastro_details_and_documents',
  'us_60368_vastro_montly_statements',
  'us_60368_vastro_transaction_history',
  'us_60368_vastro_help_center',
  'us_60368_vastro_payment_reminder',
  'us_74797_homepage_pay_later',
  'us_53065_payment_split',
  'f_19967_help_center',
  'us_57284_dynamic_contact_us_page',
  'us_76983_enable_promos_screen',
  'us_76983_promos_display_categories',
  'us_83811_pos_filtering',
  'us_92078_filter_pos_ward',
];

/**
 * Builds new maps and flag objects on each call, so a change in one state does not reach another.
 */
export const createFlagState = (): FlagState => ({
  byName: new Map<string, Flag>([
    ['tiro.min_required_version', { enabled: true, value: '0.0.0' }],
    ...newlyOn.map((name) => [name, { enabled: true }] as const),
  ]),
  traits: new Map(),
});
