/** Transitions in styles end by a rule of their own, see src/global.css. */
export const wantsLessMotion = () => matchMedia('(prefers-reduced-motion: reduce)').matches;
