import { useMemo } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import type { ScreenProps } from '@/core/navigation/routes';
import type { AnyRecord } from '@/core/records';
import { GET_ARTICLES, GET_SUBTOPICS, GET_SUPPORT_TOPICS } from '@/data/catalogue/support';
import { useSignInState } from '@/data/session/signInState';
import { useStore } from '@/data/store/useStore';
import { useServerPage } from '@/sdui/page/useServerPage';
import { HelpPage, tellingInstanceOf } from './HelpPage';
import { helpUser } from './helpUser';

interface TopicsParams {
  /** "us-stocks", "mutual-funds" or "fixed-deposit"; nothing for coins. */
  asset?: string;
}
interface SubtopicsParams extends TopicsParams {
  topicId?: string | number;
}
interface ArticlesParams extends SubtopicsParams {
  subtopicId?: string | number;
  /** Used when there is no topic. */
  secondarySubtopicId?: string | number;
  /** In an address this is a text. */
  hasRequestedSubArticles?: boolean | string;
}

declare module '@/core/navigation/routes' {
  interface Routes {
    SUPPORTTOPICS: TopicsParams & AnyRecord;
    SUPPORTSUBTOPICS: SubtopicsParams & AnyRecord;
    SUPPORTARTICLES: ArticlesParams & AnyRecord;
  }
}

/** Cuts the page off at the part for signing out, which only the profile shows. */
const forMembers = (nodes: readonly LayoutNode[]) => {
  const end = nodes.findIndex(({ attributes }) => attributes?.testId === 'logout');
  return end < 0 ? nodes : nodes.slice(0, end);
};

/** Leaves out the end of the header, which needs a signed-in user. */
const forGuests = (nodes: readonly LayoutNode[]) =>
  nodes.map(
    (node): LayoutNode =>
      node.type === 'header'
        ? {
            ...withAttributes(node, { isRightEmpty: true }),
            subComponents: node.subComponents?.filter((_, i) => i !== 2),
          }
        : node,
  );

/** The topics of the help. */
export function SupportTopics({ route: { params } }: ScreenProps<'SUPPORTTOPICS'>) {
  const { asset = '' } = params ?? {};
  const isSignedIn = useSignInState() === 'signedIn';
  const userData = useStore(helpUser);
  const language = useStore((_, entry) => entry('supportTopicsLang'));
  const page = useServerPage({
    document: GET_SUPPORT_TOPICS,
    variables: { asset, topicsType: asset ? '' : String(language || 'English'), params: { userData } },
  });
  return <HelpPage page={page} asset={asset} select={isSignedIn ? forMembers : forGuests} />;
}

/** The parts of one topic. */
export function SupportSubtopics({ route: { params } }: ScreenProps<'SUPPORTSUBTOPICS'>) {
  const { asset = '', topicId = '' } = params ?? {};
  const userData = useStore(helpUser);
  const page = useServerPage({
    document: GET_SUBTOPICS,
    variables: { topicId: String(topicId), asset, params: { userData } },
  });
  const patches = useMemo(() => tellingInstanceOf(asset), [asset]);
  return <HelpPage page={page} asset={asset} patches={patches} />;
}

/** The articles about one part of a topic. */
export function SupportArticles({ route: { params } }: ScreenProps<'SUPPORTARTICLES'>) {
  const { asset = '', topicId, subtopicId, secondarySubtopicId, hasRequestedSubArticles } = params ?? {};
  const userData = useStore(helpUser);
  const lastSubtopic = useStore(({ support }) => support.subtopicId);
  const instead = Number(secondarySubtopicId) || 0;
  const page = useServerPage({
    document: GET_ARTICLES,
    variables: {
      topicId: Number(topicId) || instead,
      subtopicId: Number(subtopicId) || Number(lastSubtopic) || 0,
      hasRequestedSubArticles: String(hasRequestedSubArticles) === 'true',
      secondarySubtopicId: instead,
      asset,
      params: { userData },
    },
  });
  const patches = useMemo(() => tellingInstanceOf(asset), [asset]);
  return <HelpPage page={page} asset={asset} patches={patches} />;
}
