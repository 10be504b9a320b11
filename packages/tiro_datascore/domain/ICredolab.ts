/** The device-risk SDK. A build for phones brings it as a native module of the name "credolab". */
export interface ICredolab {
  /** How the device is used. */
  execute(): Promise<string | null>;
  /** The device's fingerprint. */
  iovation(): Promise<string | null>;
}
