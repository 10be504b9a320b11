import { type LoadPage, PagedList } from 'sarvo_bloc';
import { useOwnBloc } from 'sarvo_core';
import { useTabShown } from '../scaffold/TabContext.ts';
import { useReload } from './useLoaded.ts';

/** A list that loads page by page. Another `filter` opens another list. */
export function usePaged<T extends { readonly id: string }>(
  loadPage: LoadPage<T>,
  filter: string,
): PagedList<T> {
  const list = useOwnBloc(() => new PagedList<T>());
  useReload(() => void list.open(loadPage), filter);
  useTabShown(() => list.state.isError && void list.retry());
  return list;
}
