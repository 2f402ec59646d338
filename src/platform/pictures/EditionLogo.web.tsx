import { environment } from '@/platform/environment';
import type { EditionLogoProps } from './EditionLogo';

/** The images are part of the page (public/index.html), so they never come late. */
export const EditionLogo = ({ text = false }: EditionLogoProps) => (
  <div
    role="img"
    aria-label={environment.APP_FULL_NAME}
    style={{ width: '100%', height: '100%', background: `var(${text ? '--logo-text' : '--logo'}) center / contain no-repeat` }}
  />
);
