/*
 * Holds a table of pictures, each with its size and a function that returns its SVG content as one
 * string. The pieces are joined from back to front, so whatever comes later in a sum covers what
 * came before, as a table covers the people behind it. Repeated things get their place, size and
 * colour from their index, and irregular ones from a fixed seed. The skyline and the night picture
 * use the same sizes and seeds for their houses, so a change to one city has to be made in the
 * other too.
 */
import { circle, fade, house, land, line, oval, path, person, rect, row, text, tree } from './shapes';

/**
 * The size stands beside the drawing because the string has no svg element around it: whoever uses
 * it needs width and height to build one. Many positions inside the drawings are plain numbers,
 * such as the sun of the park at 930 across. A new width therefore stretches sky and land but does
 * not move those things.
 */
interface Scene {
  width: number;
  height: number;
  draw: (width: number, height: number) => string;
}

/**
 * Only stores the function. Nothing is drawn while the table is built, and each call of draw makes
 * the string anew from the width and height it is given.
 */
const scene = (width: number, height: number, draw: Scene['draw']): Scene => ({ width, height, draw });

/**
 * Starts again at the front when the index runs past the end: with six colours, index 7 gives the
 * second. An empty list or a negative index gives an empty string instead of undefined.
 */
const of = (colours: string[], index: number) => colours[index % colours.length] ?? '';
/**
 * Trees with neighbouring indices differ, and the fourth has the colour of the first.
 */
const green = (index: number) => of(['#5f8f5a', '#78a566', '#4c7a55'], index);
/**
 * Six colours, so in a row of eight houses the last two repeat the first two. Passing index + 2,
 * as the tram picture does, only starts the cycle at another colour.
 */
const wall = (index: number) => of(['#c8745a', '#e0b084', '#8fa7a5', '#d9c7a8', '#a9584a', '#c9d3cf'], index);

/**
 * Here x and y are the upper left corner of the body, not the ground. The windows end at 24 + 5 *
 * 82 + 62 = 496 and so leave 24 free at both ends. The wheels reach down to y + 148, which for y =
 * 510 is 658, just on the upper rail at 655. Moving the tram or the rails means moving both.
 */
const tram = (x: number, y: number) =>
  rect(x, y, 520, 130, '#f4f1e8', 'rx="26"') + rect(x, y + 78, 520, 30, '#b3392f')
  + row(6, (index) => rect(x + 24 + index * 82, y + 22, 62, 46, '#5d7f8c', 'rx="6"'))
  + row(4, (index) => circle(x + 80 + index * 120, y + 134, 14, '#33383b'));

/**
 * The legs stand 40 in from either end; the right one starts at width - 56 because it is 16 wide
 * itself. Top and legs are 116 high together, so a table at 560 stands on the floor that begins at
 * 676, and one at 700 on the floor at 816.
 */
const table = (x: number, y: number, width: number) =>
  rect(x, y, width, 26, '#b98a5e', 'rx="13"')
  + rect(x + 40, y + 26, 16, 90, '#8a6443') + rect(x + width - 56, y + 26, 16, 90, '#8a6443');

const shirts = ['#0f5c6e', '#c2683f', '#7d4b63', '#3f5b3a', '#34436b', '#b18a2e'];
/**
 * Skin and hair both go round in threes and so stay paired, while the six shirts go round in
 * sixes. Figure 4 gets the fifth shirt with the second skin and the second hair; figure 6 would
 * look like figure 0.
 */
const somebody = (index: number, x: number, ground: number, size: number) =>
  person(x, ground, size, of(shirts, index), of(['#9c6644', '#e6b390', '#f2cfb5'], index), of(['#2b211e', '#b9833f', '#8e8a88'], index));

/** A note on the wall, a little askew. */
const note = (index: number) => {
  // Six notes to a row. Note 7 is the second in the second row, at 120 + 165 = 285 across and 90 +
  // 170 = 260 down.
  const [x, y] = [120 + (index % 6) * 165, 90 + Math.floor(index / 6) * 170];
  // The remainder runs from 0 to 8, so the turn stays between -4 and 4 degrees: note 0 gets -4 and
  // note 5 gets 185 % 9 - 4 = 1. The centre of the note is given as well, because SVG would
  // otherwise turn it about the corner of the picture and shift it.
  const turn = `rotate(${((index * 37) % 9) - 4} ${x + 60} ${y + 60})`;
  // The factor 7 keeps equal colours from standing below each other. With the index alone,
  // neighbours would differ too, but here note 6, under note 0, gets 42 % 4 = 2, the third colour.
  return rect(x, y, 120, 120, of(['#f6c453', '#ef8e6b', '#8cc3b5', '#a9b8e0'], index * 7), `rx="4" transform="${turn}"`);
};

