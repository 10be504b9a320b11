import { token } from 'sarvo_core';
import { openFile } from './openFile';

/** Shows a file in the program that the customer has for it. */
export class OpenFileService {
  open(path: string): Promise<void> {
    return openFile(path);
  }
}
export const OpenFileServiceToken = token<OpenFileService>('OpenFileService');
