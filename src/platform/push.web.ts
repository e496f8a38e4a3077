import { demoOption, onDemo } from './demo';

export type PushData = Record<string, unknown> & { type?: string };

let waiting: PushData[] = [];

/** A browser gets its push messages from the bench. */
export const push = {
  register: async (): Promise<string | null> => 'browser',
  async subscribe(_topic: string) {},
  async unsubscribe(_topic: string) {},
  watch({ received, opened }: Record<'received' | 'opened', (data: PushData) => void>) {
    return onDemo('push', ({ data, how }) => {
      if (how === 'background') waiting.push(data);
      else (how === 'opened' ? opened : received)(data);
    });
  },
  async missed(wanted: (data: PushData) => boolean) {
    const missed = waiting.filter(wanted);
    waiting = [];
    return missed;
  },
  async first(): Promise<PushData | null> {
    return JSON.parse(demoOption('push') ?? 'null');
  },
};
