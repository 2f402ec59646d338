import type { ComponentType } from 'react';

/** The main file of the package would bring along what only phones need. */
// eslint-disable-next-line @typescript-eslint/no-require-imports
export const startApp = require('expo/src/launch/registerRootComponent').default as (app: ComponentType) => void;
