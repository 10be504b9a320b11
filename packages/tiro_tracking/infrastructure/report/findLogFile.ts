import { File } from 'expo-file-system';
import { logFile } from 'sarvo_shared';

/** Where the log of this run lies, once there is one. */
export async function findLogFile(): Promise<string | undefined> {
  return logFile && new File(logFile.path).exists ? logFile.path : undefined;
}
