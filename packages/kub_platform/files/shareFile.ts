import type { SharedFile } from './SharedFile.ts';

/** Hands a file over to another program of the customer's choice, or to their own folders. */
export async function shareFile({ path, mimeType, name }: SharedFile): Promise<void> {
  const { shareAsync } = await import('expo-sharing');
  await shareAsync(path, { mimeType, dialogTitle: name });
}
