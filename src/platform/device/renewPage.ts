/** An app has its scripts with it. */
export const renewPage = async () => {};
