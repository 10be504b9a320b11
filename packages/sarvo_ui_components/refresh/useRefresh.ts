import { createContext, useContext, useLayoutEffect, useState } from 'react';
import { useOwnerUpdate } from 'sarvo_ui';

export interface RefreshProps {
  /** Starts loading anew; `isLoading` tells when that is done. */
  readonly onRefresh: () => void;
  readonly isLoading: boolean;
  readonly enabled: boolean;
}

/** Hears that the content inside can be pulled down, which shows by itself that it loads anew. */
export const PullContext = createContext<() => void>(() => {});

/** A refresh begins with a pull and ends when the screen is next drawn without loading. */
export function useRefresh(props: RefreshProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  const tellOfPull = useContext(PullContext);
  useLayoutEffect(() => {
    if (props.enabled) tellOfPull();
  }, [props.enabled, tellOfPull]);
  useOwnerUpdate(props, () => {
    if (!props.isLoading) setIsRefreshing(false);
  });
  const refresh = () => {
    setIsRefreshing(true);
    props.onRefresh();
  };
  return { isRefreshing, refresh };
}
