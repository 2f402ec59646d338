/** Phones have the edition's fonts in their build. */
export function loadFonts() {}
