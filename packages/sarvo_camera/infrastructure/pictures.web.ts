/** Pictures are kept by the page, under an address of their own. */
export async function deletePicture(picture: string): Promise<void> {
  URL.revokeObjectURL(picture);
}

/** Gives where a picture lies from now on that somebody sent. */
export const keepPicture = async (content: Uint8Array): Promise<string> =>
  URL.createObjectURL(new Blob([new Uint8Array(content)]));

/** Addresses are never used again. */
export const adoptPicture = async (picture: string): Promise<string> => picture;
