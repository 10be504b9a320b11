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
  getInstallReferrer(): Promise<InstallReferrer>;
}

/** How the customer came to install the app, as the Play Store tells it. Its names are kept as they are. */
export type InstallReferrer = {
  /** Empty when the store knows none. */
  readonly referrerUrl: string;
  readonly referrerClickTimestampSeconds: number;
  readonly referrerClickTimestampServerSeconds: number;
  readonly installBeginTimestampSeconds: number;
  readonly installBeginTimestampServerSeconds: number;
};
