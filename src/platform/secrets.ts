import * as SecureStore from 'expo-secure-store';

export interface Credentials {
  username: string;
  password: string;
}

const entry = (key: string, nameAlone = false) => ({
  async get(): Promise<Credentials | null> {
    try {
      const { username, password } = JSON.parse((await SecureStore.getItemAsync(key)) ?? '{}');
      return username && (password || nameAlone) ? { username, password: password ?? '' } : null;
    } catch {
      return null;
    }
  },
  set: (credentials: Credentials) => SecureStore.setItemAsync(key, JSON.stringify(credentials)),
  clear: () => SecureStore.deleteItemAsync(key),
});

/** Name and password of the last sign-in: for signing in by biometry and for asking the service once more. */
export const sessionCredentials = entry('session');
const remembered = entry('remembered', true);
/** What the sign-in page fills in for a customer who wants to be remembered. Each is cleared alone. */
export const rememberedSignIn = {
  ...remembered,
  /** After a new password and after a log-out only the name is left. */
  async forgetPassword() {
    const known = await remembered.get();
    if (known) await remembered.set({ ...known, password: '' });
  },
};

const codes = async (): Promise<Record<string, string>> => {
  try {
    return JSON.parse((await SecureStore.getItemAsync('laserCodes')) ?? '{}');
  } catch {
    return {};
  }
};
/** The codes on the back of ID cards, by the record that each belongs to. */
export const laserCodes = {
  get: async (key: string): Promise<string | undefined> => (await codes())[key],
  /** Without a code, none is kept. */
  async set(key: string, code?: string) {
    const before = await codes();
    if (before[key] === code) return;
    await SecureStore.setItemAsync('laserCodes', JSON.stringify({ ...before, [key]: code }));
  },
  clear: () => SecureStore.deleteItemAsync('laserCodes'),
};
