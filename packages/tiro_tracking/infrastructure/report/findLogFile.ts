import { getInfoAsync } from 'expo-file-system/legacy';
import { logFile } from 'sarvo_shared';

/** Where the log of this run lies, once there is one. */
export async function findLogFile(): Promise<string | undefined> {
  return logFile && (await getInfoAsync(logFile.path)).exists ? logFile.path : undefined;
}
