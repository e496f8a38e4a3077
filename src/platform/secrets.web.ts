import type { Credentials } from './secrets';
import { storage } from './storage';

/** A browser has no safe place for a password: it is gone with the page. */
let held: Credentials | null = null;

export const sessionCredentials = {
  get: async () => held,
  async set(credentials: Credentials) {
    held = credentials;
  },
  async clear() {
    held = null;
  },
};

/** Only the name stays for the next visit. */
export const rememberedSignIn = {
  async get(): Promise<Credentials | null> {
    const username = await storage.read('remembered');
    return username ? { username, password: '' } : null;
  },
  set: ({ username }: Credentials) => storage.write('remembered', username),
  forgetPassword: async () => {},
  clear: async () => void (await storage.remove('remembered')),
};

const codes = new Map<string, string | undefined>();
export const laserCodes = {
  get: async (key: string) => codes.get(key),
  set: async (key: string, code?: string) => void codes.set(key, code),
  clear: async () => codes.clear(),
};
