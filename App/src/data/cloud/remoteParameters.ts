import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { Storage } from '@/core/storage/storage';
import { onSession } from '@/data/session/events';
import { asJson, cloudAnswer } from './request';

/** The service counts installations. The device keeps its own until the user signs out. */
interface Installation {
  fid: string;
  refreshToken: string;
}
const ENTRY = 'cloudInstallation';

// the service describes these requests nowhere: they are those of its own SDK, and name its versions
const sdkVersion = 'w:0.6.4';

const askInstallations = <T>(path: string, body: object, headers = {}) =>
  cloudAnswer<T>(
    `firebaseinstallations.googleapis.com/v1/projects/${calculatedENV('CLOUD_PROJECT')}/installations${path}`,
    JSON.stringify(body),
    { ...asJson, ...headers },
  );

async function register() {
  const { fid, refreshToken, authToken } = await askInstallations<
    Installation & { authToken?: { token: string } }
  >('', {
    // left to the service
    fid: '',
    authVersion: 'FIS_v2',
    appId: calculatedENV('CLOUD_APP_ID'),
    sdkVersion,
  });
  Storage.writeJson(ENTRY, { fid, refreshToken });
  return { fid, token: authToken?.token };
}

async function comeBack({ fid, refreshToken }: Installation) {
  const { token } = await askInstallations<{ token: string }>(
    `/${fid}/authTokens:generate`,
    { installation: { sdkVersion } },
    { Authorization: `FIS_v2 ${refreshToken}` },
  );
  return { fid, token };
}

type Parameters = Readonly<Record<string, string>>;

async function load(): Promise<Parameters> {
  const known = Storage.readJson<Installation>(ENTRY);
  const { fid, token } = await (known ? comeBack(known).catch(register) : register());
  const { entries = {} } = await cloudAnswer<{ entries?: Parameters }>(
    `firebaseremoteconfig.googleapis.com/v1/projects/${calculatedENV('CLOUD_PROJECT')}/namespaces/firebase:fetch`,
    JSON.stringify({
      app_id: calculatedENV('CLOUD_APP_ID'),
      app_instance_id: fid,
      app_instance_id_token: token,
      language_code: 'en-IN',
      sdk_version: '12.0.0',
    }),
    asJson,
  );
  return entries;
}

let loaded: Promise<Parameters> | undefined;
const forget = () => {
  loaded = undefined;
};

/**
 * A parameter that the company has set in the cloud service's console; nothing for one that is not set. They are loaded
 * once a session. Fails when they cannot be loaded; the next call then tries again.
 */
export async function remoteParameter(name: string): Promise<string | undefined> {
  if (!calculatedENV('CLOUD_PROJECT')) return undefined;
  if (!loaded) {
    onSession('ended', forget);
    loaded = load();
    loaded.catch(forget);
  }
  return own(await loaded, name);
}
