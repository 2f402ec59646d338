import type { ComponentType } from 'react';

/** The package's main file would bring what only phones need. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
export const startApp = require('expo/src/launch/registerRootComponent').default as (app: ComponentType) => void;
