/*
 * Builds step rules that read and write just the picture's id. Writing gives back a list of
 * changes; for a signature, that list also marks the element's document as uploaded.
 */
import { changeOf, type ElementClass } from 'dynamic_forms';
import type { CapturedElement } from './elements/CapturedElement.ts';
import type { Image } from './elements/Image.ts';
import type { StepRules } from './StepRules.ts';

/** For a step that asks for new pictures only. */
export const pictureRules = <E extends CapturedElement>(
  Type: ElementClass<E>,
): StepRules<E, Pick<Image, 'imageId'>> => ({
  Type,
  read: ({ image }) => ({ imageId: image.imageId }),
  write: (element, { imageId }) => [
    changeOf(element.image, 'imageId', imageId),
    ...(element.isForSignature
      ? [changeOf<CapturedElement, 'documentUploaded'>(element, 'documentUploaded', true)]
      : []),
  ],
});
