import { type CSSProperties, useEffect, useEffectEvent, useRef } from 'react';
import type { Thumb } from './Range.ts';
import type { RangeThumbsProps } from './RangeThumbsProps.ts';

/** Two of the browser's own sliders, unseen over the drawn one; only their thumbs take the pointer. */
export function RangeThumbs(props: RangeThumbsProps) {
  const { bounds, values } = props;
  // Where both stand at the upper end, the lower one has to be the one in reach.
  const isStartOnTop = values.start > (bounds.start + bounds.end) / 2;
  return (
    <>
      <style href="sarvo-range" precedence="default">
        {`.sarvo-range, .sarvo-range::-webkit-slider-thumb { appearance: none; background: none; outline: none }
          .sarvo-range::-moz-range-track { background: none }
          ${thumbs.map((thumb) => `.sarvo-range${thumb} { ${thumbStyle} }`).join('\n')}
          ${thumbs.map((thumb) => `.sarvo-range:focus-visible${thumb} { border-color: #383838 }`).join('\n')}`}
      </style>
      <ThumbInput {...props} thumb="start" isOnTop={isStartOnTop} />
      <ThumbInput {...props} thumb="end" isOnTop={!isStartOnTop} />
    </>
  );
}

/** Browsers don't know each other's names for it, and drop a rule that has one of them. */
const thumbs = ['::-webkit-slider-thumb', '::-moz-range-thumb'];
const thumbStyle = `pointer-events: auto; box-sizing: border-box; width: 44px; height: 44px; cursor: pointer;
  background: none; border: 2px solid transparent; border-radius: 22px`;

interface ThumbInputProps extends RangeThumbsProps {
  readonly thumb: Thumb;
  readonly isOnTop: boolean;
}

function ThumbInput({ bounds, values, step, label, format, onMove, onEnd, thumb, isOnTop }: ThumbInputProps) {
  const input = useRef<HTMLInputElement>(null);
  const end = useEffectEvent((value: number) => onEnd(thumb, value));
  useEffect(() => {
    const element = input.current;
    // React calls every move a change; the browser's own event tells of the last one.
    const onChange = () => end(Number(element?.value));
    element?.addEventListener('change', onChange);
    return () => element?.removeEventListener('change', onChange);
  }, []);
  const value = values[thumb];
  return (
    <input
      ref={input}
      type="range"
      className="sarvo-range"
      value={value}
      min={bounds.start}
      max={bounds.end}
      step={step || 'any'}
      aria-label={label}
      aria-valuetext={format(value)}
      onChange={(event) => onMove(thumb, Number(event.target.value))}
      style={{ ...style, zIndex: isOnTop ? 1 : 0 }}
    />
  );
}

const style: CSSProperties = {
  position: 'absolute',
  left: -22,
  width: 'calc(100% + 44px)',
  height: 44,
  margin: 0,
  pointerEvents: 'none',
};
