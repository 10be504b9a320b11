import { boolean, changeOf, child, element, settable, text } from 'dynamic_forms';
import { CompletedElement } from '../elements/CompletedElement.ts';
import { Image } from '../elements/Image.ts';
import type { StepRules } from '../StepRules.ts';

/** The customer's portrait. Its picture lies at the back-end. */
export class Selfie extends element(
  'selfie',
  { documentUploaded: settable(boolean), flowInstanceId: text, flowStage: text, image: child(Image) },
  CompletedElement,
) {
  /** It belongs to the signature of a contract, not to an application. */
  get isForSignature(): boolean {
    return this.flowStage === 'Signature';
  }
}

export const selfieRules: StepRules<Selfie, Pick<Image, 'imageId'>> = {
  Type: Selfie,
  read: ({ image }) => ({ imageId: image.imageId }),
  write: (selfie, { imageId }) => [
    changeOf(selfie.image, 'imageId', imageId),
    ...(selfie.isForSignature
      ? [changeOf<Selfie, 'documentUploaded'>(selfie, 'documentUploaded', true)]
      : []),
  ],
  isReady: ({ imageId }) => Boolean(imageId),
};
