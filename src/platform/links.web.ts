const opened = window.location.href;

/** The address that the page was opened with, whatever stands in the address bar by now. */
export const launchLink = async () => opened;

/** Another link opens the page anew. */
export const onLink = (_handler: (link: string) => void) => () => {};
