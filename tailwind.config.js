const { spacing } = require('tailwindcss/defaultTheme');
const { readEnvironment } = require('./builds/environment');

const env = readEnvironment();
/** Browsers show the system's font until the edition's is there. */
const font = (name) => [name, 'system-ui', 'sans-serif'].filter(Boolean);

/** Texts grow with the size that somebody has chosen for them in the browser; on phones React Native sees to that. */
const text = (size, line) => [`${size / 16}rem`, `${line / 16}rem`];
/** All else stays: distances that grew too would take the room that larger texts need. */
const inPoints = (size) => size.replace(/^(.+)rem$/, (_size, rems) => `${rems * 16}px`);

const inBrowser = [undefined, 'web'].includes(process.env.NATIVEWIND_OS);

module.exports = {
  // On phones the font's name says its weight; asked for a weight as well, iOS takes the boldest of the family.
  corePlugins: { fontWeight: inBrowser },
  // Else a browser gives every element of the page some fifty properties, most of them for nothing, each time its style is worked out.
  experimental: { optimizeUniversalDefaults: inBrowser },
  content: ['./src/**/*.{ts,tsx}'],
  presets: [require('nativewind/preset')],
  theme: {
    spacing: Object.fromEntries(Object.entries(spacing).map(([name, size]) => [name, inPoints(size)])),
    extend: {
      // The one scale of the app. The numbers of Tailwind's own spacing (4 points a step) complete it; px-4 is a screen's edge.
      // Text fields take text-[1rem]: given a line height, iOS sets what is typed off the middle.
      fontSize: {
        xs: text(12, 18),
        sm: text(14, 21),
        base: text(16, 24),
        lg: text(18, 26),
        xl: text(20, 28),
        '2xl': text(24, 32),
        '3xl': text(30, 38),
      },
      spacing: { touch: '44px', field: '48px', header: '56px' },
      // A field's radius is half its height: a pill, and still a good shape when a long word takes a second line.
      borderRadius: { tile: '12px', card: '16px', field: '26px' },
      boxShadow: { card: '0 1px 6px rgb(0 0 0 / 0.1)', sheet: '0 -4px 24px rgb(0 0 0 / 0.15)' },
      elevation: { card: 2, sheet: 12 },
      fontWeight: { regular: '400', heading: '400', 'heading-medium': '500', 'heading-bold': '700' },
      colors: {
        touchable: env.TOUCHABLE_PRIMARY,
        tint: `${env.TOUCHABLE_PRIMARY}30`,
        primary: env.COLOR_PRIMARY,
        secondary: env.COLOR_SECONDARY,
        text: env.TEXT_PRIMARY,
        muted: env.TEXT_SECONDARY,
        button: env.BUTTON_PRIMARY,
        'button-secondary': env.BUTTON_SECONDARY,
        'button-icon': env.BUTTON_ICON,
        'button-light': env.BUTTON_LIGHT,
        link: env.LINK_COLOR,
        icon: env.ICON_PRIMARY,
        background: env.BACKGROUND,
        surface: env.BACKGROUND_SECONDARY,
        'background-primary': env.BACKGROUND_PRIMARY,
        error: env.ERROR_PRIMARY,
        active: env.ACTIVE_INPUT,
        border: env.ICON_BORDER,
        'icon-background': env.ICON_BACKGROUND,
        add: env.ADD_BACKGROUND,
        veil: 'rgba(97, 97, 97, 0.5)',
      },
      fontFamily: {
        bold: font(env.FONT_PRIMARY_BOLD),
        medium: font(env.FONT_PRIMARY_MEDIUM),
        regular: font(env.FONT_PRIMARY_REGULAR),
        light: font(env.FONT_PRIMARY_LIGHT),
        'heading-bold': font(env.FONT_SECONDARY_BOLD),
        'heading-medium': font(env.FONT_SECONDARY_MEDIUM),
        heading: font(env.FONT_SECONDARY_REGULAR),
      },
    },
  },
};
