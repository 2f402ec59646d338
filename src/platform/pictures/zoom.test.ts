import { fitInside, keepInside, notZoomed, zoomAround } from './zoom';

const frame = { width: 400, height: 800 };

test.each([
  [{ width: 1600, height: 800 }, { width: 400, height: 200 }],
  [{ width: 100, height: 400 }, { width: 200, height: 800 }],
  [{ width: 40, height: 40 }, { width: 400, height: 400 }],
])('a picture of %o fits in as %o', (picture, fitting) => expect(fitInside(picture, frame)).toEqual(fitting));

test('what is under the fingers stays there while it grows', () => {
  const point = { x: 100, y: -50 };
  const once = zoomAround(point, notZoomed, 2);
  expect(once).toEqual({ scale: 2, x: -100, y: 50 });
  expect(zoomAround(point, once, 1)).toEqual(notZoomed);
});

test.each([
  ['within', { scale: 4, x: 300, y: -100 }, { scale: 4, x: 300, y: -100 }],
  ['to its edge', { scale: 4, x: 900, y: -900 }, { scale: 4, x: 600, y: -200 }],
  ['not where it fits in', { scale: 2, x: -50, y: 70 }, { scale: 2, x: -50, y: 0 }],
])('a zoomed picture moves %s', (_how, pushed, kept) => {
  expect(keepInside(pushed, { width: 400, height: 300 }, frame)).toEqual(kept);
});
