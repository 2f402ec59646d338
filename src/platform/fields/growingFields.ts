/** Phones let text fields of several lines grow by themselves. */
export const growFields = () => {};
