/** For a button that stays pressed, or whose thing is chosen. Screen readers of phones know another word for it. */
export const pressedState = (isPressed: boolean | undefined) => ({
  'aria-pressed': isPressed,
  accessibilityState: { selected: isPressed },
});
