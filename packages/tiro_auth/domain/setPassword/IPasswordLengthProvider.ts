/** How many digits a PIN has. */
export interface IPasswordLengthProvider {
  getPasswordLength(): Promise<number>;
}
