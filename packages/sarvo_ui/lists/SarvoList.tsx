import { memo, type ReactElement, type Ref, useCallback } from 'react';
import { FlatList, type FlatListProps, type ListRenderItemInfo } from 'react-native';

interface SarvoListProps<T> extends Omit<FlatListProps<T>, 'renderItem' | 'getItemLayout'> {
  /** Keep it outside the component or in a `useCallback`: a new one draws every row anew. */
  readonly renderItem: (item: T, index: number) => ReactElement;
  /** Of every row, its divider included, where all are equally high: then a fast finger can't outrun the list. */
  readonly rowHeight?: number | undefined;
  readonly ref?: Ref<FlatList<T>>;
}

/** A long list, of which only the rows near the screen exist. */
export function SarvoList<T>({ renderItem, rowHeight, ...list }: SarvoListProps<T>) {
  const drawItem = useCallback(
    ({ item, index }: ListRenderItemInfo<T>) => <Row item={item} index={index} draw={renderItem as Draw} />,
    [renderItem],
  );
  const layoutOf = (height: number) => (_: unknown, index: number) => ({
    length: height,
    offset: height * index,
    index,
  });
  return (
    <FlatList
      tabIndex={0}
      {...list}
      renderItem={drawItem}
      getItemLayout={rowHeight === undefined ? undefined : layoutOf(rowHeight)}
    />
  );
}

type Draw = (item: unknown, index: number) => ReactElement;

interface RowProps {
  readonly item: unknown;
  readonly index: number;
  readonly draw: Draw;
}

/** The list draws itself anew at every few steps of a finger. Sparing its rows that takes a third off the work. */
const Row = memo(function Row({ item, index, draw }: RowProps) {
  return draw(item, index);
});
