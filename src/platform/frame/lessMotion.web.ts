/** For motion by scripts. src/global.css ends the transitions of styles. */
export const wantsLessMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
