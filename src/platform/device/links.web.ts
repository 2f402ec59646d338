const opened = window.location.href;

/** The address that the page was opened with, whatever stands in the address bar by now. */
export const launchLink = async () => opened;

/** Another link opens the page anew. */
export const onLink = (_handler: (link: string) => void) => () => {};

/** Once a link has led somewhere, a reload starts at the beginning like every other; a password link is worth nothing any more. */
export const forgetLaunchLink = () => window.history.replaceState(window.history.state, '', '/');
