export interface Flag {
  enabled: boolean;
  value?: string;
}

export interface FlagState {
  /** Flags that this server answers otherwise than the app's built-in seeds. */
  readonly byName: Map<string, Flag>;
  readonly traits: Map<string, Map<string, string>>;
}

export const createFlagState = (): FlagState => ({
  byName: new Map([['tiro.min_required_version', { enabled: true, value: '0.0.0' }]]),
  traits: new Map(),
});
