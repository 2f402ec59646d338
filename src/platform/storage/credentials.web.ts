import type { Credentials } from './credentials';

// A page has no safe place for a password. The browser's own password manager fills the form.
export const saveCredentials = async (_credentials: Credentials) => {};
export const loadCredentials = async (): Promise<Credentials | undefined> => undefined;
export const forgetCredentials = async () => {};
