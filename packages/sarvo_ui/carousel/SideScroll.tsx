/*
 * Draws a horizontal list, with arrows over it when there is a mouse. The list with arrows gathers
 * its offset, visible width and content length from three separate events, and works out from them
 * which arrows to show and how far a click scrolls.
 */
import { useRef, useState } from 'react';
import { ScrollView, type ScrollViewInstance, type ScrollViewProps, View } from 'react-native';
import { hasMouse } from '../utils/hasMouse';
import { MouseArrows } from './MouseArrows.tsx';

/** A list whose items lie side by side. */
export function SideScroll(props: ScrollViewProps) {
  const List = hasMouse() ? ScrollViewWithArrows : ScrollView;
  return <List horizontal showsHorizontalScrollIndicator={false} {...props} />;
}

/** Of what an arrow turns, so much stays in sight. */
const overlap = 0.2;

function ScrollViewWithArrows(props: ScrollViewProps) {
  const list = useRef<ScrollViewInstance>(null);
  // Each event brings one of the three numbers, so the other two are remembered here; a ref, since
  // only the two flags need a redraw.
  const place = useRef({ offset: 0, room: 0, length: 0 });
  const [hasPrevious, setHasPrevious] = useState(false);
  const [hasNext, setHasNext] = useState(false);
  const measure = (changes: Partial<typeof place.current>) => {
    Object.assign(place.current, changes);
    const { offset, room, length } = place.current;
    // A pixel of slack allows for fractional offsets. With a room of 300 and a length of 900, the
    // next arrow goes at 599.
    setHasPrevious(offset > 1);
    setHasNext(offset + room < length - 1);
  };
  const turn = (direction: -1 | 1) => {
    const { offset, room } = place.current;
    // A room of 300 moves the list by 240, and 60 stay in sight.
    list.current?.scrollTo({ x: offset + direction * room * (1 - overlap) });
  };
  return (
    <View>
      <ScrollView
        {...props}
        ref={list}
        onLayout={({ nativeEvent }) => measure({ room: nativeEvent.layout.width })}
        onContentSizeChange={(length) => measure({ length })}
        onScroll={({ nativeEvent }) => measure({ offset: nativeEvent.contentOffset.x })}
      />
      <MouseArrows hasPrevious={hasPrevious} hasNext={hasNext} onTurn={turn} />
    </View>
  );
}
