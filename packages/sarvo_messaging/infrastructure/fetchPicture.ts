import { File } from 'expo-file-system';
import { SarvoCacheManager } from 'kub_platform';
import { waitAtMost } from 'sarvo_bloc';

/** Gives the file of a message's picture. Whoever waits for a message waits for no slow picture. */
export async function fetchPicture(url: string): Promise<string> {
  if (!url.startsWith('https://')) throw new Error('A picture comes from a web address only');
  const file = await waitAtMost(10_000, SarvoCacheManager.shared.getFile(url));
  if (file === undefined) throw new Error('The picture takes too long');
  // Apple's phones know by its name what kind of picture a file is.
  const picture = `${file}.${/\.(png|gif)(\?|$)/i.exec(url)?.[1]?.toLowerCase() ?? 'jpg'}`;
  await new File(file).copy(new File(picture), { overwrite: true });
  return picture;
}
