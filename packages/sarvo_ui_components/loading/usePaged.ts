import { type LoadPage, PagedList } from 'sarvo_bloc';
import { useOwnBloc } from 'sarvo_core';
import { useTabShown } from '../scaffold/TabContext.ts';
import { useReload } from './useLoaded.ts';

/** A list that loads page by page. Another `filter` opens another list; `keyOf` is for entries whose `id` does not tell them apart. */
export function usePaged<T extends { readonly id: string }>(
  loadPage: LoadPage<T>,
  filter = '',
  keyOf?: (item: T) => string,
): PagedList<T> {
  const list = useOwnBloc(() => new PagedList<T>(keyOf));
  useReload(() => void list.open(loadPage), filter);
  useTabShown(() => list.state.isError && void list.retry());
  return list;
}
