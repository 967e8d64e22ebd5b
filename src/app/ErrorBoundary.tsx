import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Boundary } from '@/components/pages/Boundary';
import { EmptyState } from '@/components/pages/EmptyState';
import { COMMON_ERROR } from '@/core/config/AppTexts';
import { Colors } from '@/core/look/Colors';
import basket from '@/res/images/basket.webp';
import { restoreAfterFailure, type Store } from '@/store';

/**
 * Keeps a failure of one screen from leaving an empty window. The customer can begin again, and the store keeps what is
 * theirs.
 */
export function ErrorBoundary({ store, children }: { store: Store; children: ReactNode }) {
  return (
    <Boundary
      store={store}
      instead={(startAgain) => (
        <View style={styles.page}>
          <EmptyState
            picture={basket}
            title={COMMON_ERROR}
            text="Your cart and your address are safe."
            button="Start again"
            onPress={() => {
              restoreAfterFailure(store);
              startAgain();
            }}
          />
        </View>
      )}
    >
      {children}
    </Boundary>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, backgroundColor: Colors.white } });
