/** For `useNativeDriver`: the phone runs an animation beside the app's own thread, a browser can't. */
export const nativeDriver = false;
