/** The phone's own short message, which also shows above other apps. Only Android has one. */
export function showToast(_text: string): void {}
