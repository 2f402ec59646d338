/*
 * Puts a face together from SVG strings, choosing each variable part with draws from one Chance
 * that is seeded by the arguments. All parts are written for fixed places on the same square, so
 * they fit each other in any mix. Some draws happen only after certain earlier results, so adding,
 * dropping or moving one changes the faces that existing seeds give.
 */
import { Chance } from '../data/chance';
import { circle, line, oval, path, rect } from './shapes';

const backgrounds = ['#cfe3e6', '#f1dfc9', '#dcd8ec', '#d6e6d0', '#f0d5d2', '#d3e0f2', '#efe6c4'] as const;
const dark = ['#2b211e', '#3a2a24', '#4a3226', '#8e8a88', '#d9d6d2'] as const;
const any = [...dark, '#7a4b2a', '#b9833f', '#d8b777', '#9a3b26'] as const;
/** Skin, its shade, and the hair that goes with it. */
const looks = [
  ['#f2cfb5', '#dfb094', any], ['#e6b390', '#cf9672', any], ['#c98f6b', '#af7552', dark], ['#9c6644', '#804f33', dark], ['#6f4630', '#573523', dark],
] as const;
const clothes = ['#0f5c6e', '#7d4b63', '#3f5b3a', '#c2683f', '#34436b', '#5b5b66', '#b18a2e'] as const;

const longHair = (hair: string) => path('M118 196 a82 92 0 0 1 164 0 l10 118 q-92 40 -184 0 z', hair);
const bun = (hair: string) => circle(200, 84, 34, hair) + oval(200, 170, 78, 84, hair);
const bob = (hair: string) => path('M116 200 a84 96 0 0 1 168 0 l2 50 q-86 28 -172 0 z', hair);
const scarf = (colour: string) => path('M112 200 a88 100 0 0 1 176 0 q6 90 -28 136 l-120 0 q-34 -46 -28 -136 z', colour);

const parted = (hair: string) => path('M130 186 q2 -78 74 -80 q68 2 68 82 q-16 -44 -66 -52 q-44 34 -76 50 z', hair);
const short = (hair: string) => path('M130 190 q-8 -92 70 -94 q80 2 70 94 q-8 -42 -26 -52 q-46 12 -88 0 q-18 12 -26 52 z', hair);
const fringe = (hair: string) => path('M130 184 q0 -78 70 -78 q70 0 70 78 q-70 -30 -140 0 z', hair);
const curls = (hair: string) => [[142, 142], [164, 114], [198, 102], [232, 112], [256, 138]].map(([x = 0, y = 0]) => circle(x, y, 30, hair)).join('');

/**
 * Each lens is two half circles, since an SVG arc that ends where it starts draws nothing. The
 * centres, 172 and 228 across, lie almost on the eyes.
 */
const glasses =
  line('M152 194 a20 20 0 1 0 40 0 a20 20 0 1 0 -40 0 M208 194 a20 20 0 1 0 40 0 a20 20 0 1 0 -40 0 M192 192 q8 -6 16 0', '#2d3436', 4);
const beard = (hair: string) => path('M136 206 q4 70 64 74 q60 -4 64 -74 q-14 26 -34 26 q-30 -10 -60 0 q-20 0 -34 -26 z', hair);

/** A friendly face on 400 × 400; each seed gives another person. */
export function portrait(seed: number, isWoman: boolean) {
  // Seed 3 becomes 292 for a woman and 293 for a man. Neighbouring seeds lie 97 apart, so whole
  // numbers never meet.
  const chance = new Chance(seed * 97 + (isWoman ? 1 : 2));
  const [skin, shade, hairs] = chance.pick(looks);
  const hair = chance.pick(hairs);
  const cloth = chance.pick(clothes);
  const covered = isWoman && chance.happens(0.12);
  const bald = !isWoman && chance.happens(0.14);
  const behind = covered ? scarf(cloth) : isWoman ? chance.pick([longHair, bun, bob])(hair) : '';
  const front = covered || bald ? '' : chance.pick(isWoman ? [parted, fringe, curls] : [short, parted, curls])(hair);
  // Later pieces cover earlier ones: long hair or a scarf must come before neck and face, the
  // front hair after them. The list is also evaluated from top to bottom, so the background is
  // drawn by lot after the hair, and the glasses last.
  return [
    rect(0, 0, 400, 400, chance.pick(backgrounds)),
    circle(200, 210, 168, '#ffffff', 'opacity=".35"'),
    behind,
    path('M48 400 q8 -104 104 -112 l96 0 q96 8 104 112 z', covered ? '#5b5b66' : cloth),
    covered ? path('M140 250 q60 60 120 0 l10 66 q-70 40 -140 0 z', cloth) : path('M168 240 h64 v46 q-32 40 -64 0 z', shade),
    covered ? '' : circle(132, 200, 13, shade) + circle(268, 200, 13, shade),
    oval(200, 192, 69, 84, skin),
    !isWoman && chance.happens(0.4) ? beard(hair) : '',
    front,
    covered ? line('M132 190 a68 84 0 0 1 136 0', cloth, 16) : '',
    circle(173, 196, 6, '#2b211e') + circle(227, 196, 6, '#2b211e'),
    line('M162 176 q11 -7 22 -1 M216 175 q11 -6 22 1', covered || bald ? '#4a3226' : hair, 5),
    line('M200 204 q-7 16 2 18', shade, 4),
    line('M178 240 q22 18 44 0', '#a2483f', 5),
    chance.happens(0.3) ? glasses : '',
  ].join('');
}
