import values from 'build-environment';

/** The build environment: named texts compiled into the edition's build. */
export const environment: Readonly<Record<string, string | undefined>> = values;
