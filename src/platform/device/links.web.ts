const opened = window.location.href;

/** The address that the page was opened with. */
export const launchLink = async () => opened;

/** In browsers, another link opens the page anew. */
export const onLink = (_handler: (link: string) => void) => () => {};

/** After a link was followed, a reload starts from the beginning. A link for a new password works only once. */
export const forgetLaunchLink = () => window.history.replaceState(window.history.state, '', '/');
