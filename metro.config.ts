import { getDefaultConfig } from 'expo/metro-config';
import app from './app.config.ts';

const standard = getDefaultConfig(process.cwd());

interface Built {
  artifacts?: { type: string; source: string; metadata: { isAsync?: boolean; modulePaths?: string[] } }[];
}

interface Graph {
  transformOptions: { platform: string; dev: boolean };
  dependencies: Map<string, { inverseDependencies: Iterable<string> }>;
}

/** Every start waits for the first file of the browser build. It does without these, however much the app grows. */
const comesLater = [
  /react-native-web[\\/].+[\\/](Animated|VirtualizedList)[\\/]/,
  /node_modules[\\/]dayjs[\\/]/,
  /src[\\/]store[\\/]slices[\\/](?!(biometric|global|navigation|session|settings)\.)/,
];

function keepFirstFileSmall({ artifacts = [] }: Built, { dependencies }: Graph) {
  const first = artifacts.flatMap(({ metadata }) => (metadata.isAsync ? [] : (metadata.modulePaths ?? [])));
  const isStray = (path: string) => comesLater.some((each) => each.test(path));
  const ways = first
    .filter(isStray)
    .flatMap((path) =>
      [...(dependencies.get(path)?.inverseDependencies ?? [])]
        .filter((from) => first.includes(from) && !isStray(from))
        .map((from) => `${from} brings ${path}`),
    );
  if (ways.length > 0) throw new Error(`The first file of the browser build must stay small:\n${ways.join('\n')}`);
}

/**
 * A browser compiles a function when it is first called, so a page's first opening is its slowest. With this line it
 * compiles the files that are fetched ahead as they arrive, beside the app. Source maps would be one line off.
 */
async function customSerializer(...bundle: unknown[]) {
  const built = await (standard.serializer.customSerializer as (...args: unknown[]) => Promise<Built>)(...bundle);
  const graph = bundle[2] as Graph;
  const { platform, dev } = graph.transformOptions;
  // Another configuration builds the app with the pieces of a phone, or another app.
  if (platform === 'web' && !dev && !process.env.EXPO_OVERRIDE_METRO_CONFIG) keepFirstFileSmall(built, graph);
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
