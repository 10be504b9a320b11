/** A card's new PIN, which only the card gateway can read. */
export interface EncryptionResponse {
  readonly encryptedPin: string;
  /** The key of the PIN, encrypted for the gateway. */
  readonly encryptedZpk: string;
}

export interface IPinEncryption {
  /** `publicKey` is the gateway's, for this one change. */
  encryption(pin: string, publicKey: string): Promise<EncryptionResponse>;
}
