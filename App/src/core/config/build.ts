// The names of these two variables must be written out: an export replaces them in the code by their values.
const api = process.env.EXPO_PUBLIC_API || globalThis.location?.origin || 'http://127.0.0.1:4010';
const given = JSON.parse(process.env.EXPO_PUBLIC_SETTINGS || '{}') as Partial<Settings>;

/** Every address of a backend that serves the whole app from one origin, as the sandbox does. */
export const addressesAt = (origin: string) => ({
  ASSET_CLASS_IMAGE_URL: `${origin}/halcyra-static-assets/`,
  ASSET_URL: `${origin}/halcyra-static-assets`,
  CRYPTO_BASE_URL: origin,
  DIGIO_LOGO_URL: `${origin}/halcyra-static-assets/assets/logo.png`,
  DIGIO_PROCESSING_URL: `${origin}/processing`,
  DIGIO_REDIRECT_URL: `${origin}/done`,
  DIGIO_SDK_URL: `${origin}/digio.js`,
  FD_API_URL: origin,
  /** Serves the pictures outside the folder of `ASSET_URL`, such as "/public/coins/btc.png". */
  FILE_HOST_URL: origin,
  HELP_CENTRE_ORIGIN: origin,
  LM_CLIENT_API_URL: origin,
  MF_DIGIO_LOGO_URL: `${origin}/halcyra-static-assets/assets/mf_logo.png`,
  /** Must end in "/auth": that is how an answer of the authentication service is known. */
  OV_AUTH_API_URL: `${origin}/auth`,
  OV_CLIENT_API_URL: origin,
  OV_CLIENT_SOCKET: origin.replace(/^http/, 'ws'),
  OV_INDIAN_STOCKS_AUTH_API_URL: `${origin}/ie`,
  OV_INDIAN_STOCKS_CLIENT_API_URL: origin,
  OV_INDIAN_STOCKS_SOCKET: origin.replace(/^http/, 'ws'),
  OV_MUTUAL_FUNDS_CLIENT_API_URL: origin,
  OV_MUTUAL_FUNDS_CLIENT_SECURE_ACTION_API_URL: origin,
  OV_US_STOCKS_CLIENT_API_URL: origin,
  PINCODE_LOOKUP_API_URL: origin,
  PING_FALLBACK_URL: `${origin}/health`,
  PING_PRIMARY_URL: `${origin}/health`,
  SUPERAPP_BASE_URL: origin,
  TICKET_PORTAL_URL: origin,
  US_BROKER_DISCLOSURES_URL: `${origin}/disclosures/`,
  US_STOCKS_HELP_CENTRE_ORIGIN: origin,
  US_STOCKS_PEP_ARTICLE_URL: `${origin}/articles/pep`,
  US_STOCKS_PEP_SUPPORT_ARTICLE_URL: `${origin}/articles/pep-support`,
  VANTOR_WEB_ORIGIN: origin,
  WEB_LINK_PREFIX: `${origin}/in`,
});

/**
 * Accounts with outside services. An empty one turns its service off. Those that begin with "local" are the sandbox's,
 * which stands in for some of the services.
 */
const accounts = {
  /** Domains of the app's short links, without a scheme. */
  ATTRIBUTION_LINK_DOMAIN: 'go.orvanta.example',
  DYNAMIC_LINK_DOMAIN: 'link.orvanta.example',
  /** The people whom a browser offers to invite, for it has no contacts of its own. */
  BROWSER_CONTACTS: 'local',
  BUGSNAG_API_KEY_ANDROID: 'local',
  BUGSNAG_API_KEY_IOS: 'local',
  /** The project that holds the cloud documents and remote parameters. */
  CLOUD_PROJECT: 'local',
  CLOUD_API_KEY: 'local',
  CLOUD_APP_ID: 'local',
  CRYPTO_AMPLITUDE_FALLBACK_KEY: 'local-coins',
  CRYPTO_AMPLITUDE_ID: 'local-coins',
  CRYPTO_CLEVERTAP_ID: 'local-crypto',
  GOOGLE_IOS_CLIENT_ID: 'local',
  GOOGLE_WEB_CLIENT_ID: 'local',
  IE_CLEVERTAP_ID: 'local-stocks',
  MF_AMPLITUDE_ID: 'local-funds',
  MF_CLEVERTAP_ID: 'local-funds',
  NEW_RELIC_APP_TOKEN: 'local',
  SPRIG_KEY: 'local',
  ZENDESK_ANDROID_KEY: 'local',
  ZENDESK_IOS_KEY: 'local',
};

const development = {
  ...addressesAt(api),
  ...accounts,

  /** "ENABLED" makes a build that can be pointed at each of the built-in environments. */
  BUILDCOMBINED: '',
  /** "RELEASE" in production. */
  APP_BUILD_IN_MODE: 'STAGE',
  /** "uat" sends the asset classes' queries to `SUPERAPP_BASE_URL`. */
  ENV: '',
  /** "production" in production. */
  DIGIO_ENV: 'sandbox',

  // parts of an address by which a test backend is recognised: the address of production has none of them
  LOAD_TEST_MARKER: '-1box.',
  STAGE_MARKER: '-stage.',
  UAT_MARKER: '-uat.',

  /**
   * The address of the video site's player, to which the id of a video is added. In production
   * "https://www.youtube.com/embed/".
   */
  VIDEO_PLAYER_URL: `${api}/embed/`,

  /** Where a development build fetches contract notes of Indian stocks; no other build does. */
  CONTRACT_NOTE_API_URL: '',

  // names of cloud documents and remote parameters
  DIGIO_CONFIG: 'digio_config',
  GRAPHQL_CLIENT_CONFIG: 'graphql_client',
  MAINTENANCE_BOTTOMSHEET: 'maintenance_sheet',
  MAINTENANCE_SCREEN: 'maintenance_screen',
  MF_GATEWAY: 'mf_gateway',
  MF_USERS_TABLE: 'mf_users',
  WARNINGS_COLLECTION: 'fe_warnings',

  /** Deciphers `CRYPTO_AMPLITUDE_ENCIPHERED_KEY`. */
  CONFIG_CIPHER_KEY: '',
  CRYPTO_AMPLITUDE_ENCIPHERED_KEY: '',
};

export type SettingKey = keyof typeof development;
export type Settings = Readonly<Record<SettingKey, string>>;

const noAccounts = Object.fromEntries(Object.keys(accounts).map((name) => [name, '']));

/**
 * The settings that the build was given. The others get values with which the app runs beside the sandbox. Only a build
 * without any settings has the sandbox's accounts: an app that people use must tell nothing to a service that the
 * company has not named.
 */
export const build: Settings = {
  ...development,
  ...(Object.keys(given).length > 0 && noAccounts),
  ...given,
};
