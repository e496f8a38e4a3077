import { cpSync, existsSync, readFileSync } from 'node:fs';
import { join } from 'node:path';
import { parseEnv } from 'node:util';
import type { ExpoConfig } from 'expo/config';
import { withAndroidManifest, withAndroidStyles, withDangerousMod } from 'expo/config-plugins';

/**
 * What a build is told from outside: every key, permission and native plugin of the app stands here and nowhere else.
 * A key without a value here must come from the environment of the build; secrets always do.
 */
const demo = process.env.DEMO === 'true';
/** Our own scripts always say whether they make a demo. Whoever says nothing may build for the stores. */
const isOurs = process.env.DEMO !== undefined;

/** Keys may also stand in a file that git ignores: an archive begun in Xcode's window knows nothing of a shell's. */
const keyFile = new URL('release.local', import.meta.url);
const kept = isOurs || !existsSync(keyFile) ? {} : parseEnv(readFileSync(keyFile, 'utf8'));
/** A key that stands there without a value isn't given. */
const given = Object.fromEntries(Object.entries(kept).filter(([, value]) => value));
const env: NodeJS.ProcessEnv = { ...given, ...process.env };

/** The values of `ENV`, each with the tenant of the identity provider that it chooses. */
const tenantNames = new Map([
  ['prod', 'PROD'],
  ['pro', 'PROD'],
  ['uat', 'UAT'],
  ['sit', 'DEV'],
  ['dev', 'DEV'],
]);

/** What a build for the stores must not go out with: people would find out when they can't sign in, or can't pay. */
function faults() {
  const tenantName = tenantNames.get(env.ENV ?? '');
  const needed = [
    'ANDROID_PACKAGE',
    'IOS_BUNDLE',
    'ENDPOINT',
    'GATEWAY_CLIENT_SECRET',
    ...(tenantName ? [`OIDC_ISSUER_${tenantName}`, `OIDC_CLIENT_ID_${tenantName}`] : []),
    'NOTIFICATION_SENDER',
    'CALL_CENTER',
    'SERVICE_EMAIL',
    'PLACEHOLDER_EMAIL',
    'STORE_PAGE',
    'REMOTE_CONFIG',
  ];
  const found = needed.filter((key) => !env[key]).map((key) => `${key} is missing.`);
  if (!tenantName) found.unshift(`ENV must be one of ${[...tenantNames.keys()].join(', ')}.`);
  // People would live in another province: each service has codes of its own.
  const places = readFileSync(new URL('src/shared/thaiPlaces.ts', import.meta.url), 'utf8');
  if (places.includes('* Codes of the demo')) found.push("Provinces have the demo's codes: run scripts/addresses.mjs.");
  return found;
}

const isForStores = !isOurs && Boolean(env.ANDROID_PACKAGE || env.IOS_BUNDLE);
const found = isForStores ? faults() : [];
if (found.length > 0) throw new Error(`This build is not ready for the stores (docs/release.md):\n${found.join('\n')}`);

/** What the demo back end serves in place of an outside service. */
const demoAddress = (path: string) => (demo ? `${env.ENDPOINT ?? ''}/demo/${path}` : '');

const tenant = (name: string) => ({
  issuer: env[`OIDC_ISSUER_${name}`] ?? '',
  clientId: env[`OIDC_CLIENT_ID_${name}`] ?? 'varnel-mobile-client',
});

/** How to approve a request to vouch for somebody, on the pages of each bank. */
const bankHelp = (name: string) => env[`BANK_HELP_${name}`] ?? demoAddress(`help/${name}`);

