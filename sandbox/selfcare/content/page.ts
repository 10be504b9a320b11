interface Wanted {
  readonly page?: number;
  readonly pageSize?: number;
}

/** One page of a list, as most replies hold it. */
export function pageOf<T>(all: readonly T[], { page = 1, pageSize = 20 }: Wanted) {
  const start = (page - 1) * pageSize;
  return { page, pageSize, totalCount: all.length, items: all.slice(start, start + pageSize) };
}
