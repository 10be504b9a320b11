import { boolean, integer, listOf, model, oneOf, type TypeOf, text } from 'sarvo_api';

/** What an image is made for. */
export const Tag = oneOf('imageDetail', 'imageTile', 'imageBlogPost', 'imagePictogram', 'imageIcon');
export type Tag = TypeOf<typeof Tag>;

export const Image = model({
  id: text,
  url: text,
  tags: listOf(Tag),
  isExternal: boolean,
  position: integer,
});
export type Image = TypeOf<typeof Image>;
