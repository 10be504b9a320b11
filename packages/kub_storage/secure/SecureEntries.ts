/** When the system lets the app read an entry of the device's keychain. */
export type Accessibility = 'afterFirstUnlock' | 'whileUnlocked';

/** The platform's own safe place for a few short texts. */
export interface SecureEntries {
  has(entry: string, accessibility: Accessibility): Promise<boolean>;
  read(entry: string, accessibility: Accessibility): Promise<string | null>;
  write(entry: string, text: string, accessibility: Accessibility): Promise<void>;
}

export const boxKeyEntry = 'device_key/first_unlock';
export const olderBoxKeyEntry = 'device_key';
export const migrationEntry = 'migration_key';
