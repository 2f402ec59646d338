// The marks of the associations on a field of 96 × 96. Each is drawn in three colours and the colour of the ground, so that
// the same mark also stands reversed on an app icon.
const triads = {
  petrol: ['#0f4c5c', '#e9a03b', '#8fbcc4'],
  navy: ['#1d3461', '#e4684a', '#a3b5da'],
  forest: ['#1f4d3a', '#dba63a', '#9cc8ab'],
  plum: ['#55284f', '#e58a6b', '#cfaecb'],
  wine: ['#7a1f35', '#e3a04b', '#e3b3b0'],
  cobalt: ['#1c4e9c', '#f2b134', '#a3c4ee'],
  slate: ['#33454d', '#1fa08f', '#b0c1c8'],
  clay: ['#98401f', '#2f7a80', '#ecc0a3'],
  olive: ['#4b5320', '#cd5f3f', '#c5cc98'],
  violet: ['#4b3f8f', '#f08a5d', '#beb6e6'],
  teal: ['#0b6660', '#ee6a5a', '#9ad2cc'],
  umber: ['#5b3a29', '#d98e1a', '#d8bfa6'],
};

/** Around the middle, or around another height of the middle axis. */
const turn = (degrees, inner, height = 48) => `<g transform="rotate(${degrees} 48 ${height})">${inner}</g>`;
const around = (count, draw) => Array.from({ length: count }, (_, index) => turn((360 / count) * index, draw(index))).join('');
const disc = (x, y, r, fill) => `<circle cx="${x}" cy="${y}" r="${r}" fill="${fill}"/>`;
const ring = (x, y, r, width, stroke, dash = '') =>
  `<circle cx="${x}" cy="${y}" r="${r}" fill="none" stroke="${stroke}" stroke-width="${width}" ${dash && `stroke-dasharray="${dash}"`}/>`;
const shape = (d, fill) => `<path d="${d}" fill="${fill}"/>`;
/** With corners rounded by a rim of the same colour. */
const softShape = (d, rim, fill) => `<path d="${d}" fill="${fill}" stroke="${fill}" stroke-width="${rim}" stroke-linejoin="round"/>`;
const line = (d, width, stroke, cap = 'round') =>
  `<path d="${d}" fill="none" stroke="${stroke}" stroke-width="${width}" stroke-linecap="${cap}" stroke-linejoin="round"/>`;
const bar = (x, y, width, height, fill, r = Math.min(width, height) / 2) =>
  `<rect x="${x}" y="${y}" width="${width}" height="${height}" rx="${r}" fill="${fill}"/>`;
/** A pointed leaf that stands on (x, y) and grows upwards. */
const leaf = (x, y, height, width, fill) =>
  shape(`M${x} ${y}Q${x - width} ${y - height / 2} ${x} ${y - height}Q${x + width} ${y - height / 2} ${x} ${y}Z`, fill);
/** An arch over (x, y) from the outer to the inner radius. */
const arch = (x, y, outer, inner, fill) =>
  shape(`M${x - outer} ${y}A${outer} ${outer} 0 0 1 ${x + outer} ${y}H${x + inner}A${inner} ${inner} 0 0 0 ${x - inner} ${y}Z`, fill);
const sector = (from, to, r, fill) => {
  const at = (degrees) => `${48 + r * Math.sin((degrees * Math.PI) / 180)} ${48 - r * Math.cos((degrees * Math.PI) / 180)}`;
  return shape(`M48 48L${at(from)}A${r} ${r} 0 ${to - from > 180 ? 1 : 0} 1 ${at(to)}Z`, fill);
};

const widths = { W: 1.03, M: 0.92, Q: 0.82, O: 0.82, I: 0.33, E: 0.6, F: 0.58, L: 0.56, T: 0.62 };
/** Letters around (x, y), as large as they fit into the room. */
const letters = (text, x, y, room, largest, fill) => {
  const width = [...text].reduce((sum, letter) => sum + (widths[letter] ?? 0.7), 0);
  const size = Math.min(largest, room / width);
  return `<text x="${x}" y="${y + size * 0.35}" font-size="${size}" text-anchor="middle" fill="${fill}">${text}</text>`;
};

const grounds = {
  disc: (fill) => disc(48, 48, 44, fill),
  tile: (fill) => bar(6, 6, 84, 84, fill, 22),
  hexagon: (fill) => softShape('M48 8L84 28V68L48 88L12 68V28Z', 8, fill),
  shield: (fill) => shape('M8 14Q30 14 48 5Q66 14 88 14V46Q88 78 48 92Q8 78 8 46Z', fill),
  leaf: (fill) => shape('M6 6H58A32 32 0 0 1 90 38V90H38A32 32 0 0 1 6 58Z', fill),
  arch: (fill) => shape('M6 90V48A42 42 0 0 1 90 48V90Z', fill),
  clover: (fill) => [30, 66].flatMap((x) => [30, 66].map((y) => disc(x, y, 25, fill))).join('') + bar(30, 30, 36, 36, fill, 0),
};

