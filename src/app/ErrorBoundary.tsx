import { Component, Fragment, type ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { EmptyState } from '@/components/EmptyState';
import { COMMON_ERROR } from '@/core/AppTexts';
import { Colors } from '@/core/Colors';
import { writeLogsNew } from '@/core/debugLog';
import basket from '@/res/images/basket.webp';
import { ActionCreators, type Store } from '@/store';

interface Props {
  store: Store;
  children: ReactNode;
}

/**
 * Keeps a failure of one screen from leaving an empty window. It is noted for the next start, which sends the debug
 * log; the customer can begin again, and what the store holds stays as it is.
 */
export class ErrorBoundary extends Component<Props, { failed: boolean; attempt: number }> {
  override state = { failed: false, attempt: 0 };

  static getDerivedStateFromError() {
    return { failed: true };
  }

  override componentDidCatch(error: unknown): void {
    const { message, stack } = error instanceof Error ? error : new Error(String(error));
    const crash = { errorStack: stack ?? '', errorMessage: message, hasCrash: true as const };
    this.props.store.dispatch(ActionCreators.setAppCrashState(crash));
    writeLogsNew(crash);
  }

  private startAgain = () => this.setState(({ attempt }) => ({ failed: false, attempt: attempt + 1 }));

  override render() {
    if (!this.state.failed) return <Fragment key={this.state.attempt}>{this.props.children}</Fragment>;
    return (
      <View style={styles.page}>
        <EmptyState
          picture={basket}
          title={COMMON_ERROR}
          text="Your cart and your address are safe."
          button="Start again"
          onPress={this.startAgain}
        />
      </View>
    );
  }
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
