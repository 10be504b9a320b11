import { useEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { useColorTheme } from '../../themes/ColorTheme.tsx';
import { touchSize } from '../../themes/layout.ts';
import { ownColors } from '../../themes/ownColors.ts';
import { useOwnerUpdate } from '../useOwnerUpdate.ts';
import { SliderHost } from './SliderHost';
import { thumbSize } from './SliderHostProps.ts';

interface SarvoSliderProps {
  readonly value: number;
  readonly min: number;
  readonly max: number;
  /** What a screen reader calls the slider. */
  readonly label: string;
  /** The value as it is read out; the plain number when left out. */
  readonly valueText?: string | undefined;
  /** Follows the knob. Without it the slider does not move. */
  readonly onChanged?: ((value: number) => void) | undefined;
  /** Called once the knob has been let go and not taken up again. */
  readonly onChangeEnd?: ((value: number) => void) | undefined;
  /** Where keys and screen readers move the knob; a twentieth of the range when left out. */
  readonly nextValue?: ((direction: 1 | -1) => number) | undefined;
  readonly testID?: string | undefined;
}

/** A knob taken up again this soon was never let go. */
const endDelay = 100;

export function SarvoSlider(props: SarvoSliderProps) {
  const { min, max, onChanged, nextValue } = props;
  const colors = useColorTheme();
  const [value, setValue] = useState(props.value);
  const [isFocusShown, setFocusShown] = useState(false);
  const ending = useRef<ReturnType<typeof setTimeout>>(undefined);
  const latest = useRef(props);

  useOwnerUpdate(props, () => setValue(props.value));
  useEffect(() => {
    latest.current = props;
  }, [props]);
  useEffect(() => () => clearTimeout(ending.current), []);

  const onStart = () => clearTimeout(ending.current);
  const onEnd = (last: number) => {
    clearTimeout(ending.current);
    ending.current = setTimeout(() => latest.current.onChangeEnd?.(last), endDelay);
  };

  const onChange = (next: number) => {
    setValue(next);
    onChanged?.(next);
  };
  const clamp = (wanted: number) => Math.max(min, Math.min(max, wanted));
  const onStep = (direction: 1 | -1) => {
    const next = clamp(nextValue?.(direction) ?? value + (direction * (max - min)) / 20);
    onChange(next);
    onEnd(next);
  };

  const share = max > min ? (clamp(value) - min) / (max - min) : 1;
  const left = `${share * 100}%` as const;
  return (
    <View testID={props.testID} style={styles.box}>
      <View style={[styles.track, { backgroundColor: colors.grey6 }]} />
      <View style={[styles.track, { backgroundColor: colors.primary, width: left }]} />
      {isFocusShown && <View style={[styles.halo, { left, borderColor: colors.grey1 }]} />}
      <View style={[styles.thumb, { left, backgroundColor: colors.primary }]} />
      <SliderHost
        value={value}
        min={min}
        max={max}
        label={props.label}
        valueText={props.valueText}
        isEnabled={onChanged !== undefined}
        onStart={onStart}
        onChange={onChange}
        onEnd={onEnd}
        onStep={onStep}
        onFocusChanged={setFocusShown}
      />
    </View>
  );
}

const haloSize = 1.5 * thumbSize;
const styles = StyleSheet.create({
  box: { ...ownColors, flexGrow: 1, height: touchSize, justifyContent: 'center' },
  track: { position: 'absolute', width: '100%', height: 4, borderRadius: 2 },
  thumb: {
    position: 'absolute',
    width: thumbSize,
    height: thumbSize,
    marginLeft: -thumbSize / 2,
    borderRadius: thumbSize / 2,
  },
  halo: {
    position: 'absolute',
    width: haloSize,
    height: haloSize,
    marginLeft: -haloSize / 2,
    borderWidth: 2,
    borderRadius: haloSize / 2,
  },
});
