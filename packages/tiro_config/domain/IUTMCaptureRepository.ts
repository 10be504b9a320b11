import { token } from 'sarvo_core';
import type { UTMLinkRequestModel } from 'tiro_domain';

export interface IUTMCaptureRepository {
  /** Tells the back-end which campaign brought the customer. Never fails. */
  utmLinkRequest(request: UTMLinkRequestModel): Promise<void>;
}
export const IUTMCaptureRepository = token<IUTMCaptureRepository>('IUTMCaptureRepository');
