/*
 * Returns SVG markup as strings, from single shapes up to trees, houses and people made of them.
 * Arguments are written into the markup as they are, and the last one of most simple shapes adds
 * further attributes. Larger things stand on a ground line and grow upwards, which in SVG means
 * smaller y. The gradient of a background has a fixed id, so a picture can hold just one.
 */
import { Chance } from '../data/chance';

// Small pieces of SVG that the pictures are put together from.

export const rect = (x: number, y: number, width: number, height: number, fill: string, more = '') =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" fill="${fill}" ${more}/>`;
export const circle = (x: number, y: number, r: number, fill: string, more = '') => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}" ${more}/>`;
export const oval = (x: number, y: number, rx: number, ry: number, fill: string, more = '') =>
  `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${fill}" ${more}/>`;
export const path = (d: string, fill: string, more = '') => `<path d="${d}" fill="${fill}" ${more}/>`;
export const line = (d: string, colour: string, width: number, more = '') =>
  `<path d="${d}" fill="none" stroke="${colour}" stroke-width="${width}" stroke-linecap="round" stroke-linejoin="round" ${more}/>`;
/**
 * Here y is the line the letters stand on, not their top. The words become part of the markup, so
 * signs such as & must arrive already escaped.
 */
export const text = (x: number, y: number, size: number, fill: string, words: string, weight = 600) =>
  `<text x="${x}" y="${y}" font-size="${size}" font-weight="${weight}" fill="${fill}" font-family="Onest, sans-serif">${words}</text>`;

/**
 * Calls go in order from index 0, which land and house rely on when they take random numbers
 * inside. A count of 0 gives an empty string.
 */
export const row = (count: number, draw: (index: number) => string) => Array.from({ length: count }, (_none, index) => draw(index)).join('');

/** A background that runs from one colour at the top to another at the bottom. */
export const fade = (width: number, height: number, top: string, bottom: string) => `
  <linearGradient id="fade" x2="0" y2="1"><stop stop-color="${top}"/><stop offset="1" stop-color="${bottom}"/></linearGradient>
  ${rect(0, 0, width, height, 'url(#fade)')}`;

/** A rolling line of land or water from edge to edge. */
export function land(width: number, height: number, top: number, swing: number, fill: string, seed: number) {
  const chance = new Chance(seed);
  const step = width / 4;
  const crest = row(5, (index) => {
    // If next() gives 0.75, a top of 430 with a swing of 40 becomes 430 + 0.25 * 80 = 450.
    const y = top + (chance.next() - 0.5) * 2 * swing;
    // The control point has the height of the point it leads to, so the curve is level there and
    // runs on without a kink. The first entry starts in the lower corner, so that the closed path
    // fills everything below the crest.
    return index ? `S ${step * (index - 0.5)} ${y} ${step * index} ${y}` : `M 0 ${height} L 0 ${y}`;
  });
  return path(`${crest} L ${width} ${height} Z`, fill);
}

export const tree = (x: number, ground: number, size: number, leaves: string) =>
  rect(x - size * 0.05, ground - size * 0.5, size * 0.1, size * 0.5, '#6b5244')
  + circle(x, ground - size * 0.72, size * 0.34, leaves)
  + circle(x - size * 0.2, ground - size * 0.55, size * 0.24, leaves)
  + circle(x + size * 0.22, ground - size * 0.55, size * 0.22, leaves)
  + circle(x - size * 0.1, ground - size * 0.8, size * 0.15, '#ffffff', 'opacity=".14"');

/** A house front with its windows; at night some of them are lit. */
export function house(x: number, ground: number, width: number, height: number, wall: string, glass: string, seed = 1, lit = glass) {
  const chance = new Chance(seed);
  // At least two windows across, else about one for every 34: a width of 196 gives 6.
  const across = Math.max(2, Math.round(width / 34));
  const floors = Math.max(2, Math.round(height / 46));
  const [w, h] = [width / across, height / floors];
  // Each window takes one draw, even where lit and glass are the same colour. The pattern thus
  // depends on the seed and the number of windows.
  const windows = row(across * floors, (index) =>
    rect(x + (index % across) * w + w * 0.25, ground - height + Math.floor(index / across) * h + h * 0.25, w * 0.5, h * 0.5,
      chance.happens(0.4) ? lit : glass, 'rx="2"'));
  return rect(x, ground - height, width, height, wall) + windows;
}

export const person = (x: number, ground: number, size: number, clothes: string, skin = '#c98f6b', hair = '#3a2a24') =>
  path(`M ${x - size * 0.2} ${ground} v ${-size * 0.42} a ${size * 0.2} ${size * 0.2} 0 0 1 ${size * 0.4} 0 v ${size * 0.42} z`, clothes)
  + circle(x, ground - size * 0.78, size * 0.15, skin)
  + path(`M ${x - size * 0.16} ${ground - size * 0.78} a ${size * 0.16} ${size * 0.16} 0 0 1 ${size * 0.32} 0 z`, hair);
