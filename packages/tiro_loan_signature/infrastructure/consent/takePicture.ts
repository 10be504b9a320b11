import { captureRef } from 'react-native-view-shot';
import type { DrawnSignature } from './DrawnSignature.ts';

/** The picture of a signature as a data address. */
export const takePicture = async ({ area }: DrawnSignature): Promise<string> =>
  captureRef(area, { format: 'png', result: 'data-uri' });
