export interface EndSensorProps {
  readonly isHorizontal: boolean;
  /** Called once, as soon as the end of the list is on the screen or about to come there. */
  readonly onNear: () => void;
}
