/*
 * Shows the placeholder screen and, once it is mounted, tells the link resolver to listen.
 */
import { useEffect } from 'react';
import { useDependency } from 'sarvo_core';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent } from 'tiro_config';
import { ComingScreen } from './ComingScreen.tsx';

/** From here on links may open screens. */
function ComingHome() {
  const resolver = useDependency(DeeplinkResolverBlocToken);
  // An effect, so that the event goes out after the screen is mounted and not while it renders.
  useEffect(() => resolver.add(DeeplinkResolverEvent.isListening(true)), [resolver]);
  return <ComingScreen isHome />;
}

export const comingHome = () => <ComingHome />;
