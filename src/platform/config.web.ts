import type { BuildKeys } from '../../app.config';

/** The build keys of `app.config.ts`. The bundler writes the app's configuration in place of the variable. */
export const config = JSON.parse(process.env.APP_MANIFEST ?? '{}').extra as BuildKeys;
