import { Component, type ReactNode } from 'react';
import { Messages } from 'sarvo_l10n';
import { ErrorObserver } from './ErrorObserver.ts';

interface ErrorBoundaryProps {
  /** Drawn in place of what can't be. `retry` has that drawn anew. */
  readonly fallback: (failure: { readonly error: unknown; readonly retry: () => void }) => ReactNode;
  readonly children: ReactNode;
}

interface ErrorBoundaryState {
  readonly failure?: { readonly error: unknown } | undefined;
}

/** Keeps an error while drawing to the part of the app that it happened in. */
export class ErrorBoundary extends Component<ErrorBoundaryProps, ErrorBoundaryState> {
  override state: ErrorBoundaryState = {};

  static getDerivedStateFromError(error: unknown): ErrorBoundaryState {
    return { failure: { error } };
  }

  override componentDidCatch(error: unknown): void {
    ErrorObserver.onError(error);
  }

  override render(): ReactNode {
    const { failure } = this.state;
    if (failure === undefined) return this.props.children;
    return this.props.fallback({ ...failure, retry: this.#retry });
  }

  readonly #retry = async (): Promise<void> => {
    await Messages.ready(); // It may have been texts that were missing.
    this.setState({ failure: undefined });
  };
}
