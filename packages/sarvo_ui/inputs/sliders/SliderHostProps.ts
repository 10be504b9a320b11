/** What the platform's slider needs to move the one that is drawn. */
export interface SliderHostProps {
  readonly value: number;
  readonly min: number;
  readonly max: number;
  readonly label: string;
  /** The value as it is read out. */
  readonly valueText: string | undefined;
  readonly isEnabled: boolean;
  readonly onStart: () => void;
  readonly onChange: (value: number) => void;
  readonly onEnd: (value: number) => void;
  /** A key or a screen reader asks for the next value, up or down. */
  readonly onStep: (direction: 1 | -1) => void;
  readonly onFocusChanged: (isFocusShown: boolean) => void;
}

/** How wide the knob is. Its middle reaches both ends of the track. */
export const thumbSize = 20;
