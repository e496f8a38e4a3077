/** Without the link or the message that started the app: they serve once. */
function restart() {
  const address = new URL(location.href);
  for (const once of ['link', 'push']) address.searchParams.delete(once);
  address.hash = '';
  location.replace(address);
}

export const appControl = { restart: async () => restart(), exit: restart, hideSplash() {} };
