import type { ReactNode } from 'react';
import { SarvoShimmer } from 'sarvo_ui';

/** Shapes that stand for content still to come. */
export function GreyShimmer({ children }: { readonly children: ReactNode }) {
  return <SarvoShimmer isLoading>{children}</SarvoShimmer>;
}
