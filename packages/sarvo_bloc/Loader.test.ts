import { err, ok, type Result } from 'neverthrow';
import { expect, it } from 'vitest';
import { Loader } from './Loader.ts';
import { PagedList } from './PagedList.ts';

it('keeps what it has until something new has come, and shows only the latest answer', async () => {
  const loader = new Loader<string>();
  await loader.load(async () => ok('first'));
  await loader.load(async () => err('failed'));
  expect(loader.state).toEqual({ value: 'first', isLoading: false, isError: true });
  await loader.load(async () => err('failed'), true);
  expect(loader.state).toEqual({ value: 'first', isLoading: false, isError: false });

  const slow = Promise.withResolvers<Result<string, never>>();
  const outdated = loader.load(() => slow.promise);
  await loader.load(async () => ok('second'));
  slow.resolve(ok('too late'));
  await outdated;
  expect(loader.state).toEqual({ value: 'second', isLoading: false, isError: false });
});

it('shows what comes before the rest only where there is nothing yet, and not once the rest has failed', async () => {
  const loader = new Loader<string>();
  const rest = Promise.withResolvers<Result<string, string>>();
  const first = loader.load((show) => {
    show('part');
    return rest.promise;
  });
  expect(loader.state).toEqual({ value: 'part', isLoading: false, isError: false });
  rest.resolve(err('failed'));
  await first;
  expect(loader.state).toEqual({ value: undefined, isLoading: false, isError: true });

  await loader.load(async () => ok('whole'));
  const anew = loader.load(async (show) => {
    show('part');
    return err('failed');
  }, true);
  expect(loader.state.value).toBe('whole');
  await anew;
  expect(loader.state).toEqual({ value: 'whole', isLoading: false, isError: false });
});

const posts = (...ids: readonly string[]) => ids.map((id) => ({ id }));

it('grows page by page to its end, and tries a failed page again from the first', async () => {
  const list = new PagedList<{ id: string }>();
  // Something new was published before the second page was asked for.
  const pages = [
    ok({ items: posts('a', 'b'), totalCount: 3 }),
    ok({ items: posts('b', 'c'), totalCount: 3 }),
  ];
  const asked: number[] = [];
  await list.open(async (page) => {
    asked.push(page);
    return pages[page - 1] ?? err('failed');
  });
  await Promise.all([list.loadMore(), list.loadMore()]);
  expect(list.state).toMatchObject({ items: posts('a', 'b', 'c'), hasReachedEnd: true });
  await list.loadMore();
  expect(asked).toEqual([1, 2]);

  await list.open(async () => err('failed'));
  expect(list.state).toMatchObject({ items: undefined, isError: true, hasReachedEnd: false });
  await expect(list.open(() => Promise.reject(new TypeError('a fault')))).rejects.toThrow('a fault');
  expect(list.state).toMatchObject({ isLoading: false, isError: true });
});

it('never adds a page of the list before', async () => {
  const list = new PagedList<{ id: string }>();
  const slow = Promise.withResolvers<Result<{ items: { id: string }[]; totalCount: number }, never>>();
  const old = list.open(() => slow.promise);
  await list.open(async () => ok({ items: posts('new'), totalCount: 1 }));
  slow.resolve(ok({ items: posts('old'), totalCount: 1 }));
  await old;
  expect(list.state.items).toEqual(posts('new'));
});

it('asks for what follows the last entry where the back-end does not count pages', async () => {
  const list = new PagedList<{ id: string }>();
  const asked: (string | undefined)[] = [];
  await list.open(async (_page, last) => {
    asked.push(last?.id);
    if (asked.length === 2) return err('failed');
    return ok(last ? { items: posts('c'), isLast: true } : { items: posts('a', 'b'), isLast: false });
  });
  await list.loadMore();
  expect(list.state).toMatchObject({ items: posts('a', 'b'), isError: true });
  await list.retry();
  await list.loadMore();
  expect(list.state).toMatchObject({ items: posts('a', 'b', 'c'), hasReachedEnd: true, isError: false });
  expect(asked).toEqual([undefined, 'b', 'b']);
});

it('ends where the back-end has nothing new, whatever page it is asked for', async () => {
  const list = new PagedList<{ id: string }>();
  await list.open(async () => ok({ items: posts('a', 'b'), isLast: false }));
  await list.loadMore();
  expect(list.state).toMatchObject({ items: posts('a', 'b'), hasReachedEnd: true });
});