const buildKeys = {
  APP_NAME: 'Varnel',
  /** The demo back end, its test switches and the bench. A build for the stores never sets it. */
  DEMO: demo,
  ENV: env.ENV ?? (demo ? 'dev' : 'uat'),
  /** Base address of the back end, without a slash at its end. A demo build for the browser calls the address it came from. */
  ENDPOINT: env.ENDPOINT ?? '',
  ENDPOINT_WEB: env.ENDPOINT_WEB ?? env.ENDPOINT ?? '',
  ENDPOINT_UPLOAD: env.ENDPOINT_UPLOAD ?? env.ENDPOINT ?? '',
  /** Tells the risk levels of the earlier systems' accounts, to anybody who names one. */
  ACCOUNT_SERVICE: env.ACCOUNT_SERVICE ?? (demo ? `${env.ENDPOINT ?? ''}/account-service` : ''),
  LANGUAGE_LIST: env.LANGUAGE_LIST ?? demoAddress('languages'),
  /** Answers the operator's settings as one JSON record. Without it the app is never closed and demands no update. */
  REMOTE_CONFIG: env.REMOTE_CONFIG ?? demoAddress('remoteConfig'),
  /** Takes the events of analytics, attribution and session recording. Without it none leaves the phone. */
  ANALYTICS: env.ANALYTICS ?? demoAddress('analytics'),
  GATEWAY_CLIENT_ID: env.GATEWAY_CLIENT_ID ?? '798',
  GATEWAY_CLIENT_SECRET: env.GATEWAY_CLIENT_SECRET ?? (demo ? 'demo' : ''),
  GATEWAY_TEST_DATA: env.GATEWAY_TEST_DATA ?? 'dwuw hh zzl xuu ulkwuiphkohwa',
  /** Stands in the earlier systems for customers without an address. */
  PLACEHOLDER_EMAIL: env.PLACEHOLDER_EMAIL ?? '',
  FIREBASE_ANALYTIC_EVENT: env.FIREBASE_ANALYTIC_EVENT ?? 'false',
  /** The tenants of the identity provider. `ENV` chooses among them. */
  OIDC: { prod: tenant('PROD'), uat: tenant('UAT'), dev: tenant('DEV') },
  /** How the app names itself to the retirement planner. */
  P_API_System: env.P_API_SYSTEM ?? (demo ? 'MOBILE' : ''),
  P_API_User: env.P_API_USER ?? (demo ? 'demo' : ''),
  P_API_Password: env.P_API_PASSWORD ?? (demo ? 'demo' : ''),
  NEW_TRANSACTION: env.NEW_TRANSACTION ?? 'true',
  NEW_RISK_QUESTION: env.NEW_RISK_QUESTION ?? '',
  /** "true": an application is handed in without a signature document. */
  NEW_SUBMIT_KYC: env.NEW_SUBMIT_KYC ?? '',
  UXCAM_ACTIVE: env.UXCAM_ACTIVE ?? 'false',
  UXCAM_KEY: env.UXCAM_KEY ?? '',
  STORE_PAGE: env.STORE_PAGE ?? demoAddress('store'),
  /** Pages of this host, and of those below it, are the bank's own. The demo banks live with the back end. */
  KBANK_HOST: env.KBANK_HOST ?? (demo ? '' : 'kasikornbank.com'),
  /** Opens the payment in the app of the other bank. */
  VUD_APP: env.VUD_APP ?? 'vudbank://partner-payment',
  /** Opens the portfolio in the provident fund's own app: the member's reference and the session's token follow. */
  PVD_APP: env.PVD_APP ?? 'varnelpvd://portfolio/',
  /** Plays the video whose id follows. Links of the host's short kind begin as the second key says. */
  VIDEO_PLAYER: env.VIDEO_PLAYER ?? demoAddress('video/'),
  VIDEO_SHORT_LINK_PREFIX: env.VIDEO_SHORT_LINK_PREFIX ?? (demo ? 'https://clip.example/' : ''),
  /** What the identity network is. */
  NDID_HELP: env.NDID_HELP ?? demoAddress('help/NDID'),
  BANK_HELP: {
    GSB: bankHelp('GSB'),
    GHB: bankHelp('GHB'),
    TORVIK: bankHelp('TORVIK'),
    BBL: bankHelp('BBL'),
    BAY: bankHelp('BAY'),
    KKP: bankHelp('KKP'),
    TTB: bankHelp('TTB'),
    VUD: bankHelp('VUD'),
    KBANK: bankHelp('KBANK'),
    KTB: bankHelp('KTB'),
  },
  /** Where customers show their passport. */
  OFFICE_STREET: {
    thai: env.OFFICE_STREET_TH ?? (demo ? '123 ถนนตัวอย่าง แขวงตัวอย่าง กรุงเทพมหานคร 10000' : ''),
    english: env.OFFICE_STREET_EN ?? (demo ? '123 Example Road, Bangkok 10000' : ''),
  },
  CALL_CENTER: env.CALL_CENTER ?? '02 000 0000',
  /** The same number as it is written abroad. */
  CALL_CENTER_INTERNATIONAL: env.CALL_CENTER_INTERNATIONAL ?? '+66 2 000 0000',
  NOTIFICATION_SENDER: env.NOTIFICATION_SENDER ?? 'no-reply@example.com',
  SERVICE_EMAIL: env.SERVICE_EMAIL ?? 'service@example.com',
};

export type BuildKeys = typeof buildKeys;

/** Other apps that this one opens: phones tell only of those that are asked for by name. */
const otherApps = [buildKeys.VUD_APP, buildKeys.PVD_APP].map((address) => address.split(':')[0] ?? '');

/** The stores take each number once, and only a higher one. */
const build = env.BUILD_NUMBER ?? '1';

/** Firebase's files, by which push messages arrive. A build without them works, and gets none. */
const androidServices = env.GOOGLE_SERVICES_JSON || undefined;
const iosServices = env.GOOGLE_SERVICES_PLIST || undefined;

/** What iOS says when it asks for something, in the language of the phone. */
const reasons = {
  NSFaceIDUsageDescription: ['Sign in with your face instead of your password.', 'เข้าสู่ระบบด้วยใบหน้าแทนการใส่รหัสผ่าน'],
  NSCameraUsageDescription: [
    'Take photos of your documents and your face to verify your identity.',
    'ถ่ายภาพเอกสารและใบหน้าของท่านเพื่อยืนยันตัวตน',
  ],
  NSPhotoLibraryUsageDescription: [
    'Choose photos of your documents and save payment codes.',
    'เลือกภาพถ่ายเอกสาร และบันทึก QR Code สำหรับชำระเงิน',
  ],
  NSPhotoLibraryAddUsageDescription: ['Save the QR Code of a payment.', 'บันทึก QR Code สำหรับชำระเงิน'],
};
const [english, thai] = [0, 1].map((place) =>
  Object.fromEntries(Object.entries(reasons).map(([key, texts]) => [key, texts[place]])),
);

