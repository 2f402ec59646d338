declare module 'edition-logo' {
  import type { ImageSourcePropType } from 'react-native';
  const image: ImageSourcePropType;
  export default image;
}

declare module 'edition-logo-text' {
  import type { ImageSourcePropType } from 'react-native';
  const image: ImageSourcePropType;
  export default image;
}
