import type { Result } from 'neverthrow';
import { Cubit } from './Cubit.ts';
import { onlyLatest } from './onlyLatest.ts';

/** Some back-ends count the whole list, others say whether there is more. */
export type Page<T> = { readonly items: readonly T[] } & (
  | { readonly totalCount: number }
  | { readonly isLast: boolean }
);

/** Pages count from 1. `last` is what the page before ended with. */
export type LoadPage<T> = (page: number, last: T | undefined) => Promise<Result<Page<T>, unknown>>;

interface PagedListState<T> {
  /** None until the first page is there. */
  readonly items: readonly T[] | undefined;
  readonly isLoading: boolean;
  readonly isError: boolean;
  readonly hasReachedEnd: boolean;
  /** The items are not yet in the order that was asked for. */
  readonly isOutdated: boolean;
}

/** A list that grows while the customer reads on. */
export class PagedList<T extends { readonly id: string }> extends Cubit<PagedListState<T>> {
  #loadPage: LoadPage<T> | undefined;
  /** Tells entries apart. */
  readonly keyOf: (item: T) => string;
  /** The page asked for last. */
  #page = 1;
  readonly #begin = onlyLatest();

  constructor(keyOf = ({ id }: T) => id) {
    super({ items: undefined, isLoading: true, isError: false, hasReachedEnd: false, isOutdated: false });
    this.keyOf = keyOf;
  }

  /** Another list: nothing of the one before is shown, nor what is still on its way. */
  open(loadPage: LoadPage<T>): Promise<void> {
    this.emit({ ...this.state, items: undefined, hasReachedEnd: false });
    return this.reorder(loadPage);
  }

  /** The same list in another order: what is there stays until its first page has come. */
  reorder(loadPage: LoadPage<T>): Promise<void> {
    this.#loadPage = loadPage;
    this.emit({ ...this.state, isOutdated: true });
    return this.refresh();
  }

  /** What is there stays until the first page has come anew. */
  refresh(): Promise<void> {
    return this.#load(1);
  }

  async loadMore(): Promise<void> {
    const { isLoading, isError, hasReachedEnd } = this.state;
    if (!isLoading && !isError && !hasReachedEnd) await this.#load(this.#page + 1);
  }

  /** Asks again for the page that failed. */
  retry(): Promise<void> {
    return this.#load(this.#page);
  }

  async #load(page: number): Promise<void> {
    const isLatest = this.#begin();
    this.#page = page;
    this.emit({ ...this.state, isLoading: true, isError: false });
    // Read anew for the reply: entries may change or go meanwhile.
    const known = () => (page === 1 ? [] : (this.state.items ?? []));
    let reply: Result<Page<T>, unknown> | undefined;
    try {
      reply = await this.#loadPage?.(page, known().at(-1));
    } finally {
      // A request that throws is a fault for the log; the customer can still try again.
      if (isLatest() && !reply?.isOk()) this.emit({ ...this.state, isLoading: false, isError: true });
    }
    if (!isLatest() || !reply?.isOk()) return;
    const before = known();
    const keys = new Set(before.map(this.keyOf));
    // What was published meanwhile moves the last of one page to the next.
    const isNew = (item: T) => !keys.has(this.keyOf(item)) && keys.add(this.keyOf(item));
    const items = [...before, ...reply.value.items.filter(isNew)];
    const isLast = 'isLast' in reply.value ? reply.value.isLast : items.length >= reply.value.totalCount;
    // A back-end that sends the same page for ever has no more either.
    const hasReachedEnd = isLast || items.length === before.length;
    this.emit({ items, isLoading: false, isError: false, hasReachedEnd, isOutdated: false });
  }
}
