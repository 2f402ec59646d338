/** Phones carry the edition's fonts in their build, so nothing is left to load. */
export function loadFonts() {}
