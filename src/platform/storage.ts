import AsyncStorage from '@react-native-async-storage/async-storage';

/** The phone's key-value storage. What is secret belongs into `secrets`. */
export const storage = {
  /** Null when nothing is stored, and also when it cannot be read. */
  read: (key: string) => AsyncStorage.getItem(key).catch(() => null),
  write: (key: string, value: string) => AsyncStorage.setItem(key, value),
  remove: (...keys: string[]) => Promise.all(keys.map((key) => AsyncStorage.removeItem(key))).catch(() => {}),
  /** Removes what ends so, whoever's id it begins with. */
  async removeOfAll(...ends: string[]) {
    const keys = await AsyncStorage.getAllKeys().catch(() => []);
    await storage.remove(...keys.filter((key) => ends.some((end) => key.endsWith(end))));
  },
  /** Reads a value that serves once. */
  async take(key: string) {
    const value = await storage.read(key);
    if (value !== null) await storage.remove(key);
    return value;
  },
  /** Removes everything but these keys. */
  async clear(kept: readonly string[]) {
    const keys = await AsyncStorage.getAllKeys();
    await storage.remove(...keys.filter((key) => !kept.includes(key)));
  },
};