/** Abbreviations stand as letters: on a ground with a sign of colour, one to a tile, or in a ring. */
const sealed = (ground, room, sign) => (text, { a, b, c, paper }) =>
  grounds[ground](a) + sign({ b, c }) + letters(text, 48, 47, room, 36, paper);
const underline = ({ b }) => bar(34, 68, 28, 6, b);
const sun = ({ b }) => disc(48, 22, 7, b);
const wave = ({ b }) => line('M25.5 71Q33 64 40.5 71T55.5 71T70.5 71', 5, b);
const steps = ({ b, c }) => [c, b, c].map((fill, index) => disc(37 + index * 11, 71, 4, fill)).join('');

const tiled = (corner, ornament) => (text, { a, b, c, paper, ink }) => {
  const free = text.length === 4 ? undefined : corner;
  const rest = [...text];
  return [[6, 6], [50, 6], [6, 50], [50, 50]].map(([x, y], index) => {
    if (index === free) return `<g transform="translate(${x} ${y})">${ornament({ a, b, c })}</g>`;
    const light = free === undefined && (index === 1 || index === 2);
    return bar(x, y, 40, 40, light ? c : a, 10) + letters(rest.shift(), x + 20, y + 20, 29, 28, light ? ink : paper);
  }).join('');
};
const dot = ({ b }) => disc(20, 20, 20, b);
const petal = ({ b }) => shape('M0 0H20A20 20 0 0 1 40 20V40H20A20 20 0 0 1 0 20Z', b);
const rings = ({ b, c }) => disc(20, 20, 20, c) + disc(20, 20, 10, b);
const fan = ({ b, c }) => shape('M0 40V0A40 40 0 0 1 40 40Z', c) + shape('M0 40V18A22 22 0 0 1 22 40Z', b);

const ringed = (start) => (text, { a, b }) =>
  ring(48, 48, 40, 8, a) + turn(start, ring(48, 48, 40, 8, b, '62.8 400')) + letters(text, 48, 48, 60, 34, a);

const forms = [
  sealed('disc', 68, underline), tiled(3, dot), sealed('shield', 64, sun), ringed(200), sealed('tile', 66, wave),
  tiled(1, petal), sealed('hexagon', 64, steps), tiled(0, rings), sealed('leaf', 66, underline), ringed(-45),
  sealed('arch', 66, sun), tiled(2, fan), sealed('clover', 62, wave),
];

