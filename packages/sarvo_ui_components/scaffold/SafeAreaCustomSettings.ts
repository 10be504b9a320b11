/** At which sides content keeps clear of what the phone itself covers. */
export interface SafeAreaCustomSettings {
  readonly left: boolean;
  readonly top: boolean;
  readonly right: boolean;
  readonly bottom: boolean;
}

export const SafeAreaCustomSettings = {
  /** For screens that draw under the status bar. */
  noTop: { left: true, top: false, right: true, bottom: false },
  sidesAndTop: { left: true, top: true, right: true, bottom: false },
  topOnly: { left: false, top: true, right: false, bottom: false },
} as const satisfies Record<string, SafeAreaCustomSettings>;
