/** In points. On a wider window, the app is a column in the middle. public/index.html does the same for browsers. */
export const columnWidth = 600;
