export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** How a picture stands in its frame: how much larger than fitting, and how far its middle is from the frame's. */
export interface Zoom extends Point {
  scale: number;
}

export const notZoomed: Zoom = { scale: 1, x: 0, y: 0 };

/** The size of a picture that is to be seen as a whole. */
export function fitInside(picture: Size, frame: Size): Size {
  const scale = Math.min(frame.width / picture.width, frame.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** What lies under the point stays there. The point is measured from the middle of the frame. */
export function zoomAround(point: Point, { scale, x, y }: Zoom, newScale: number): Zoom {
  const growth = newScale / scale;
  return { scale: newScale, x: point.x - (point.x - x) * growth, y: point.y - (point.y - y) * growth };
}

const between = (limit: number, value: number) => Math.max(-limit, Math.min(limit, value));

/** Nobody can push the picture out of the frame, `fitting` being its size as it fits in. */
export function keepInside({ scale, x, y }: Zoom, fitting: Size, frame: Size): Zoom {
  const spare = (length: number, room: number) => Math.max(0, length * scale - room) / 2;
  return { scale, x: between(spare(fitting.width, frame.width), x), y: between(spare(fitting.height, frame.height), y) };
}
