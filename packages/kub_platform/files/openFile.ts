/**
 * Previews the file on the phone, loading the file library only when needed.
 */
export async function openFile(path: string): Promise<void> {
  const { File } = await import('expo-file-system');
  await new File(path).preview();
}
