import { Component, type PropsWithChildren, type ReactNode } from 'react';
import { logFailure } from '@/helpers/logFailure';

/** Draws the failed children again, and calls back if they fail once more right away. */
export type Retry = (onFailure?: () => void) => void;

type ErrorBoundaryProps = PropsWithChildren<{
  /** Names what failed, in the log. */
  what: string;
  /** Drawn in place of children that failed. Without it nothing is drawn. */
  fallback?: (retry: Retry) => ReactNode;
}>;

/** If the children fail again within this time, trying again did not help. */
const SOON_MS = 1000;

/**
 * Catches an error that is thrown while its children are drawn, so that the rest of the app stays.
 */
export class ErrorBoundary extends Component<ErrorBoundaryProps, { hasFailed: boolean }> {
  override state = { hasFailed: false };
  private lastRetry: { time: number; onFailure?: () => void } = { time: 0 };

  static getDerivedStateFromError = () => ({ hasFailed: true });

  override componentDidCatch(error: unknown): void {
    logFailure(`drawing ${this.props.what}`, error);
    const { time, onFailure } = this.lastRetry;
    if (Date.now() - time < SOON_MS) onFailure?.();
  }

  private readonly retry: Retry = (onFailure) => {
    this.lastRetry = { time: Date.now(), onFailure };
    this.setState({ hasFailed: false });
  };

  override render(): ReactNode {
    const { children, fallback } = this.props;
    return this.state.hasFailed ? fallback?.(this.retry) : children;
  }
}
