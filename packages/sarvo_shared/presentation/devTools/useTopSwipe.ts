/*
 * Joins the swipe detection to the navigator: begin and move merely record, and end pushes the
 * menu.
 */
import { useState } from 'react';
import { useNavigator } from 'sarvo_core';
import { useFeatureFlag } from 'sarvo_shared_core';
import { SharedScreens } from '../../domain/SharedScreens.ts';
import { TopSwipe } from './TopSwipe.ts';

/** Opens the developers' menu, while a feature flag allows it. */
export function useTopSwipe() {
  const navigator = useNavigator();
  const isAllowed = useFeatureFlag('f_811_profile_development_menu');
  // Held in state so that one instance survives re-rendering; a new one would forget where the
  // swipe began.
  const [swipe] = useState(() => new TopSwipe());
  return {
    begin: (x: number, y: number) => swipe.begin(x, y),
    move: (x: number) => swipe.move(x),
    end: () => {
      // The swipe is ended first, so its start is cleared even while the flag is off.
      if (swipe.end() && isAllowed) void navigator.pushTyped(SharedScreens.DevToolsScreen);
    },
  };
}