/**
 * Without a fill the road shows through. The stroke lies half outside the circle, so the wheel
 * reaches 29 from its hub.
 */
const wheel = (x: number, y: number) => circle(x, y, 26, 'none', 'stroke="#fdf8ee" stroke-width="6"');
/**
 * The point given is the hub of the left wheel. The frame goes 30 + 44 + 6 = 80 to the right and
 * comes back down to the same height, so it ends exactly on the other hub; the distance of the
 * wheels and these steps must change together.
 */
const bicycle = (x: number, y: number) =>
  wheel(x, y) + wheel(x + 80, y) + line(`M${x} ${y} l30 -44 h44 l6 44 M${x + 25} ${y - 41} l25 40 l26 -40`, '#fdf8ee', 6);

/** The pictures of posts, circles, events and ads, each under its file name. */
export const scenes: Record<string, Scene> = {
  park: scene(1200, 800, (w, h) =>
    fade(w, h, '#a9cbd8', '#f4e6cd') + circle(930, 190, 70, '#fff4d6') + land(w, h, 430, 40, '#a9c39a', 3)
    + land(w, h, 520, 30, '#86ad78', 5)
    + row(7, (index) => tree(90 + index * 175, 560 + (index % 3) * 18, 190 + (index % 2) * 50, green(index)))
    + land(w, h, 600, 14, '#9dbf7f', 8) + oval(620, 690, 320, 58, '#8ec1cc') + oval(560, 680, 190, 22, '#c4e2e6')
    + person(250, 740, 120, '#0f5c6e') + person(310, 745, 90, '#c2683f', '#e6b390', '#b9833f')),
  lake: scene(1200, 900, (w, h) =>
    fade(w, h, '#f2b59a', '#fbe7c8') + circle(600, 400, 95, '#fff1cf') + land(w, h, 380, 90, '#8d8fb0', 12)
    + land(w, h, 450, 60, '#686d94', 15)
    + rect(0, 520, w, 380, '#5f86a3')
    + row(14, (index) => rect(600 - 150 + (index % 4) * 36 - index * 3, 540 + index * 24, 240 + (index % 3) * 40, 7, '#ffe3b8', 'rx="3" opacity=".55"'))
    + path('M180 690 h190 l-34 44 h-122 z', '#7a3e35') + path('M270 520 v160 h90 z', '#fdf8ee')),
  river: scene(1000, 1000, (w, h) =>
    fade(w, h, '#bfe0e2', '#eef3df') + land(w, h, 330, 60, '#9bbd92', 21) + land(w, h, 420, 30, '#7fa877', 22)
    + path('M560 400 q-260 90 -60 210 q220 130 -160 390 h520 q120 -260 -60 -390 q-180 -110 -160 -210 z', '#6fb0c0')
    + row(6, (index) => tree(index % 2 ? 830 - index * 8 : 130 + index * 26, 560 + index * 70, 170 + index * 22, green(index)))),
  street: scene(1200, 800, (w, h) =>
    fade(w, h, '#cfe0e8', '#f6efe1')
    + row(6, (index) => house(index * 200, 560, 196, 300 + (index % 3) * 60, wall(index), '#f7f4ea', index + 1, '#7b97a1'))
    + rect(0, 560, w, 40, '#d8d3c6') + rect(0, 600, w, 90, '#b14c3f') + rect(0, 690, w, 110, '#6a7074')
    + row(8, (index) => rect(40 + index * 160, 742, 80, 8, '#f2efe6')) + row(4, (index) => tree(150 + index * 300, 590, 190, green(index)))
    + row(3, (index) => bicycle(230 + index * 320, 645))),
  bridge: scene(1200, 800, (w, h) =>
    fade(w, h, '#e9c9b0', '#f8ecd6') + land(w, h, 470, 40, '#a7b2a0', 31) + rect(0, 590, w, 210, '#7ba3ac')
    + row(3, (index) => line(`M${60 + index * 370} 560 a180 180 0 0 1 360 0`, '#7d4437', 26))
    + row(21, (index) => {
      // The distance from the middle of each group of seven, squared: 108, 48, 12, 0, 12, 48, 108.
      // The middle post is therefore the tallest.
      const drop = ((index % 7) - 3) ** 2 * 12;
      // What is added to the top is taken from the height, so all posts end at 560, under the deck
      // that is painted later. The step of 370 is that of the arches: post 8 stands in the second
      // group, at 95 + 370 + 46 = 511.
      return rect(95 + Math.floor(index / 7) * 370 + (index % 7) * 46, 430 + drop, 7, 130 - drop, '#7d4437');
    })
    + rect(0, 550, w, 36, '#5e332a') + row(4, (index) => rect(40 + index * 370, 586, 44, 120, '#b9ab98'))
    + row(9, (index) => rect(80 + index * 125, 650 + (index % 4) * 32, 130, 6, '#cfe3e6', 'rx="3" opacity=".7"'))),
  skyline: scene(1200, 675, (w, h) =>
    fade(w, h, '#8fb7cf', '#f7e3c7') + circle(240, 170, 54, '#fff6dc')
    + row(9, (index) => house(index * 140 - 20, 540, 118, 190 + ((index * 97) % 230), '#8fa6b5', '#aabdc8', index + 3))
    + row(8, (index) => house(index * 160 + 10, 600, 138, 110 + ((index * 61) % 150), wall(index), '#f4efe3', index + 11, '#6f8b96'))
    + rect(0, 600, w, 75, '#7fa877')),
  night: scene(1200, 675, (w, h) =>
    fade(w, h, '#141d38', '#43406b') + circle(960, 130, 44, '#f6edcf')
    + row(40, (index) => circle((index * 271) % 1200, (index * 89) % 330, 1.5 + (index % 3), '#ffffff', 'opacity=".8"'))
    + row(9, (index) => house(index * 140 - 20, 540, 118, 190 + ((index * 97) % 230), '#27294d', '#1d1f3d', index + 3, '#f5c667'))
    + row(8, (index) => house(index * 160 + 10, 600, 138, 110 + ((index * 61) % 150), '#1c1d39', '#14152b', index + 11, '#ffd98a'))
    + rect(0, 600, w, 75, '#0f1226')),
  tower: scene(720, 1200, (w, h) =>
    fade(w, h, '#9cc4d4', '#f5ead3') + land(w, h, 900, 40, '#8db080', 41) + house(250, 1010, 220, 700, '#c8745a', '#f7e7cf', 7, '#6f8b96')
    + path('M220 310 l140 -150 l140 150 z', '#6c3b32')
    + row(5, (index) => tree(60 + index * 155, 1060 + (index % 2) * 20, 190, green(index))) + rect(0, 1080, w, 120, '#a9c39a')),
  panorama: scene(1500, 500, (w, h) =>
    fade(w, h, '#f5c9a8', '#fdf0d5') + circle(1130, 210, 50, '#fffaf0') + land(w, h, 260, 70, '#b9a6b8', 51)
    + land(w, h, 320, 40, '#8f93a6', 52) + land(w, h, 390, 24, '#6f8f79', 53)
    + row(14, (index) => tree(60 + index * 108, 470 + (index % 3) * 10, 80 + (index % 3) * 16, green(index)))),
  tram: scene(1200, 800, (w, h) =>
    fade(w, h, '#d5e4e8', '#f7f0e2')
    + row(5, (index) => house(index * 245, 520, 236, 260 + (index % 2) * 90, wall(index + 2), '#f7f4ea', index + 21, '#86a0a9'))
    + rect(0, 520, w, 280, '#a7bd8d') + rect(0, 655, w, 8, '#5c6266') + rect(0, 690, w, 8, '#5c6266') + line(`M0 420 H${w}`, '#5c6266', 3)
    + line('M600 420 l-40 50 l40 40', '#33383b', 6) + tram(330, 510)),
  meeting: scene(1200, 800, (w, h) =>
    rect(0, 0, w, h, '#e9e2d3') + rect(330, 90, 540, 300, '#ffffff', 'rx="10"')
    + line('M390 330 l90 -80 l80 40 l110 -120 l130 50', '#0f5c6e', 10)
    + row(4, (index) => rect(400 + index * 110, 350, 60, 8, '#c9d3cf', 'rx="4"'))
    + rect(60, 120, 180, 250, '#a9cbd8', 'rx="8"') + rect(960, 120, 180, 250, '#a9cbd8', 'rx="8"')
    + row(6, (index) => somebody(index, 200 + index * 160, 600, 250))
    + table(90, 560, 1020) + rect(0, 676, w, 124, '#c9b797')),
  workshop: scene(1200, 900, (w, h) =>
    rect(0, 0, w, h, '#f3e7c9')
    + row(12, note)
    + row(5, (index) => somebody(index + 1, 180 + index * 210, 760, 250 - (index % 2) * 40))
    + table(60, 700, 1080) + rect(0, 816, w, 84, '#d6c39a')),
  model: scene(1200, 900, (w, h) =>
    rect(0, 0, w, h, '#dcd6cb') + path('M120 640 L600 360 L1080 640 L600 880 Z', '#f6f2e9')
    + path('M120 640 L600 880 V900 L120 664 Z', '#c6bda9') + path('M1080 640 L600 880 V900 L1080 664 Z', '#b4aa94')
    + [[600, 440, 120], [420, 550, 90], [780, 550, 180], [600, 640, 70], [420, 690, 130], [760, 720, 60]].map(([x = 0, y = 0, tall = 0]) =>
      path(`M${x - 80} ${y} l80 44 v${-tall} l-80 -44 z`, '#d5cab3') + path(`M${x + 80} ${y} l-80 44 v${-tall} l80 -44 z`, '#b9ab8d')
      + path(`M${x - 80} ${y - tall} l80 -44 l80 44 l-80 44 z`, '#fffdf7')).join('')
    + row(7, (index) => circle(250 + index * 100, 655 - Math.abs(3 - index) * 6 + (index % 2) * 70, 20, green(index)))),
  plan: scene(1000, 1300, (w, h) =>
    rect(0, 0, w, h, '#fbf8f0') + rect(50, 50, 900, 1060, '#eef0e2')
    + path('M50 700 q300 -160 460 20 t440 -60 v120 q-260 130 -440 40 t-460 -10 z', '#a9d3dc')
    + row(24, (index) => rect(90 + (index % 6) * 145, 90 + Math.floor(index / 6) * 145, 100 + (index % 3) * 14, 90 + (index % 2) * 20, index % 5 ? '#d98c73' : '#b7cf9c'))
    + row(10, (index) => rect(90 + (index % 5) * 175, 900 + Math.floor(index / 5) * 100, 130, 70, index % 3 ? '#e5b36a' : '#b7cf9c'))
    + row(16, (index) => circle(80 + index * 56, 866 - (index % 3) * 12, 15, '#6f9e67'))
    + text(50, 1190, 44, '#16262c', 'Rahmenplan Hafenquartier', 700) + text(50, 1240, 28, '#52666e', 'Maßstab 1 : 2 000', 400)),
  chart: scene(1200, 750, (w, h) =>
    rect(0, 0, w, h, '#ffffff') + text(70, 90, 40, '#16262c', 'Neu versiegelte Fläche je Tag, in Hektar', 700)
    + row(5, (index) => rect(70, 190 + index * 105, 1060, 2, '#e1e7e9'))
    + [120, 104, 87, 74, 69, 62, 58, 56, 55, 52].map((value, index) =>
      rect(90 + index * 106, 612 - value * 3.4, 70, value * 3.4, index === 9 ? '#c2683f' : '#0f5c6e', 'rx="5"')
      + text(98 + index * 106, 660, 24, '#52666e', `’${String(8 + index * 2).padStart(2, '0')}`, 400)
      + text(96 + index * 106, 594 - value * 3.4, 26, '#16262c', String(value))).join('')),
  'ad-seminar': scene(1200, 500, (w, h) =>
    fade(w, h, '#0f4c5c', '#1c7286') + circle(1010, 130, 260, '#ffffff', 'opacity=".07"')
    + circle(1080, 420, 190, '#ffffff', 'opacity=".07"')
    + text(70, 185, 110, '#ffffff', 'Fortbildung', 700) + text(70, 275, 58, '#cfe3e6', '14 Seminare, auch online', 400)
    + rect(70, 335, 460, 108, '#f6c453', 'rx="54"') + text(122, 406, 50, '#16262c', 'Zum Programm', 700)),
  'ad-fair': scene(1000, 700, (w, h) =>
    fade(w, h, '#f6e2c4', '#f0b48f')
    + row(7, (index) => house(index * 150 - 20, 700, 130, 120 + ((index * 83) % 180), wall(index), '#fff7ea', index + 31))
    + text(70, 180, 130, '#5e332a', 'Stadtmesse', 700) + text(70, 270, 60, '#7d4437', 'Mitglieder zahlen die Hälfte', 500)),
  'ad-notice': scene(600, 800, (w, h) =>
    rect(0, 0, w, h, '#e7eff1') + rect(30, 30, 540, 740, '#ffffff', 'rx="24"') + circle(300, 210, 120, '#d5e6ea')
    + line('M300 130 v86 l56 38', '#0f4c5c', 20)
    + text(70, 460, 78, '#16262c', 'Neue Zeiten', 700) + text(70, 570, 64, '#52666e', 'Büro: Di–Do', 400)
    + text(70, 655, 64, '#52666e', '9 bis 16 Uhr', 400)),
};