/** Names stand as signs. */
const signs = {
  zurok7: ['wine', ({ a, b }) => turn(45, bar(30, 30, 44, 44, a, 0) + disc(30, 52, 22, a) + disc(52, 30, 22, b))],
  quistermol: ['clay', ({ a, b, c, paper }) =>
    shape('M6 46L22 30L38 46V88H6Z', c) + shape('M58 46L74 30L90 46V88H58Z', b) + shape('M24 34L48 8L72 34V88H24Z', a) +
    shape('M40 88V66A8 8 0 0 1 56 66V88Z', paper)],
  mervo: ['umber', ({ a, b, c }) =>
    around(5, (index) => `<g transform="translate(0 -3.5)">${sector(-34, 34, 41, [a, a, b, a, c][index])}</g>`)],
  telvarime: ['plum', ({ a, b, c }) => arch(48, 70, 42, 30, a) + arch(48, 70, 24, 12, c) + disc(48, 66, 7, b)],
  tinrovel: ['forest', ({ a, b }) =>
    disc(48, 27, 21, a) + disc(26, 57, 21, a) + disc(70, 57, 21, b) + shape('M48 48L58 92H38Z', a)],
  flemi: ['teal', ({ a, b }) =>
    shape('M48 4C78 30 84 50 78 66A32 32 0 0 1 18 66C12 50 34 40 48 4Z', a) +
    shape('M50 44C66 58 66 70 62 78A16 16 0 0 1 34 78C30 68 44 62 50 44Z', b)],
  qalme: ['cobalt', ({ a, b, c }) =>
    disc(48, 34, 24, b) + line('M6 60Q17 48 27 60T48 60T69 60T90 60', 9, a) + line('M16 80Q26 70 35 80T54 80T80 80', 9, c)],
  plemora: ['petrol', ({ a, b, c }) =>
    around(5, (index) => disc(48, 11.5, 8.5, [a, b, c, a, b][index]) + softShape('M48 40L37.6 26H58.4Z', 6, [a, b, c, a, b][index]))],
  zorvel: ['violet', ({ a, b }) =>
    shape('M6 6H62V34H90L62 62H90V90H34V62L62 34H6Z', a) + shape('M62 6H90L62 34ZM34 62V90H6Z', b)],
  fartolenu: ['navy', ({ a, b, c }) =>
    shape('M44 6V66H8C24 52 38 32 44 6Z', a) + shape('M52 22C72 36 80 52 84 66H52Z', b) +
    shape('M8 74H88A40 22 0 0 1 66 90H30A40 22 0 0 1 8 74Z', c)],
  quendalivar: ['navy', ({ a, b }) =>
    ring(46, 46, 32, 16, a) + shape('M56 56H74A18 18 0 0 1 92 74V92H74A18 18 0 0 1 56 74Z', b)],
  zalumeviq: ['olive', ({ a, b, c }) => ring(48, 31, 21, 9, a) + ring(32, 60, 21, 9, b) + ring(64, 60, 21, 9, c)],
  lusvariem: ['forest', ({ a, b, c }) =>
    grounds.shield(a) + shape('M8 32L48 54L88 32V46L48 68L8 46Z', b) + shape('M8 14L48 36L88 14Q66 14 48 5Q30 14 8 14Z', c)],
  snirgofalde: ['wine', ({ a, b, paper }) =>
    around(8, () => bar(40, 4, 16, 24, a, 4)) + disc(48, 48, 33, a) + disc(48, 48, 20, paper) + disc(48, 48, 11, b)],
  fumtra: ['slate', ({ a, b, c }) =>
    shape('M30 26L58 86H2Z', c) + shape('M60 12L94 86H26Z', a) + shape('M60 12L73 40L60 48L47 40Z', b)],
  quorimel: ['plum', ({ a, b, c }) =>
    shape('M48 48H6A42 42 0 0 1 48 6ZM90 90H48A42 42 0 0 1 90 48Z', a) + shape('M48 48V6A42 42 0 0 1 90 48Z', b) +
    shape('M6 90V48A42 42 0 0 1 48 90Z', c)],
  salvoquen: ['teal', ({ a, b }) =>
    arch(48, 52, 43, 30, a) + arch(48, 52, 25, 0, b) + line('M48 52V78A9 9 0 0 0 66 78', 7, a)],
  morlevi: ['clay', ({ a, b }) => around(4, (index) => shape('M48 48V8L80 40Z', index % 2 ? b : a)) + disc(48, 48, 6, a)],
  solmiran: ['umber', ({ a, b }) =>
    arch(48, 70, 22, 0, b) + bar(8, 76, 80, 8, a) +
    [-72, -36, 0, 36, 72].map((degrees) => turn(degrees, bar(44, 22, 8, 18, a), 70)).join('')],
  falmidoqu: ['cobalt', ({ a, b, c }) =>
    shape('M14 90V34A28 28 0 0 1 42 6H86V28H42A6 6 0 0 0 36 34V90Z', a) + bar(44, 40, 32, 22, b, 11) + disc(55, 79, 11, c)],
  frelkim: ['violet', ({ a, b, c }) =>
    bar(8, 36, 11, 24, a) + bar(25, 22, 11, 52, c) + bar(42, 6, 11, 84, a) + bar(59, 18, 11, 60, b) + bar(76, 30, 11, 36, a)],
  drelomix: ['navy', ({ a, b, c }) =>
    shape('M12 6H44A42 42 0 0 1 86 48H12Z', a) + shape('M12 52H86A42 42 0 0 1 44 90H12Z', c) + disc(34, 71, 11, b)],
  gomvilte: ['forest', ({ a, b, c }) =>
    shape('M48 4L86 26L48 48L10 26Z', b) + shape('M10 30L46 51V93L10 72Z', a) + shape('M86 30L50 51V93L86 72Z', c)],
  gelvirad: ['olive', ({ a, b }) =>
    ring(48, 48, 38, 9, a) + around(6, () => bar(45, 18, 6, 24, a, 0)) + disc(48, 48, 13, b)],
  yovanderlis: ['teal', ({ a, b, c }) => around(3, (index) => leaf(48, 48, 46, 34, [c, a, b][index]))],
  'pu-nelgorin': ['petrol', ({ a, b, paper }) =>
    bar(18, 18, 60, 60, a, 4) + turn(45, bar(18, 18, 60, 60, a, 4)) + disc(48, 48, 20, paper) + disc(48, 48, 11, b)],
  'ozu-melve-tira': ['plum', ({ a, b, c }) =>
    disc(26, 48, 22, a) + disc(70, 48, 22, b) + shape('M48 26A22 22 0 0 1 48 70A22 22 0 0 1 48 26Z', c)],
  polunvar: ['slate', ({ a, b }) =>
    line('M20 84V58A14 14 0 0 1 34 44H62A14 14 0 0 0 76 30V12', 18, a) +
    line('M20 84V58A14 14 0 0 1 34 44H62A14 14 0 0 0 76 30V12', 3, b)],
  mirzavel: ['cobalt', ({ a, b, c }) =>
    shape('M24 12H72L90 36H6Z', c) + shape('M6 40H34L46 88Z', a) + shape('M90 40H62L50 88Z', a) +
    shape('M38 40H58L48 84Z', b)],
  palvodrinquasol: ['forest', ({ a, b, c }) => disc(58, 28, 18, b) + arch(32, 86, 28, 0, c) + arch(64, 86, 30, 0, a)],
  tromuski: ['wine', ({ a, b, c, paper }) =>
    disc(48, 48, 42, a) + sector(0, 90, 42, b) + sector(180, 270, 42, c) + disc(48, 48, 20, paper) + disc(48, 48, 11, a)],
  marovintel: ['violet', ({ a, b, c }) =>
    bar(6, 32, 21, 56, a, 0) + bar(69, 32, 21, 56, a, 0) + shape('M6 32H27L48 57L69 32H90L48 82Z', c) + disc(48, 22, 14, b)],
  mirkol: ['petrol', ({ a, b, c }) =>
    ring(48, 48, 39, 8, a) + turn(35, shape('M48 16L60 48H36Z', b) + shape('M48 80L60 48H36Z', c))],
  quelwarind: ['cobalt', ({ a, b, c }) =>
    line('M8 36H56A13 13 0 1 0 43 23', 9, a) + line('M8 53H74A13 13 0 1 1 61 66', 9, b) +
    line('M8 70H38A9 9 0 1 1 29 79', 9, c)],
  tramesi: ['clay', ({ a, b, c }) =>
    turn(45, bar(19, 6, 14, 84, a) + bar(41, 6, 14, 84, c) + bar(63, 6, 14, 84, a) + bar(6, 19, 84, 14, b) +
      bar(6, 63, 84, 14, b) + bar(19, 19, 14, 14, a, 0) + bar(63, 63, 14, 14, a, 0))],
  velunari: ['navy', ({ a, b }) =>
    shape('M62 8A42 42 0 1 0 88 62A34 34 0 0 1 62 8Z', a) + shape('M76 12L80 24L92 28L80 32L76 44L72 32L60 28L72 24Z', b)],
  qesvilotrump: ['umber', ({ a, b, c }) =>
    shape('M8 88V62A26 26 0 0 1 34 88Z', b) + line('M8 44A44 44 0 0 1 52 88', 11, a, 'butt') +
    line('M8 24A64 64 0 0 1 72 88', 11, c, 'butt') + line('M8 6A82 82 0 0 1 90 88', 8, a, 'butt')],
  lorvanquist: ['olive', ({ a, b }) =>
    [-125, -90, -55, -20, 20, 55, 90, 125]
      .map((at) => turn(180 - at, turn(at < 0 ? 28 : -28, leaf(48, 26, 28, 14, a), 12))).join('') + disc(48, 44, 13, b)],
  tiwaq: ['slate', ({ a, b, c }) =>
    shape('M8 26L48 8L88 26V40L48 22L8 40Z', b) + shape('M8 50L48 32L88 50V64L48 46L8 64Z', a) +
    shape('M8 74L48 56L88 74V88L48 70L8 88Z', c)],
};

