import { useEffect } from 'react';
import { useDependency } from 'sarvo_core';
import { DeeplinkResolverBlocToken, DeeplinkResolverEvent } from 'tiro_config';
import { comingScreen } from './ComingScreen.tsx';

/** From here on links may open screens. */
function ComingHome() {
  const resolver = useDependency(DeeplinkResolverBlocToken);
  useEffect(() => resolver.add(DeeplinkResolverEvent.isListening(true)), [resolver]);
  return comingScreen();
}

export const comingHome = () => <ComingHome />;
