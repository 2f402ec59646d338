// Which images show the association of each edition; they lie in src/assets/logo/.
const withLetters = new Set([
  'quistermol', 'mervo', 'telvarime', 'flemi', 'plemora', 'zorvel', 'fartolenu', 'quendalivar', 'lusvariem', 'snirgofalde',
]);
const codes = [
  'zurok7', 'quistermol', 'ux7', 'mervo', 'telvarime', 'tinrovel', 'flemi', 'qalme', 'plemora', 'zorvel', 'fartolenu',
  'quendalivar', 'wuk', 'zalumeviq', 'tozq', 'lusvariem', 'snirgofalde', 'zyo', 'iqz', 'qelt', 'fumtra', 'quorimel', 'kue',
  'qaw', 'yemk', 'salvoquen', 'morlevi', 'wuy', 'yaf', 'zeo', 'solmiran', 'falmidoqu', 'frelkim', 'zuo', 'xoq', 'drelomix',
  'yuxo', 'zaku', 'gomvilte', 'xue', 'wuo', 'fyq', 'sunderva', 'qyte', 'gelvirad', 'qeft', 'qox', 'ruq', 'yovanderlis', 'yua',
  'zelo', 'yeq', 'oqy', 'qio', 'pu-nelgorin', 'wqe', 'ozu-melve-tira', 'qoe', 'xai', 'yuzq', 'polunvar', 'mirzavel',
  'palvodrinquasol', 'uqa', 'tromuski', 'marovintel', 'zeq', 'mirkol', 'iwz', 'quelwarind', 'zuw', 'tramesi', 'yiq', 'zqi',
  'oxu', 'qeo', 'oqx', 'velunari', 'qesvilotrump', 'lorvanquist', 'oqz', 'ixq', 'oyx', 'iyq', 'yxe', 'uxi', 'tiwaq', 'ezq',
  'yuz', 'xiq', 'qewm',
];

const plain = (code) => `logo_${code === 'sunderva' ? 'morlevi' : code}.png`;

/** @type {Record<string, { logo: string, logoText: string }>} An edition without a lettered logo shows its plain one in both places. */
const EditionLogoMap = Object.fromEntries(
  codes.map((code) => [code, { logo: plain(code), logoText: withLetters.has(code) ? `logoText_${code}.png` : plain(code) }]),
);

module.exports = { EditionLogoMap };
