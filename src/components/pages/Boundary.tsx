// Keeps a failure in one place: what stands inside is left out, or replaced, and the rest of the app goes on. The
// failure is noted for the next start, which sends the debug log.
import { Component, Fragment, type ReactNode } from 'react';
import { writeLogsNew } from '@/core/logs/debugLog';
import { ActionCreators, type Store } from '@/store';

interface BoundaryProps {
  store: Store;
  /** The record that is drawn: with another one there is another attempt. */
  of?: unknown;
  /** Stands in for what has failed. */
  instead?: (startAgain: () => void) => ReactNode;
  children: ReactNode;
}

interface BoundaryState {
  of: unknown;
  failed: boolean;
  attempt: number;
}

export class Boundary extends Component<BoundaryProps, BoundaryState> {
  override state = { of: this.props.of, failed: false, attempt: 0 };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  static getDerivedStateFromProps({ of }: BoundaryProps, state: BoundaryState) {
    return of === state.of ? null : { of, failed: false };
  }

  override componentDidCatch(error: unknown): void {
    const { message, stack } = error instanceof Error ? error : new Error(String(error));
    const crash = { errorStack: stack ?? '', errorMessage: message, hasCrash: true as const };
    this.props.store.dispatch(ActionCreators.setAppCrashState(crash));
    writeLogsNew(crash);
  }

  private startAgain = () => this.setState(({ attempt }) => ({ failed: false, attempt: attempt + 1 }));

  override render() {
    const { children, instead } = this.props;
    if (this.state.failed) return instead?.(this.startAgain) ?? null;
    return <Fragment key={this.state.attempt}>{children}</Fragment>;
  }
}
