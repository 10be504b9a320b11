import { token } from 'sarvo_core';

/** Knows where the back-end's images lie. */
export interface ImageServiceBase {
  getUrlFromId(id: string | null): string | null;
}
export const ImageServiceBase = token<ImageServiceBase>('ImageServiceBase');
