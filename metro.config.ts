import { getDefaultConfig } from 'expo/metro-config';
import app from './app.config.ts';

const standard = getDefaultConfig(process.cwd());

interface Built {
  artifacts?: { type: string; source: string; metadata: { isAsync?: boolean } }[];
}

/**
 * A browser compiles a function when it is first called, so a page's first opening is its slowest. With this line it
 * compiles the files that are fetched ahead as they arrive, beside the app. Source maps would be one line off.
 */
async function customSerializer(...bundle: unknown[]) {
  const built = await (standard.serializer.customSerializer as (...args: unknown[]) => Promise<Built>)(...bundle);
  const files = built.artifacts?.some(({ type }) => type === 'map') ? [] : (built.artifacts ?? []);
  for (const file of files) {
    if (file.type === 'js' && file.metadata.isAsync) file.source = `//# allFunctionsCalledOnLoad\n${file.source}`;
  }
  return built;
}

export default {
  ...standard,
  serializer: {
    ...standard.serializer,
    customSerializer: Object.assign(customSerializer, standard.serializer.customSerializer),
  },
  // The build keys are written into the browser's code, which the bundler keeps for the next build: one with other keys
  // must not find it, or a build for customers could carry the switches of the demo.
  cacheVersion: JSON.stringify(app.extra),
};
