import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { goBack } from '@/core/navigation/navigation';
import { askForCheck } from '@/core/platform/camera';
import { attribute, literal } from '@/core/platform/pageText';
import { usePageEnd } from '@/core/platform/usePageEnd';
import { WebPage } from '@/core/platform/WebPage';
import { useOnReturn } from '@/core/react/focus';
import { useAnswer } from '@/core/react/useAnswer';
import { attempt } from '@/core/telemetry/attempt';
import { logService } from '@/core/telemetry/log';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { Question } from '@/design-system/sheets/Question';
import { themes } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { LoadFailed } from '@/sdui/page/LoadFailed';
import { getScreenNameFromUrl } from './digioSteps';

/** A request for an identity check or a signature, which the backend has created at the service. */
export interface DigioRequest {
  id?: string;
  token?: string;
}

interface PageProps {
  /** The address that the service opens at the end. */
  redirect: string;
  logo: string;
  /** The customer's id at the service. Without it, the user's phone number is sent. */
  customer?: string;
  /** The service's environment. Without it, the one of this build. */
  environment?: string;
}

/** Message from the page when the service's script could not be loaded. Without it the page would just stay white. */
const NO_SCRIPT = 'no script';

/** The document that loads the service's script, and passes the request to it. */
const documentFor = ({ id, token }: DigioRequest, { redirect, logo, customer, environment }: PageProps) => {
  const options = {
    environment: environment ?? calculatedENV('DIGIO_ENV'),
    is_redirection_approach: true,
    redirect_url: redirect,
    theme: { primaryColor: '#000000', secondaryColor: '#ffffff' },
    logo,
  };
  return `<!doctype html>
<html><head><meta name="viewport" content="width=device-width, initial-scale=1">
<script src=${attribute(calculatedENV('DIGIO_SDK_URL'))}></script></head>
<body><script>
if (typeof Digio === 'undefined') ReactNativeWebView.postMessage('${NO_SCRIPT}');
else {
  const digio = new Digio(${literal(options)});
  digio.init();
  digio.submit(${[id, customer, token].map(literal).join(', ')});
}
</script></body></html>`;
};

/** Shown while the page loads. It is white in both themes, like the page that follows. */
const Waiting = () => (
  <View
    style={{
      flex: 1,
      alignItems: 'center',
      justifyContent: 'center',
      backgroundColor: themes.light.screen.black01,
    }}
  >
    <Text theme="light" variant="label1" color="grey01_black04">
      Loading digio gateway...
    </Text>
  </View>
);

interface DigioPageProps extends PageProps {
  title: string;
  /**
   * Creates a request at the backend. It is called again each time the user comes back, because the old request may
   * have expired.
   */
  open: () => Promise<DigioRequest>;
  /**
   * Called with the end that the outside pages report: "success", "cancel" or another word. It runs when the user sees
   * this screen, and again if they come back to it, because nothing is left to do here.
   */
  onEnd: (status: string, request: DigioRequest) => unknown;
  /** The user has confirmed that they want to leave. */
  onLeave: () => unknown;
  /** The tenant for the analytics events about each step. Without it none are logged. */
  tenant?: string;
  /** Shown between the header and the page. */
  children?: ReactNode;
}

/**
 * Lets the user show who they are, or sign, on the pages of an outside service. Before the user leaves, they are asked
 * whether they mean it.
 */
export function DigioPage({ title, open, onEnd, onLeave, tenant, children, ...props }: DigioPageProps) {
  const phone = useStore(({ user }) => user.userInfo.phone_number);
  const { screen } = useTheme();
  const [visit, setVisit] = useState(1);
  const {
    value: request = {},
    hasFailed,
    retry,
  } = useAnswer(`visit ${visit}`, async () => {
    await attempt(askForCheck);
    const created = await open();
    if (!created.id || !created.token) throw new Error('there is no request for the service');
    return created;
  });
  const { watch, isOver } = usePageEnd(props.redirect, (query) => onEnd(query.get('status') ?? '', request));
  useOnReturn(() => {
    if (!isOver) setVisit(visit + 1);
  });

  const log = (name: string) => {
    if (tenant) logService({ name: 'Digio Event', tenant, allProperties: { screen: name } });
  };
  const step = useRef('');
  const follow = (url: string) => {
    const { screenName, updatedScreenRef } = getScreenNameFromUrl(url, step.current);
    if (screenName) {
      step.current = updatedScreenRef;
      log(screenName);
    }
    watch(url);
  };

  const [isStuck, setIsStuck] = useState(false);
  const [isLeaving, setIsLeaving] = useState(false);
  const ask = () => setIsLeaving(true);
  const { id, token } = request;
  const customer = props.customer || phone;
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      <BackGuard onBackHandler={ask} />
      <PageHeader title={title} onBack={ask} />
      {children}
      {hasFailed ? (
        <LoadFailed onRetry={retry} />
      ) : isStuck ? (
        <LoadFailed onRetry={() => setIsStuck(false)} />
      ) : id && token && customer ? (
        <WebPage
          key={`${id} ${token}`}
          isCheck
          html={documentFor(request, { ...props, customer })}
          incognito
          bounces={false}
          placeholder={<Waiting />}
          onFail={goBack}
          onMessage={(text) => text === NO_SCRIPT && setIsStuck(true)}
          onNavigate={({ url }) => follow(url)}
        />
      ) : (
        <Waiting />
      )}
      <Question
        isOpen={isLeaving}
        title="Are you sure?"
        words="Please confirm to go back"
        yes="YES"
        no="CANCEL"
        onNo={() => setIsLeaving(false)}
        onYes={() => {
          setIsLeaving(false);
          log('Digio Closed');
          return onLeave();
        }}
      />
    </View>
  );
}
