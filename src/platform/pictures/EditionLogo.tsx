import logo from 'edition-logo';
import logoText from 'edition-logo-text';
import { Image } from 'react-native';
import { environment } from '@/platform/environment';

export interface EditionLogoProps {
  text?: boolean;
}

export const EditionLogo = ({ text = false }: EditionLogoProps) => (
  <Image
    source={text ? logoText : logo}
    accessibilityLabel={environment.APP_FULL_NAME}
    accessibilityIgnoresInvertColors
    resizeMode="contain"
    style={{ width: '100%', height: '100%' }}
  />
);
