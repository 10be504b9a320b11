import { useState } from 'react';
import { useOwnerUpdate } from 'sarvo_ui';

export interface RefreshProps {
  /** Starts loading anew; `isLoading` tells when that is done. */
  readonly onRefresh: () => void;
  readonly isLoading: boolean;
  readonly enabled: boolean;
}

/** A refresh begins with a pull and ends when the screen is next drawn without loading. */
export function useRefresh(props: RefreshProps) {
  const [isRefreshing, setIsRefreshing] = useState(false);
  useOwnerUpdate(props, () => {
    if (!props.isLoading) setIsRefreshing(false);
  });
  const refresh = () => {
    setIsRefreshing(true);
    props.onRefresh();
  };
  return { isRefreshing, refresh };
}
