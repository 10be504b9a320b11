import { type CSSProperties, type KeyboardEvent, useEffect, useEffectEvent, useRef } from 'react';
import { type SliderHostProps, thumbSize } from './SliderHostProps.ts';

const directions: Readonly<Record<string, 1 | -1>> = {
  ArrowRight: 1,
  ArrowUp: 1,
  PageUp: 1,
  ArrowLeft: -1,
  ArrowDown: -1,
  PageDown: -1,
};

/** The browser's own slider, unseen over the drawn one: fingers, keys and screen readers work as everywhere. */
export function SliderHost(props: SliderHostProps) {
  const { value, min, max, isEnabled, onStart, onChange, onStep, onFocusChanged } = props;
  const input = useRef<HTMLInputElement>(null);
  const end = useEffectEvent(props.onEnd);
  useEffect(() => {
    const element = input.current;
    // React calls every move a change; the browser's own event tells of the last one.
    const onEnd = () => end(Number(element?.value));
    element?.addEventListener('change', onEnd);
    return () => element?.removeEventListener('change', onEnd);
  }, []);
  const onKeyDown = (event: KeyboardEvent) => {
    const direction = directions[event.key];
    if (direction === undefined) return;
    event.preventDefault();
    onStep(direction);
  };
  // The last change isn't told by the browser when the knob is back where it was taken up.
  const onRelease = () => props.onEnd(Number(input.current?.value));
  return (
    <input
      ref={input}
      type="range"
      value={value}
      min={min}
      max={max}
      step="any"
      disabled={!isEnabled}
      aria-label={props.label}
      aria-valuetext={props.valueText}
      onPointerDown={onStart}
      onPointerUp={onRelease}
      onPointerCancel={onRelease}
      onKeyDown={onKeyDown}
      onChange={(event) => onChange(Number(event.target.value))}
      onFocus={(event) => onFocusChanged(event.target.matches(':focus-visible'))}
      onBlur={() => onFocusChanged(false)}
      style={style}
    />
  );
}

const style: CSSProperties = {
  position: 'absolute',
  top: 0,
  bottom: 0,
  left: -thumbSize / 2,
  width: `calc(100% + ${thumbSize}px)`,
  height: '100%',
  margin: 0,
  opacity: 0,
  cursor: 'pointer',
  touchAction: 'pan-y',
};
