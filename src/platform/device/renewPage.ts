/** An app has all of its scripts. */
export const renewPage = async () => {};
