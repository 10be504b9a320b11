import { element, optional, settable, text } from 'dynamic_forms';

/** A picture that the customer has uploaded. */
export class Image extends element('image', {
  imageId: settable(optional(text)),
  thumbnailImageId: optional(text),
}) {}
