import { cacheDirectory } from 'expo-file-system/legacy';

/** Emptied when the app starts, should it be ended with a picture in it. */
export const scratchFolder = `${cacheDirectory}temp/`;
