/*
 * Draws the head of the home from the first source that has nodes: the copy kept on the device, or
 * else the built-in header. The server's answer then replaces it and is stored for the next start.
 * It is asked for on mounting and again when `is_kyc_complete` changes to or from false; while the
 * entry is still unknown, the user does not count as nameless. Before drawing, the story icon
 * learns whether its story has been watched.
 */
import { useEffect, useState } from 'react';
import { type StyleProp, View, type ViewStyle } from 'react-native';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { useLatest } from '@/core/react/useLatest';
import { equalShare, recordsIn } from '@/core/records';
import { keptAnswer } from '@/core/storage/keptAnswer';
import { Storage } from '@/core/storage/storage';
import { attempt } from '@/core/telemetry/attempt';
import { GET_HEADER_LAYOUT } from '@/data/catalogue/home';
import { ask } from '@/data/graphql/ask';
import { useStore } from '@/data/store/useStore';
import { widget } from '@/design-system/frame/widget';
import type { Gradient, PaddingKey } from '@/design-system/theme/vocabulary';
import { renderPlain } from '@/sdui/core/renderNode';
import { type Patches, patchNodes } from '@/sdui/page/patchNodes';
import { builtInHeader } from './builtInHeader';
import { preloadFeed, preloadStories } from './preload';

export interface HomeHeaderProps {
  /** These two replace the header's own values. */
  px?: PaddingKey;
  gradientColor?: Gradient;
  containerStyle?: StyleProp<ViewStyle>;
}

const STORED = 'homeHeaderLayout';

async function askForHeader(signal: AbortSignal): Promise<readonly LayoutNode[]> {
  const variables = { pageName: 'Home', params: { version: 'v3' } };
  const answer = await ask(GET_HEADER_LAYOUT, variables, { signal });
  const nodes = recordsIn<LayoutNode>(answer?.headerPageLayout?.components);
  // Throwing here keeps an empty answer from being stored or shown, so the header on screen stays.
  if (!nodes.length) throw new Error('the home has no header');
  return nodes;
}

/** The server's header, and until it comes the last one that the device has seen. */
function useHeader() {
  const [nodes, setNodes] = useState(() => {
    const kept = recordsIn<LayoutNode>(keptAnswer(STORED));
    return kept.length ? kept : builtInHeader();
  });
  const load = useLatest(
    askForHeader,
    (answer) => {
      Storage.writeJson(STORED, answer);
      setNodes((held) => equalShare(held, answer));
    },
    { repeats: true },
  );
  // the header greets users by their name, which the identity check brings
  const isNameless = useStore((_, entry) => entry('userInfo.is_kyc_complete') === false);
  // biome-ignore lint/correctness/useExhaustiveDependencies: it is another header then
  useEffect(() => void load(), [isNameless]);
  // The two are started apart, so neither waits for the other and the header waits for none of
  // them.
  useEffect(() => {
    void attempt(preloadFeed);
    void attempt(preloadStories);
  }, []);
  return nodes;
}

/** The head of the home. The stories that it opens are fetched beforehand. */
export const HomeHeader = widget<HomeHeaderProps>(
  'HomeHeader',
  {},
  ({ px, gradientColor, containerStyle }) => {
    const nodes = useHeader();
    const isWatched = useStore(({ localState }) => localState.storyViewed);
    const patches: Patches = { storyIcon: (story) => withAttributes(story, { isWatched }) };
    // Only the first node is drawn, even if the server sends several.
    const [header] = patchNodes(nodes, patches);
    if (!header) return null;
    // A prop that is not given is left out, as an undefined one could hide the header's own value.
    // With `px` "zero" alone, the built-in header loses its "sm" but stays black.
    const own = { ...(px && { px }), ...(gradientColor && { gradientColor }) };
    return <View style={containerStyle}>{renderPlain(withAttributes(header, own), 'header')}</View>;
  },
);
