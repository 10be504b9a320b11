import type { ReactNode } from 'react';
import { ErrorBoundary } from './ErrorBoundary.tsx';
import { PageFailure } from './PageFailure.tsx';

/** A page that can't be drawn, such as one whose code did not arrive, says so and leaves a way on. */
export function PageBoundary({ children }: { readonly children: ReactNode }) {
  return (
    <ErrorBoundary fallback={({ error, retry }) => <PageFailure error={error} onRetry={retry} />}>
      {children}
    </ErrorBoundary>
  );
}
