import { registerRootComponent } from 'expo';
import type { ComponentType } from 'react';
import { followTimeZone } from './timeZone';

export function startApp(app: ComponentType) {
  followTimeZone();
  registerRootComponent(app);
}
