/** The pictures on the screen are loaded first. */
export function preloadPictures(addresses: string[]) {
  for (const address of addresses) {
    const picture = new window.Image();
    picture.fetchPriority = 'low';
    picture.src = address;
  }
}