const tones = Object.keys(triads);
/** Their order gives each its form and its colours. */
const abbreviations = [
  'ux7', 'wuk', 'tozq', 'zyo', 'iqz', 'qelt', 'kue', 'qaw', 'yemk', 'wuy', 'yaf', 'zeo', 'zuo', 'xoq', 'yuxo', 'zaku', 'xue',
  'wuo', 'fyq', 'sunderva', 'qyte', 'qeft', 'qox', 'ruq', 'yua', 'zelo', 'yeq', 'oqy', 'qio', 'wqe', 'qoe', 'xai', 'yuzq',
  'uqa', 'zeq', 'iwz', 'zuw', 'yiq', 'zqi', 'oxu', 'qeo', 'oqx', 'oqz', 'ixq', 'oyx', 'iyq', 'yxe', 'uxi', 'ezq', 'yuz',
  'xiq', 'qewm',
];

function markOf(code) {
  if (signs[code]) return signs[code];
  const place = Math.max(0, abbreviations.indexOf(code)); // the first form has room for any word
  return [tones[(place * 5) % tones.length], (colours) => forms[place % forms.length](code.toUpperCase(), colours)];
}

/** The mark of an edition on white, or on its own first colour. */
export function drawMark(code, reversed = false) {
  const [tone, draw] = markOf(code);
  const [ink, b, c] = triads[tone];
  return { ink, svg: draw(reversed ? { a: '#fff', b, c, paper: ink, ink } : { a: ink, b, c, paper: '#fff', ink }) };
}

/** All that have ever been drawn. */
export const markedCodes = [...Object.keys(signs), ...abbreviations];
