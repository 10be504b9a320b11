import type { Logger } from '../Logger.ts';
import { MappingError } from './having.ts';

/** For lists whose items stand alone: one that the app can't show is left out, and the others stay. */
export function mapEach<Reply, Value>(
  items: readonly Reply[] = [],
  toDomain: (item: Reply) => Value,
  logger: Logger,
): readonly Value[] {
  return items.flatMap((item) => {
    try {
      return [toDomain(item)];
    } catch (error) {
      if (!(error instanceof MappingError)) throw error;
      logger.w(`An item of a reply was left out: ${error.message}`);
      return [];
    }
  });
}