const config: ExpoConfig = {
  name: buildKeys.APP_NAME,
  slug: 'zolm-mobile',
  scheme: 'zolmapp',
  version: env.APP_VERSION ?? '1.0.0',
  orientation: 'portrait',
  icon: './src/assets/brand/app-icon.png',
  // Without English among them, whoever has Thai as a second language would be asked in Thai.
  locales: { en: { ios: english }, th: { ios: thai } },
  userInterfaceStyle: 'light',
  ios: {
    bundleIdentifier: env.IOS_BUNDLE ?? 'com.example.zolm',
    buildNumber: build,
    // Apple asks at each upload. The app encrypts only what it sends, and by the phone's own means.
    config: { usesNonExemptEncryption: false },
    googleServicesFile: iosServices,
    supportsTablet: true,
    // Pages are laid out once, for the width that they start with.
    requireFullScreen: true,
    infoPlist: {
      'UISupportedInterfaceOrientations~ipad': [
        'UIInterfaceOrientationPortrait',
        'UIInterfaceOrientationPortraitUpsideDown',
      ],
      ...english,
      LSApplicationQueriesSchemes: otherApps,
    },
  },
  android: {
    package: env.ANDROID_PACKAGE ?? 'com.example.zolm',
    versionCode: Number(build),
    adaptiveIcon: { foregroundImage: './src/assets/brand/android-icon.png', backgroundColor: '#0091DA' },
    googleServicesFile: androidServices,
    permissions: ['INTERNET', 'ACCESS_NETWORK_STATE', 'POST_NOTIFICATIONS', 'USE_BIOMETRIC', 'CAMERA'],
    blockedPermissions: [
      // Expo adds it for its developers' tools: it lets an app lie over all others.
      'android.permission.SYSTEM_ALERT_WINDOW',
      // Nothing is read among the photos: whoever chooses one hands it over.
      'android.permission.READ_MEDIA_VISUAL_USER_SELECTED',
    ],
    // A new phone that gets the old one's data would pass for a confirmed one. Pictures of ID cards are among them, too.
    allowBackup: false,
  },
  web: { bundler: 'metro', output: 'single', favicon: './src/assets/brand/app-icon.png', lang: 'th' },
  plugins: [
    // Only photos are taken: no sound, no bar codes.
    ['expo-camera', { microphonePermission: false, recordAudioAndroid: false, barcodeScannerEnabled: false }],
    'expo-font',
    'expo-secure-store',
    ['expo-image-picker', { microphonePermission: false }],
    // Android would draw the icon of the app as a white square.
    [
      'expo-notifications',
      { icon: './src/assets/brand/notification.png', color: '#0091DA', defaultChannel: 'messages' },
    ],
    // Firebase's pods can be linked in no other way.
    ['expo-build-properties', { ios: { useFrameworks: 'dynamic' } }],
    // It fails unless both files are there.
    ...(androidServices && iosServices ? ['@react-native-firebase/app'] : []),
    // Payment codes are only added to the photos: nothing is read there.
    ['expo-media-library', { granularPermissions: [] }],
    ['expo-splash-screen', { image: './src/assets/brand/splash.png', imageWidth: 180, backgroundColor: '#0091DA' }],
  ],
  // Each page of the browser build loads what it needs and no more, however many pages there are.
  experiments: { chunking: { mode: 'granular' } },
  extra: buildKeys,
};

/** Android tells only of the apps that are asked for here. iOS has them in its list above. */
const askingForOtherApps = withAndroidManifest(config, (project) => {
  const intent = otherApps.map((scheme) => ({
    action: [{ $: { 'android:name': 'android.intent.action.VIEW' } }],
    data: [{ $: { 'android:scheme': scheme } }],
  }));
  project.modResults.manifest.queries.push({ intent });
  return project;
});

/** The app is always light. By the phone's dark theme Android would write white on its white pages. */
const alwaysLight = withAndroidStyles(askingForOtherApps, (project) => {
  const theme = project.modResults.resources.style?.find(({ $ }) => $.name === 'AppTheme');
  if (theme) theme.$.parent = 'Theme.AppCompat.Light.NoActionBar';
  return project;
});

/** Android's viewer reads the legal documents from the app's own files. On iOS they come with the bundle. */
export default withDangerousMod(alwaysLight, [
  'android',
  (project) => {
    const { projectRoot, platformProjectRoot } = project.modRequest;
    const assets = join(platformProjectRoot, 'app/src/main/assets/legal');
    cpSync(join(projectRoot, 'src/shared/legal'), assets, { recursive: true });
    return project;
  },
]);
