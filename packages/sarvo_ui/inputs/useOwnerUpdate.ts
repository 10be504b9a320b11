import { useEffectEvent, useLayoutEffect, useRef } from 'react';

/**
 * Runs when the owner draws a component anew, with the parameters from before. Draws that the
 * component's own state causes come with the very same object and pass unseen.
 */
export function useOwnerUpdate<P extends object>(props: P, onUpdate: (previous: P) => void): void {
  const last = useRef(props);
  const update = useEffectEvent(onUpdate);
  useLayoutEffect(() => {
    const previous = last.current;
    last.current = props;
    if (previous !== props) update(previous);
  }, [props]);
}
