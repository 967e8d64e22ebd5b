/**
 * While the app is developed, writing into a record of the store fails at once. Screens tell what is new by identity,
 * so such a change would stay unseen.
 */
export function frozen<State, Action>(reducer: (state: State | undefined, action: Action) => State) {
  return (state: State | undefined, action: Action): State => freeze(reducer(state, action));
}

/** What is frozen already is skipped with all it holds, so only new records cost anything. */
function freeze<Value>(value: Value): Value {
  if (!isPlain(value) || Object.isFrozen(value)) return value;
  Object.freeze(value);
  for (const part of Object.values(value)) freeze(part);
  return value;
}

/** Not what a class makes: a date, for one. */
function isPlain(value: unknown): value is object {
  if (typeof value !== 'object' || value === null) return false;
  const prototype = Object.getPrototypeOf(value);
  return prototype === Object.prototype || prototype === Array.prototype || prototype === null;
}
