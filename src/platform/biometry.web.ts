import { demoOption } from './demo';

export type Sensor = 'FaceID' | 'TouchID' | true | null;

/** A browser has no sensor. A demo build can be given one that recognises everybody: `?biometry=FaceID`. */
const given = demoOption('biometry') as Sensor;

export const biometry = {
  built: async (): Promise<Sensor> => given,
  sensor: async (): Promise<Sensor> => given,
  confirm: async (_reason: string, _cancel: string) => given !== null,
};
