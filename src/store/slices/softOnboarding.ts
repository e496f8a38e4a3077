import { slice } from '../slice';

/** What a newcomer tells about themselves before they have an account. */
const { reducer, on } = slice({ name: '', age: 20, email: '' });

export { reducer as softOnboardingReducer };

export const receiveName = on(
  'INPUT_NAME',
  (name: string) => ({ name }),
  (_, { name }) => ({ name }),
);
export const receiveAge = on(
  'INPUT_AGE',
  (age: number) => ({ age }),
  (_, { age }) => ({ age }),
);
export const receiveEmail = on(
  'INPUT_EMAIL',
  (email: string) => ({ email }),
  (_, { email }) => ({ email }),
);
