import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import { type SliderHostProps, thumbSize } from './SliderHostProps.ts';

/** The browser's own slider, unseen over the drawn one: fingers, keys and screen readers work as everywhere. */
export function SliderHost(props: SliderHostProps) {
  const { value, min, max, isEnabled, onStart, onChange, onFocusChanged } = props;
  const input = useRef<HTMLInputElement>(null);
  const end = useEffectEvent(props.onEnd);
  useEffect(() => {
    const element = input.current;
    // React calls every move a change; the browser's own event tells of the last one.
    const onEnd = () => end(Number(element?.value));
    element?.addEventListener('change', onEnd);
    return () => element?.removeEventListener('change', onEnd);
  }, []);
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
