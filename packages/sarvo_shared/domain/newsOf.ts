import { auditTime, filter, map, type Observable } from 'rxjs';
import type { IPushMessages, PushMessage } from './IPushMessages.ts';

/**
 * Tells whoever asks the back-end anew that there are such messages: once for all that come together. Some things that
 * the customer does are told by several.
 */
export const newsOf = (
  { received }: Pick<IPushMessages, 'received'>,
  isNews: (data: NonNullable<PushMessage['data']>) => boolean,
): Observable<void> =>
  received.pipe(
    filter(({ data }) => data !== undefined && isNews(data)),
    auditTime(500),
    map(() => undefined),
  );
