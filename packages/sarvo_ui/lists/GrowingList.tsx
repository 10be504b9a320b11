import { memo, type ReactElement } from 'react';
import { useGrowth } from './useGrowth.tsx';

interface GrowingListProps<T> {
  readonly items: readonly T[];
  readonly keyOf: (item: T, index: number) => string;
  /** `previous` is the entry above. A new function draws every row anew. */
  readonly renderItem: (item: T, index: number, previous: T | undefined) => ReactElement;
  /** Asks for more than there are. To be left out while they are on the way, and once there are no more. */
  readonly onEnd?: (() => void) | undefined;
}

const step = 12;

/**
 * The rows of a list as far as they are seen, in whatever scrolls: a page, a tab, a sheet. Rows that come later leave
 * those on the screen as they are.
 */
export function GrowingList<T>({ items, keyOf, renderItem, onEnd }: GrowingListProps<T>) {
  const { count, end } = useGrowth(items.length, { step, onEnd });
  return (
    <>
      {items.slice(0, count).map((item, index) => (
        <Row
          key={keyOf(item, index)}
          item={item}
          index={index}
          previous={items[index - 1]}
          draw={renderItem as Draw}
        />
      ))}
      {end}
    </>
  );
}

type Draw = (item: unknown, index: number, previous: unknown) => ReactElement;

interface RowProps {
  readonly item: unknown;
  readonly index: number;
  readonly previous: unknown;
  readonly draw: Draw;
}

const Row = memo(function Row({ item, index, previous, draw }: RowProps) {
  return draw(item, index, previous);
});
