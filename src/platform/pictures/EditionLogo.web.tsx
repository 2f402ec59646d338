import { environment } from '@/platform/environment';
import type { EditionLogoProps } from './EditionLogo';

/** Fits into its parent. The page brings the images along (public/index.html), so they never arrive late. */
export const EditionLogo = ({ text = false }: EditionLogoProps) => (
  <div
    role="img"
    aria-label={environment.APP_FULL_NAME}
    style={{ width: '100%', height: '100%', background: `var(${text ? '--logo-text' : '--logo'}) center / contain no-repeat` }}
  />
);
