/*
 * Builds Expo's configuration out of environment variables, the version of the package and fixed
 * texts. The exported function first reads the settings, then spreads them over `extra` for the
 * app's own code, the sections for Android, iOS and the web, and the options of the plugins. The
 * permission texts take two ways: the English ones go to the plugins as the default, and all three
 * languages go through `toLocale` into `locales`. The fonts and the build number don't depend on
 * settings, so they are worked out once, when the module loads.
 */
import type { ExpoConfig } from 'expo/config';
import { version } from './package.json';

/**
 * An empty variable counts as a missing one, because `||` passes over it where `??` would keep it.
 * A line such as "NAME=" in the .env file therefore gives the default, and the result is always a
 * string.
 */
const setting = (name: string, value = '') => process.env[name] || value;
/**
 * For values whose absence means something: undefined vanishes when the configuration is written
 * as JSON, while an empty text would stay in it as a value.
 */
const optional = (name: string) => process.env[name] || undefined;
/**
 * Only exactly "1" and "true" switch something on; "TRUE", "yes" or a missing variable leave it
 * off.
 */
const isOn = (name: string) => ['1', 'true'].includes(setting(name));

/**
 * One colour behind the splash picture and the Android icon, and for the notifications, so that
 * they change together.
 */
const BRAND = '#1b5672';

// The stores take only a higher number than the last.
const buildNumber = version.split('.').reduce((sum, part) => sum * 1000 + Number(part), 0);

/** The first screen's fonts lie in the installed app: no start reads them from files. */
const fontFiles = {
  'Roboto-Regular': 'roboto/400Regular/Roboto_400Regular.ttf',
  'Roboto-Medium': 'roboto/500Medium/Roboto_500Medium.ttf',
  'Roboto-Bold': 'roboto/700Bold/Roboto_700Bold.ttf',
  'TitilliumWeb-Regular': 'titillium-web/400Regular/TitilliumWeb_400Regular.ttf',
  'TitilliumWeb-SemiBold': 'titillium-web/600SemiBold/TitilliumWeb_600SemiBold.ttf',
  'TitilliumWeb-Bold': 'titillium-web/700Bold/TitilliumWeb_700Bold.ttf',
};

/**
 * The plugin for fonts takes a different form for each platform. Android gets these entries whole,
 * and the family name given here is the one that styles must use. iOS gets the bare paths, and
 * there a font goes by the name stored inside its file, so the keys of `fontFiles` have to match
 * those names for one style to work on both.
 */
const fonts = Object.entries(fontFiles).map(([fontFamily, file]) => ({
  fontFamily,
  // Each weight is a family of its own, whose texts ask for no other weight.
  fontDefinitions: [{ path: `node_modules/@expo-google-fonts/${file}`, weight: 400 }],
}));

/** Why iOS asks for each permission. Android has its own words. */
const permissions = {
  en: {
    calendar: 'Events that you choose are added to your calendar.',
    camera: 'The camera takes the photos and videos and reads the codes that you use in the app.',
    contacts: 'People that you choose are added to your contacts.',
    microphone: 'The microphone records the sound of the videos that you film for a web page.',
    photos: 'You can attach photos from your library to what you send to the university.',
    position:
      'Your position shows what is near you on the campus map, and goes with your messages to the university when you attach it.',
    savedPhotos: 'Pictures that you save are added to your photos.',
  },
  es: {
    calendar: 'Los eventos que elijas se añaden a tu calendario.',
    camera: 'La cámara hace las fotos y los vídeos y lee los códigos que usas en la aplicación.',
    contacts: 'Las personas que elijas se añaden a tus contactos.',
    microphone: 'El micrófono graba el sonido de los vídeos que haces para una página web.',
    photos: 'Puedes adjuntar fotos de tu fototeca a lo que envías a la universidad.',
    position:
      'Tu ubicación muestra lo que tienes cerca en el mapa del campus y acompaña a tus mensajes a la universidad cuando la adjuntas.',
    savedPhotos: 'Las imágenes que guardas se añaden a tus fotos.',
  },
  ca: {
    calendar: "Els esdeveniments que triïs s'afegeixen al teu calendari.",
    camera: "La càmera fa les fotos i els vídeos i llegeix els codis que fas servir a l'aplicació.",
    contacts: "Les persones que triïs s'afegeixen als teus contactes.",
    microphone: 'El micròfon enregistra el so dels vídeos que fas per a una pàgina web.',
    photos: 'Pots adjuntar fotos de la teva fototeca al que envies a la universitat.',
    position:
      "La teva ubicació mostra què tens a prop al mapa del campus i acompanya els teus missatges a la universitat quan l'adjuntes.",
    savedPhotos: "Les imatges que deses s'afegeixen a les teves fotos.",
  },
};

