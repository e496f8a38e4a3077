import type { Credentials } from '@/store/slices/session';

/** A browser has no safe place for a password: it is gone with the page. */
const entry = () => {
  let held: Credentials | null = null;
  return {
    get: async () => held,
    async set(credentials: Credentials) {
      held = credentials;
    },
    async clear() {
      held = null;
    },
  };
};

export const sessionCredentials = entry();
export const rememberedSignIn = entry();
