import { config } from './config';

export interface RemoteConfig {
  text(key: string): string;
  flag(key: string): boolean;
}

let held: { at: number; values: Record<string, unknown> } | undefined;

/** The operator's settings, at most as old as told. Fails where the build has no service for them. */
export async function fetchRemoteConfig(seconds: number): Promise<RemoteConfig> {
  if (!config.REMOTE_CONFIG) throw new Error('No remote configuration');
  if (!held || Date.now() - held.at >= seconds * 1000) {
    const answer = await fetch(config.REMOTE_CONFIG);
    if (!answer.ok) throw new Error(`The remote configuration answered ${answer.status}`);
    held = { at: Date.now(), values: await answer.json() };
  }
  const { values } = held;
  return { text: (key) => String(values[key] ?? ''), flag: (key) => String(values[key]) === 'true' };
}
