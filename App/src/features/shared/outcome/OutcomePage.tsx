import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { handleError, isOver } from '@/core/telemetry/errors';
import { NotSent, Refused, Unconfirmed } from '@/data/graphql/outcomes';
import { Button } from '@/design-system/basics/Button';
import { Icon } from '@/design-system/basics/Icon';
import { LoaderLottie } from '@/design-system/basics/lotties';
import { Message } from '@/design-system/basics/Message';
import { Text } from '@/design-system/basics/Text';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { tellDone, tellFailure } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { readPage } from '@/sdui/page/readPage';
import { ServerPage } from '@/sdui/page/ServerPage';
import type { PageRequest } from '@/sdui/page/useServerPage';

// Some of the backend's pages carry something out as they are asked for, and then tell of it. Whoever sends such a
// query does so once, and hands its promise to these.

export interface About {
  /** Such as "withdrawal". */
  name: string;
  /** What is said when it was not done: "Nothing was withdrawn". */
  nothing: string;
  /** Where it stands once it is done: "your orders". */
  lookAt: string;
  /** Leads there. */
  look?: () => unknown;
  leave: () => unknown;
}

/** For a user who does not see the screen of now any more when the answer comes. */
export function tellElsewhere(page: Promise<unknown>, { name, nothing, lookAt }: About): void {
  const screen = thisScreen();
  const words = {
    refused: `Your ${name} was refused, and ${nothing.toLowerCase()}`,
    unconfirmed: `We could not confirm your ${name}. Please look at ${lookAt} before you try again`,
    // the answer is a page, and only its reader learns how it went
    done: `We have an answer about your ${name}. Please look at ${lookAt}`,
  };
  const follow = (work: Promise<unknown>) =>
    work.then(
      () => {
        if (!screen.isInFront()) tellDone({}, words);
      },
      (error: unknown) => {
        if (!screen.isInFront()) tellFailure(error, words);
        else if (error instanceof Unconfirmed && error.late) void follow(error.late);
      },
    );
  void follow(page);
}

/** What the app itself knows of it, without a page of the backend. */
function explain(error: unknown, { name, nothing, lookAt }: About): [title: string, words: string] {
  if (error instanceof NotSent) return [nothing, 'You seem to be offline.'];
  // it may have been done before, which only the backend's words tell
  if (error instanceof Refused)
    return error.message ? [`Your ${name} was refused`, error.message] : [nothing, 'Please try again later.'];
  return [
    `Your ${name} is pending`,
    `We could not confirm it yet. Please look at ${lookAt} before you try again.`,
  ];
}

function Explained({ error, about }: { error: unknown; about: About }) {
  const { lookAt, look, leave } = about;
  const [title, words] = explain(error, about);
  const isUnknown = !(error instanceof NotSent || error instanceof Refused);
  return (
    <FormScreen
      header={<PageHeader onBack={leave} isLast />}
      footer={
        isUnknown && look ? (
          <Button title={`Look at ${lookAt}`} isButtonFluid onClick={look} />
        ) : (
          <Button title="Done" isButtonFluid onClick={leave} />
        )
      }
      isCenter
    >
      <Message
        picture={<Icon name="circled_info_white" size="xxl" />}
        title={title}
        words={words}
        isHeading
      />
    </FormScreen>
  );
}

const Waiting = ({ title }: { title: string }) => (
  <View style={{ alignItems: 'center', gap: 24, paddingTop: 64 }}>
    <Text variant="header3" weight={800} textAlign="center" renderAs="h1">
      {title}
    </Text>
    <LoaderLottie />
  </View>
);

interface OutcomePageProps {
  document: PageRequest['document'];
  /** What it has been answered, or will be. */
  page: Promise<unknown>;
  about: About;
  /** Said meanwhile: "Locking your coins". */
  waiting: string;
  /** The backend's page has no way back of its own. */
  isHeaded?: boolean;
}

/** The answer is here, so there is no outline to be shown first. */
const body = { stickyFooterIndex: 1, shimmerType: undefined };

/** The backend's page about what it has done, or in its place what the app knows. */
export function OutcomePage({ document, page, about, waiting, isHeaded }: OutcomePageProps) {
  const [outcome, setOutcome] = useState<{ given?: Promise<unknown>; error?: unknown }>();
  useEffect(() => {
    const follow = async (given: Promise<unknown>): Promise<void> => {
      try {
        const isPage = !!readPage(await given)?.nodes.length;
        setOutcome(isPage ? { given } : {});
      } catch (error) {
        if (isOver(error)) return;
        handleError(error);
        setOutcome({ error });
        if (error instanceof Unconfirmed && error.late) await follow(error.late);
      }
    };
    void follow(page);
  }, [page]);

  const { given, error } = outcome ?? {};
  if (outcome && !given) return <Explained error={error} about={about} />;
  const header = <PageHeader onBack={about.leave} isLast />;
  if (given)
    return (
      <ServerPage request={{ document, variables: {}, given }} header={isHeaded && header} body={body} />
    );
  return (
    <>
      {header}
      <Waiting title={waiting} />
    </>
  );
}
