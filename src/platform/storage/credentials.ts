import { deleteItemAsync, getItemAsync, setItemAsync, WHEN_UNLOCKED_THIS_DEVICE_ONLY } from 'expo-secure-store';

export interface Credentials {
  email: string;
  password: string;
}

const key = 'credentials';

/** The last sign-in, in the system's safe, so that nobody has to type it again. */
export const saveCredentials = (credentials: Credentials) => setItemAsync(key, JSON.stringify(credentials), { keychainAccessible: WHEN_UNLOCKED_THIS_DEVICE_ONLY });

export async function loadCredentials(): Promise<Credentials | undefined> {
  const text = await getItemAsync(key);
  return text ? (JSON.parse(text) as Credentials) : undefined;
}

export const forgetCredentials = () => deleteItemAsync(key);
