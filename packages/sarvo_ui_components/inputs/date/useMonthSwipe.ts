import { useEffect, useRef, useState } from 'react';
import { Animated, PanResponder } from 'react-native';
import { nativeDriver } from 'sarvo_ui';

interface MonthSwipe {
  readonly page: number;
  readonly lastPage: number;
  readonly pageHeight: number;
  readonly onPageChanged: (page: number) => void;
}

/** A finger that went this far, or this fast, means the next page. */
const turnDistance = 40;
const turnSpeed = 0.3;
/** One turn of a mouse wheel comes as many events. */
const wheelPause = 150;

/** Pages that follow a finger up and down, and turn by one when it leaves them or the wheel turns. */
export function useMonthSwipe(swipe: MonthSwipe) {
  const { page, pageHeight } = swipe;
  const [place] = useState(() => new Animated.Value(page * pageHeight));
  const shownPage = useRef(page);
  const shownHeight = useRef(pageHeight);
  const latest = useRef(swipe);
  const lastWheel = useRef(0);
  /** A mouse that lets go of the pages clicks on them too, since they have come along. */
  const isPulled = useRef(false);

  useEffect(() => {
    latest.current = swipe;
    if (shownPage.current === page && shownHeight.current === pageHeight) return;
    // Chosen from a list, not turned to; or the phone was turned.
    shownPage.current = page;
    shownHeight.current = pageHeight;
    place.setValue(page * pageHeight);
  }, [place, swipe, page, pageHeight]);

  const [turn] = useState(() => (pages: number) => {
    const { lastPage, pageHeight, onPageChanged } = latest.current;
    const next = Math.max(0, Math.min(lastPage, shownPage.current + pages));
    Animated.spring(place, { toValue: next * pageHeight, bounciness: 0, ...nativeDriver }).start();
    if (next === shownPage.current) return;
    shownPage.current = next;
    onPageChanged(next);
  });

  const [finger] = useState(() =>
    PanResponder.create({
      onMoveShouldSetPanResponderCapture: (_, { dx, dy }) => Math.abs(dy) > 8 && Math.abs(dy) > Math.abs(dx),
      onPanResponderGrant: () => {
        isPulled.current = true;
      },
      onPanResponderMove: (_, { dy }) => place.setValue(shownPage.current * latest.current.pageHeight - dy),
      onPanResponderRelease: (_, { dy, vy }) => {
        const isTurned = Math.abs(dy) > turnDistance || Math.abs(vy) > turnSpeed;
        turn(isTurned ? -Math.sign(dy) : 0);
        setTimeout(() => {
          isPulled.current = false;
        });
      },
      onPanResponderTerminate: () => {
        isPulled.current = false;
        turn(0);
      },
    }),
  );
  const onWheel = ({ deltaY, timeStamp }: { readonly deltaY: number; readonly timeStamp: number }) => {
    if (timeStamp - lastWheel.current > wheelPause) turn(Math.sign(deltaY));
    lastWheel.current = timeStamp;
  };
  return { place, isPulled, handlers: { ...finger.panHandlers, onWheel } };
}
