import { type ReactNode, useRef, useState } from 'react';
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { attribute, literal } from '@/core/platform/pageText';
import { usePageEnd } from '@/core/platform/usePageEnd';
import { WebPage } from '@/core/platform/WebPage';
import { useStore } from '@/data/store/useStore';
import { Text } from '@/design-system/basics/Text';
import { BackGuard } from '@/design-system/screens/BackGuard';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { Question } from '@/design-system/sheets/Question';
import { useTheme } from '@/design-system/theme/useTheme';
import { getScreenNameFromUrl } from './digioSteps';

/** How a check on the pages outside has ended: "success", "cancel" or whatever else they say. */
export type DigioEnd = string;

interface Request {
  id: string;
  token: string;
}

interface DigioProps {
  /** Where the pages outside lead in the end. */
  redirect: string;
  logo: string;
  /** Whom the pages ask; the user without it. */
  customer?: string;
  /** That of the build without it. */
  environment?: string;
  /** Hears of each step by its name, for analytics. */
  onStep?: (screen: string) => unknown;
  /** Runs once for each request, when the user sees this screen. */
  onEnd: (status: DigioEnd) => unknown;
  /** The page did not load. */
  onFail: () => unknown;
}

/** Loads the service's script, and hands the request over to it. */
const documentFor = ({ id, token }: Request, { redirect, logo, customer, environment }: DigioProps) => {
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
const digio = new Digio(${literal(options)});
digio.init();
digio.submit(${[id, customer, token].map(literal).join(', ')});
</script></body></html>`;
};

function Check({ request, ...props }: DigioProps & { request: Request }) {
  const [html] = useState(() => documentFor(request, props));
  const { watch } = usePageEnd(props.redirect, (query) => props.onEnd(query.get('status') ?? ''));
  const step = useRef('');
  return (
    <WebPage
      html={html}
      incognito
      bounces={false}
      mediaPlaybackRequiresUserAction={false}
      onFail={() => void props.onFail()}
      onNavigate={({ url }) => {
        const { screenName, updatedScreenRef } = getScreenNameFromUrl(url, step.current);
        if (screenName) {
          step.current = updatedScreenRef;
          props.onStep?.(screenName);
        }
        watch(url);
      }}
    />
  );
}

const Waiting = () => (
  <View style={{ flex: 1, alignItems: 'center', justifyContent: 'center' }}>
    <Text variant="label1" color="grey01_black04">
      Loading digio gateway...
    </Text>
  </View>
);

interface DigioPageProps extends DigioProps {
  title: string;
  /** Nothing while the backend has not opened one. */
  request?: Partial<Request>;
  /** The user means to go. */
  onLeave: () => unknown;
  /** Stands between the header and the page. */
  children?: ReactNode;
}

/** Lets the user show who they are, or sign, on the pages of an outside service. Nobody leaves these by accident. */
export function DigioPage({ title, request, onLeave, children, ...props }: DigioPageProps) {
  const phone = useStore(({ user }) => user.userInfo.phone_number);
  const { screen } = useTheme();
  const [isLeaving, setIsLeaving] = useState(false);
  const customer = props.customer || phone;
  const { id, token } = request ?? {};
  const ask = () => setIsLeaving(true);
  return (
    <View style={{ flex: 1, backgroundColor: screen.black01 }}>
      <BackGuard onBackHandler={ask} />
      <PageHeader title={title} onBack={ask} />
      {children}
      {id && token && customer ? (
        <Check key={id} request={{ id, token }} {...props} customer={customer} />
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
          return onLeave();
        }}
      />
    </View>
  );
}
