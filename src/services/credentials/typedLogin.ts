interface Login {
  email: string;
  password: string;
}
let typed: Login | undefined;

/**
 * The address and password of a new account, typed before the privacy notice is read. They stay in memory until it is
 * accepted, refused or left: nothing writes them down, and no page is given them.
 */
export const typedLogin = {
  keep(login: Login) {
    typed = login;
  },
  forget() {
    typed = undefined;
  },
  /** Gives them once, and for their own address alone. */
  take(email?: string) {
    const login = typed?.email === email ? typed : undefined;
    typed = undefined;
    return login;
  },
};
