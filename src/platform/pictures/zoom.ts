export interface Size {
  width: number;
  height: number;
}

export interface Point {
  x: number;
  y: number;
}

/** `scale` is 1 when the picture fits its frame. `x` and `y` are the distance of its middle from the frame's. */
export interface Zoom extends Point {
  scale: number;
}

export const notZoomed: Zoom = { scale: 1, x: 0, y: 0 };

export function fitInside(picture: Size, frame: Size): Size {
  const scale = Math.min(frame.width / picture.width, frame.height / picture.height);
  return { width: picture.width * scale, height: picture.height * scale };
}

/** Keeps the place under `point`, which counts from the middle of the frame. */
export function zoomAround(point: Point, { scale, x, y }: Zoom, newScale: number): Zoom {
  const growth = newScale / scale;
  return { scale: newScale, x: point.x - (point.x - x) * growth, y: point.y - (point.y - y) * growth };
}

const between = (limit: number, value: number) => Math.max(-limit, Math.min(limit, value));

/** Keeps the picture within its frame. `fitting` is its size at the scale 1. */
export function keepInside({ scale, x, y }: Zoom, fitting: Size, frame: Size): Zoom {
  const spare = (length: number, room: number) => Math.max(0, length * scale - room) / 2;
  return { scale, x: between(spare(fitting.width, frame.width), x), y: between(spare(fitting.height, frame.height), y) };
}
