import { type ScreenType, useEntry, useNavigator } from 'sarvo_core';

/** Puts another screen in the place of the calling one, to which Back does not return then. */
export function useGiveWay(): (screen: ScreenType<undefined, void>) => void {
  const navigator = useNavigator();
  const { entry } = useEntry();
  return (screen) => void navigator.pushReplacementTyped(screen, { entry, transition: 'instant' });
}
