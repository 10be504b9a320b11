/*
 * Describes an image by its address, its tags and its position, for other models to include, as
 * the enumerations do.
 */
import { boolean, integer, listOf, model, oneOf, type TypeOf, text } from 'sarvo_api';

/** What an image is made for. */
const Tag = oneOf('imageDetail', 'imageTile', 'imageBlogPost', 'imagePictogram', 'imageIcon');

export const Image = model({
  id: text,
  url: text,
  tags: listOf(Tag),
  isExternal: boolean,
  position: integer,
});
export type Image = TypeOf<typeof Image>;
