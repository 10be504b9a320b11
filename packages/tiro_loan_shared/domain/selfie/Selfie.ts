import { element } from 'dynamic_forms';
import { CapturedElement } from '../elements/CapturedElement.ts';

/** The customer's portrait. */
export class Selfie extends element('selfie', {}, CapturedElement) {}
