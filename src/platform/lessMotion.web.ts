const setting = window.matchMedia('(prefers-reduced-motion: reduce)');

/** Whether the customer has asked the phone to keep things still. */
export const wantsLessMotion = (): boolean => setting.matches;
