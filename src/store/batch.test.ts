/*
 * Checks that dispatches inside nested batches reach a subscriber as one notification, and that
 * dispatches outside a batch still notify directly.
 */
import { legacy_createStore as createStore } from 'redux';
import { expect, test, vi } from 'vitest';
import { ActionCreators as make } from './ActionCreators';
import { batch, followedInBatches } from './batch';
import { rootReducer } from './rootReducer';

test('a follower is told once, at the end of the outermost batch, also when one of them fails', () => {
  const store = followedInBatches(createStore(rootReducer));
  const follower = vi.fn();
  store.subscribe(follower);
  batch(() => {
    store.dispatch(make.updateCartId('1'));
    expect(() =>
      batch(() => {
        store.dispatch(make.updateCartId('2'));
        // The error leaves the inner batch, yet the outer one stays open and holds back the
        // notification.
        throw new Error('Broken');
      }),
    ).toThrow('Broken');
    store.dispatch(make.updateCartId('3'));
    expect(follower).not.toHaveBeenCalled();
  });
  expect(follower).toHaveBeenCalledOnce();
  store.dispatch(make.updateCartId('4'));
  // One call for the batch plus one for this single dispatch.
  expect(follower).toHaveBeenCalledTimes(2);
});
