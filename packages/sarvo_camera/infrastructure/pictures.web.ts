import { toBase64 } from 'sarvo_shared_core';

/** Pictures are kept by the page, under an address of their own. */
export async function deletePicture(picture: string): Promise<void> {
  URL.revokeObjectURL(picture);
}

/** Gives it as Base64. */
export async function readPicture(picture: string): Promise<string> {
  return toBase64(new Uint8Array(await (await fetch(picture)).arrayBuffer()));
}

/** Gives where a picture lies from now on that somebody sent. */
export const keepPicture = async (content: Uint8Array): Promise<string> =>
  URL.createObjectURL(new Blob([new Uint8Array(content)]));

/** Addresses are never used again. */
export const adoptPicture = async (picture: string): Promise<string> => picture;