/**
 * iOS 17 and later read the key for full access to the calendar, earlier ones the plain key, so
 * both carry the same sentence. The parameter has the type of the English texts: a language that
 * lacks one of them fails the type check. A new permission needs its text in each language and its
 * key here.
 */
const toLocale = (texts: typeof permissions.en) => ({
  ios: {
    NSCalendarsFullAccessUsageDescription: texts.calendar,
    NSCalendarsUsageDescription: texts.calendar,
    NSCameraUsageDescription: texts.camera,
    NSContactsUsageDescription: texts.contacts,
    NSLocationWhenInUseUsageDescription: texts.position,
    NSMicrophoneUsageDescription: texts.microphone,
    NSPhotoLibraryAddUsageDescription: texts.savedPhotos,
    NSPhotoLibraryUsageDescription: texts.photos,
  },
});

// The settings are read at each call: the .env file may be loaded after this one.
export default (): ExpoConfig => {
  // Used twice below: as the app's own URL scheme, and as the host of the https links that Android
  // opens in the app. For the latter, `autoVerify` makes Android look for a statement on that host
  // which names the app.
  const APP_DOMAIN = setting('APP_DOMAIN', 'zizazerorov');
  const MYAPP_NAME = setting('MYAPP_NAME', 'MIRT');
  // Serves as the Android package and as the iOS bundle identifier. Stores and phones know an app
  // by it, so another value makes another app, installed beside the first.
  const MYAPP_ID = setting('MYAPP_ID', 'com.mirt.qumosuite.app');
  // The map's library fails without a key; with one that isn't known the map only stays empty.
  const GOOGLE_MAPS_API_KEY = setting('GOOGLE_MAPS_API_KEY', 'none');

  /** What the app's code reads, through App/platform/BuildConfig. */
  const extra = {
    APP_DOMAIN,
    MYAPP_ID,
    APP_CONFIG_KEY: setting('APP_CONFIG_KEY'),
    APP_CONFIG_SECRET_KEY: setting('APP_CONFIG_SECRET_KEY'),
    ENVIRONMENT: setting('ENVIRONMENT', 'production'),
    API_ENDPOINT: setting('API_ENDPOINT'),
    COGNITO_REGION: setting('COGNITO_REGION', 'eu-central-1'),
    COGNITO_USER_POOL: setting('COGNITO_USER_POOL'),
    COGNITO_WEB_CLIENT: setting('COGNITO_WEB_CLIENT'),
    COGNITO_IDENTITY_POOL: setting('COGNITO_IDENTITY_POOL'),
    SAML_PROVIDER: setting('SAML_PROVIDER'),
    SAML_DOMAIN: setting('SAML_DOMAIN'),
    SAML_REDIRECT: setting('SAML_REDIRECT', 'redirect'),
    SAML_LOGOUT: setting('SAML_LOGOUT', 'logout'),
    USER_POOL_ENDPOINT: optional('USER_POOL_ENDPOINT'),
    IDENTITY_POOL_ENDPOINT: optional('IDENTITY_POOL_ENDPOINT'),
    SDK_SIGNIN_PASSWORD: optional('SDK_SIGNIN_PASSWORD'),
    MAP_DATA: {
      tags: [
        'library',
        'installation',
        'transport',
        'parking',
        'technologicalsupport',
        'event',
        'sportsfacility',
        'accommodation',
        'publicservice',
        'restaurant',
      ],
    },
    MAP_TILES: optional('MAP_TILES'),
    SDK: isOn('SDK'),
    HUAWEI: isOn('HUAWEI'),
  };

  // Both platforms get the same build number, in which each later part of the version fills three
  // digits: 2.3.4 gives 2 * 1000 + 3 = 2003, then 2003 * 1000 + 4 = 2003004. A part must therefore
  // stay below 1000, and a suffix as in "2.3.4-beta" would give NaN. The text for saving photos
  // stands in `infoPlist` because none of the plugins is given it. Where a plugin gets `false` for
  // a permission, its text is left out, so iOS can't ask for it. The microphone is for iOS alone:
  // Android has it blocked and `recordAudioAndroid` off.
  return {
    name: MYAPP_NAME,
    slug: 'campus-app',
    version,
    scheme: APP_DOMAIN,
    icon: './App/Assets/app/icon.png',
    orientation: 'default',
    extra,
    // English is among them: iOS takes any of these languages for a phone whose own one is missing.
    locales: { en: toLocale(permissions.en), es: toLocale(permissions.es), ca: toLocale(permissions.ca) },
    android: {
      package: MYAPP_ID,
      versionCode: buildNumber,
      adaptiveIcon: { foregroundImage: './App/Assets/app/icon-front.png', backgroundColor: BRAND },
      // The dialogs for events and photos do without the first three; the last belongs to the developers' tools.
      blockedPermissions: ['READ_CALENDAR', 'WRITE_CALENDAR', 'RECORD_AUDIO', 'SYSTEM_ALERT_WINDOW'].map(
        (name) => `android.permission.${name}`,
      ),
      intentFilters: [
        {
          action: 'VIEW',
          autoVerify: true,
          data: [{ scheme: 'https', host: APP_DOMAIN }],
          category: ['BROWSABLE', 'DEFAULT'],
        },
      ],
      googleServicesFile: optional('GOOGLE_SERVICES_FILE'),
    },
    ios: {
      bundleIdentifier: MYAPP_ID,
      appleTeamId: optional('APPLE_TEAM_ID'),
      buildNumber: String(buildNumber),
      supportsTablet: true,
      requireFullScreen: true,
      userInterfaceStyle: 'automatic',
      config: { usesNonExemptEncryption: false },
      infoPlist: {
        LSApplicationQueriesSchemes: ['whatsapp'],
        NSPhotoLibraryAddUsageDescription: permissions.en.savedPhotos,
      },
    },
    web: { name: MYAPP_NAME, lang: 'en', bundler: 'metro', output: 'single', favicon: './App/Assets/app/favicon.png' },
    plugins: [
      ['expo-splash-screen', { image: './App/Assets/app/splash.png', imageWidth: 160, backgroundColor: BRAND }],
      ['expo-notifications', { icon: './App/Assets/app/notification.png', color: BRAND, defaultChannel: 'default' }],
      ['expo-secure-store', { faceIDPermission: false }],
      ['expo-calendar', { calendarPermission: permissions.en.calendar, remindersPermission: false }],
      ['expo-contacts', { contactsPermission: permissions.en.contacts }],
      [
        'expo-image-picker',
        {
          cameraPermission: permissions.en.camera,
          photosPermission: permissions.en.photos,
          microphonePermission: permissions.en.microphone,
        },
      ],
      [
        'expo-camera',
        {
          cameraPermission: permissions.en.camera,
          microphonePermission: permissions.en.microphone,
          recordAudioAndroid: false,
        },
      ],
      [
        'expo-location',
        {
          locationWhenInUsePermission: permissions.en.position,
          locationAlwaysAndWhenInUsePermission: false,
          locationAlwaysPermission: false,
          locationFullAccuracyPermission: false,
          motionUsagePermission: false,
        },
      ],
      ['react-native-maps', { androidGoogleMapsApiKey: GOOGLE_MAPS_API_KEY, iosGoogleMapsApiKey: GOOGLE_MAPS_API_KEY }],
      [
        'expo-font',
        {
          android: { fonts },
          ios: { fonts: fonts.flatMap(({ fontDefinitions }) => fontDefinitions.map(({ path }) => path)) },
        },
      ],
      './plugins/withOpening',
      './plugins/withKeptConstructors',
      './plugins/withReleaseSigning',
      './plugins/withSharedFiles',
      './plugins/withoutPageCamera',
    ],
  };
};
