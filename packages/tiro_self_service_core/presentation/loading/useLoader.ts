import { useBloc } from 'sarvo_bloc';
import { useDependency, useOwnBloc } from 'sarvo_core';
import { Logger } from 'sarvo_shared_core';
import { Loader } from '../../application/loading/Loader.ts';

/** What a screen shows, loading from the moment it opens; made for an `AdvancedRetryContainer`. */
export function useLoader<T>(read: () => Promise<T>) {
  const logger = useDependency(Logger);
  const loader = useOwnBloc(() => {
    const created = new Loader(read, logger);
    void created.load();
    return created;
  });
  const { value, isLoading, isError } = useBloc(loader);
  const container = { isLoading, isError, isLoaded: value !== undefined, onRetry: () => void loader.load() };
  return { value, container };
}
