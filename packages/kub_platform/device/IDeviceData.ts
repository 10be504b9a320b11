/** What Android tells of the phone and its owner, through the app's own native module. */
export interface IDeviceData {
  /** One for each SIM slot. `checkPermission`: whether to ask for the phone permission first. */
  getImeis(checkPermission: boolean): Promise<readonly string[] | null>;
  /** Shows the system's phone-number picker. */
  getPhoneNumberHint(): Promise<string | null>;
  /** The names of the accounts on the device. */
  getAllAccounts(): Promise<readonly string[]>;
  /** The next text message that ends with the app's signature. Nobody is asked: the app sees no others. */
  getNextSms(): Promise<string | null>;
  getAppSignature(): Promise<string>;
}
