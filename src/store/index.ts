// The state that screens share: read with `useAppSelector`, change by dispatching what `ActionCreators` makes.
export { ActionCreators } from './ActionCreators';
export { batch } from './batch';
export { configureStore } from './configureStore';
export { useAppDispatch, useAppSelector, useAppStore } from './hooks';
export { restoreAfterFailure } from './persistence';
export { type Asked, answerTo, requestOf } from './RequestWorkers';
export type * from './records';
export type { RootState, Store } from './rootReducer';
export * from './selectors';
