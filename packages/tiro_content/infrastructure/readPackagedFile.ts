import { File, Paths } from 'expo-file-system';

/** A file that came with the app. */
export const readPackagedFile = (path: string): Promise<Uint8Array> => new File(Paths.bundle, path).bytes();
