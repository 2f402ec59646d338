/** In points. A wider window, as on a tablet, shows the app as a column in its middle. public/index.html does that in browsers. */
export const columnWidth = 600;
