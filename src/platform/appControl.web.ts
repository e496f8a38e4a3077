/** Without what the address asked for once, such as the link that started the app. */
const restart = () => location.replace(location.pathname);

export const appControl = { restart: async () => restart(), exit: restart, hideSplash() {} };
