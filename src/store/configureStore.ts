// Plain Redux: the toolkit around it would add 18 kB to what the first screen loads, for what a few lines do here.
import { applyMiddleware, legacy_createStore as createStore } from 'redux';
import { followedInBatches } from './batch';
import { frozen } from './frozen';
import { persist } from './persistence';
import { watchRequests } from './RequestWorkers';
import { rootReducer, type Store } from './rootReducer';
import { forgetSearches } from './sessionEnd';

/** The one store of the process, and the persistor that tells when it may be used. */
export function configureStore() {
  const store: Store = followedInBatches(
    createStore(__DEV__ ? frozen(rootReducer) : rootReducer, applyMiddleware(forgetSearches, watchRequests)),
  );
  return { store, persistor: persist(store) };
}
