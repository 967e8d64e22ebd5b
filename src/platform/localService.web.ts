/** The local service also serves the page, so that no call needs a second one to ask for permission. */
export const LOCAL_SERVICE = window.location.origin;
