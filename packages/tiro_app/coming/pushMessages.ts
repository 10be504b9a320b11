/*
 * Offers push messages that don't come: NEVER neither emits nor completes.
 */
import { NEVER } from 'rxjs';
import type { IPushMessages } from 'sarvo_shared';

export const pushMessages: IPushMessages = { received: NEVER, tapped: NEVER };
