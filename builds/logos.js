// Which pictures show the association of each edition: those in src/assets/logo/ that bear its code.
const fs = require('node:fs');
const path = require('node:path');

const pictures = fs.readdirSync(path.join(__dirname, '../src/assets/logo'));

/** @type {Record<string, { logo: string, logoText: string }>} An edition without a lettered logo shows its plain one in both places. */
const EditionLogoMap = Object.fromEntries(
  pictures.filter((picture) => picture.startsWith('logo_')).map((logo) => {
    const logoText = logo.replace('logo_', 'logoText_');
    return [logo.slice('logo_'.length, -'.png'.length), { logo, logoText: pictures.includes(logoText) ? logoText : logo }];
  }),
);
EditionLogoMap.sunderva = EditionLogoMap.morlevi; // sister associations

module.exports = { EditionLogoMap };
