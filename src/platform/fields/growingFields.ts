export const growFields = () => {};
