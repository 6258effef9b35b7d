import { useEffect, useState } from 'react';
import { View } from 'react-native';
import { handleError, isOver } from '@/core/telemetry/errors';
import { NotSent, Refused, refusalIn, Unconfirmed } from '@/data/graphql/outcomes';
import { LoaderLottie } from '@/design-system/basics/lotties';
import { Text } from '@/design-system/basics/Text';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { findUnanswered, followSent, forgetSent } from '@/sdui/kit/followSent';
import { tellDone, tellFailure, unconfirmed } from '@/sdui/kit/tellFailure';
import { thisScreen } from '@/sdui/kit/thisScreen';
import { readPage } from '@/sdui/page/readPage';
import { ServerPage } from '@/sdui/page/ServerPage';
import { NoticePage } from './NoticePage';
import { openPlace, type PlaceToLook, pointTo } from './placesToLook';

// Some pages of the backend carry something out when they are requested, and then tell how it went. Send such a query
// only once, and hand its promise to `OutcomePage` and `tellElsewhere`.

export interface About {
  /** What the user has asked for, such as "withdrawal". */
  name: string;
  /** The message when it was not done, such as "Nothing was withdrawn". */
  nothing: string;
  /** Where the user can see it once it is done. */
  place: PlaceToLook;
  leave: () => unknown;
}

/** Tells the result by a message if the user has left the screen when the answer comes. */
export function tellElsewhere(page: Promise<unknown>, { name, nothing, place }: About): void {
  const screen = thisScreen();
  const lookAt = place.words;
  const words = {
    refused: `Your ${name} was refused, and ${nothing.toLowerCase()}`,
    unconfirmed: unconfirmed(lookAt, `your ${name}`),
    // the answer is a page, and the app cannot tell whether it reports a success
    done: `There is an update on your ${name}. Please check ${lookAt}`,
  };
  const follow = (work: Promise<unknown>) =>
    work.then(
      (answer) => {
        if (screen.isInFront()) return;
        const refusal = refusalIn(answer);
        if (refusal) tellFailure(refusal, words);
        else tellDone({}, words);
      },
      (error: unknown) => {
        if (!screen.isInFront()) tellFailure(error, words);
        else if (error instanceof Unconfirmed && error.late) void follow(error.late);
      },
    );
  void follow(page);
  followSent(page, screen, pointTo(place, `Your ${name} was sent`));
}

/** What the app can tell by itself when the backend's page has not come. */
function explain(error: unknown, { name, nothing, place }: About): [title: string, words: string] {
  if (error instanceof NotSent) return [nothing, 'You seem to be offline.'];
  // only the backend's message tells whether it was done before, so "nothing was done" is not added
  if (error instanceof Refused)
    return error.message ? [`Your ${name} was refused`, error.message] : [nothing, 'Please try again later.'];
  return [
    `Your ${name} is pending`,
    `We could not confirm it yet. Please check ${place.words} before you try again.`,
  ];
}

function Explained({ error, about, page }: { error: unknown } & Pick<OutcomePageProps, 'about' | 'page'>) {
  const { place, leave } = about;
  const [title, words] = explain(error, about);
  const isUnknown = !(error instanceof NotSent || error instanceof Refused);
  const look = () => {
    const sent = findUnanswered(({ outcome }) => outcome === page);
    if (sent) forgetSent(sent);
    leave();
    return openPlace(place);
  };
  const next = isUnknown ? { button: `See ${place.words}`, onNext: look } : { button: 'Done', onNext: leave };
  return <NoticePage title={title} words={words} onBack={leave} {...next} />;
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
  /** The backend's answer to the one request that was sent. */
  page: Promise<unknown>;
  about: About;
  /** The text while the app waits, such as "Locking your coins". */
  waiting: string;
  /** Adds a header with a back button, for pages of the backend that have none. */
  isHeaded?: boolean;
}

/** No placeholder, because the answer is already here. */
const body = { stickyFooterIndex: 1, shimmerType: undefined };

/** Shows the backend's page about the result, or a message of the app when there is no such page. */
export function OutcomePage({ page, about, waiting, isHeaded }: OutcomePageProps) {
  const [outcome, setOutcome] = useState<{ given?: Promise<unknown>; error?: unknown }>();
  useEffect(() => {
    const follow = async (given: Promise<unknown>): Promise<void> => {
      try {
        const answer = await given;
        const isPage = !!readPage(answer)?.nodes.length;
        setOutcome(isPage ? { given } : { error: refusalIn(answer) });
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
  if (outcome && !given) return <Explained error={error} about={about} page={page} />;
  const header = <PageHeader onBack={about.leave} isLast />;
  if (given) return <ServerPage request={{ given }} header={isHeaded && header} body={body} />;
  return (
    <>
      {header}
      <Waiting title={waiting} />
    </>
  );
}
