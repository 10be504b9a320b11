interface Wanted {
  readonly page?: number;
  readonly pageSize?: number;
}

/** One page of a list, as most replies hold it. */
export function pageOf<T>(all: readonly T[], { page = 1, pageSize = 20 }: Wanted) {
  const start = (page - 1) * pageSize;
  return { page, pageSize, totalCount: all.length, items: all.slice(start, start + pageSize) };
}

export interface Part {
  readonly pageSize: number;
  /** The last one that the caller has. */
  readonly skipBeforeId?: string;
  /** From 1 on. */
  readonly page?: number;
}

/** One part of a history, with what else its replies say of it. */
export function partOf<T>(
  all: readonly T[],
  { pageSize, skipBeforeId, page = 1 }: Part,
  idOf: (item: T) => string,
) {
  const start = skipBeforeId ? all.findIndex((it) => idOf(it) === skipBeforeId) + 1 : (page - 1) * pageSize;
  const found = all.slice(start, start + pageSize);
  return {
    found,
    pageInfo: {
      totalCount: all.length,
      totalPages: Math.ceil(all.length / pageSize),
      pageSize,
      pageNumber: page,
      count: found.length,
      first: start === 0,
      last: start + pageSize >= all.length,
    },
  };
}
