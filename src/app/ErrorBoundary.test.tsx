import { useEffect } from 'react';
import { Text } from 'react-native';
import { legacy_createStore as createStore } from 'redux';
import { expect, test, vi } from 'vitest';
import { readData } from '@/core/logs/debugLog';
import { ActionCreators } from '@/store';
import { rootReducer } from '@/store/rootReducer';
import { draw, tap } from '@/testing/draw';
import { ErrorBoundary } from './ErrorBoundary';

let fault: 'drawing' | 'mounting' | undefined;

function Screen() {
  if (fault === 'drawing') throw new Error('a bad widget');
  useEffect(() => {
    if (fault === 'mounting') throw new Error('a bad widget');
  });
  return <Text>The shop</Text>;
}

test.each(['drawing', 'mounting'] as const)(
  'after a failure while %s the app can be started again',
  async (when) => {
    vi.spyOn(console, 'error').mockImplementation(() => {});
    const store = createStore(rootReducer);
    store.dispatch(ActionCreators.updateCartId('kept'));
    store.dispatch(ActionCreators.setLoginData({ success: true }));
    fault = when;

    const page = await draw(
      <ErrorBoundary store={store}>
        <Screen />
      </ErrorBoundary>,
    );
    expect(page.textContent).not.toContain('The shop');
    const { appCrashDetect, cartId } = store.getState().appReducer;
    expect(appCrashDetect).toMatchObject({ hasCrash: true, errorMessage: 'a bad widget' });
    expect(cartId).toBe('kept');
    expect(await readData()).toContain('a bad widget');

    fault = undefined;
    await tap('Start again');
    expect(page.textContent).toBe('The shop');
    // The next answer may be a better one.
    expect(store.getState().appReducer).toMatchObject({ cartId: 'kept', loginData: null });
  },
);
