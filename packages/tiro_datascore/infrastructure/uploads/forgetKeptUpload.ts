/** What an earlier run of the app has kept goes too, though nobody may have asked for scoring since. */
export const forgetKeptUpload = async (): Promise<void> => (await import('./keptUpload.ts')).forgetUpload();
