import { boolean, child, element, settable, text } from 'dynamic_forms';
import { CompletedElement } from './CompletedElement.ts';
import { Image } from './Image.ts';

/** A part for which the customer takes pictures, which lie at the back-end. */
export class CapturedElement extends element(
  '',
  { documentUploaded: settable(boolean), flowInstanceId: text, flowStage: text, image: child(Image) },
  CompletedElement,
) {
  /** It belongs to the signature of a contract, not to an application. */
  get isForSignature(): boolean {
    return this.flowStage === 'Signature';
  }
}
