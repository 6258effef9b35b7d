/*
 * Collects the sample nodes of the widget families and draws them with the same renderNode that
 * the test uses. The route's group parameter decides what appears: a known group shows its nodes,
 * otherwise a menu of the group names appears. The menu holds no state of its own. A press writes
 * the group into the route, and the render that follows takes the other branch.
 */
import { useNavigation, useRoute } from '@react-navigation/native';
import { ScrollView, View } from 'react-native';
import type { Page } from '@/core/layout';
import { own } from '@/core/records';
import { cardSamples } from '@/design-system/containers/cardSamples';
import {
  listSamples,
  pagerSamples,
  skeletonSamples,
  tabSamples,
} from '@/design-system/containers/pagerSamples';
import { containerSamples, sheetSamples } from '@/design-system/containers/samples';
import { financialSamples } from '@/design-system/financial/samples';
import { Button } from '@/design-system/foundation/Button';
import { controlSamples } from '@/design-system/foundation/controlSamples';
import { foundationSamples } from '@/design-system/foundation/samples';
import { themes } from '@/design-system/foundation/theme';
import { EnvironmentContext } from '@/design-system/foundation/widget';
import { inputSamples } from '@/design-system/inputs/samples';
import { renderNode } from '@/sdui/core/renderNode';
import { engineSamples, redirectionSamples } from '@/sdui/widgets/samples';

/** The widgets' samples by group: nodes as the server sends them. */
export const samples: Record<string, readonly Page[]> = {
  foundation: foundationSamples,
  controls: controlSamples,
  containers: containerSamples,
  cards: cardSamples,
  lists: listSamples,
  pagers: pagerSamples,
  sheets: sheetSamples,
  skeletons: skeletonSamples,
  tabs: tabSamples,
  engine: engineSamples,
  financial: financialSamples,
  inputs: inputSamples,
  redirection: redirectionSamples,
};

/**
 * Swaps the arguments, so that the log line begins with the widget's name.
 */
const report = (error: unknown, widget: string) => console.error(widget, error);

/** A page of development builds: the widgets in both themes. `/GALLERY?group=controls` shows one group. */
export function Gallery() {
  // Both hooks stand before the early return, so that their order is the same for the menu and for
  // a group.
  const { setParams } = useNavigation<{ setParams: (params: { group: string }) => void }>();
  // A route opened without parameters has no params object. The cast checks nothing at run time:
  // the group can be any text from the address.
  const { group } = (useRoute().params ?? {}) as { group?: string };
  const nodes = own(samples, group);
  // The button titles are the keys of samples, so a new group appears in the menu without a change
  // here.
  if (!nodes)
    return (
      <ScrollView contentContainerStyle={{ padding: 16, gap: 12 }}>
        {Object.keys(samples).map((name) => (
          <Button key={name} title={name} onClick={() => setParams({ group: name })} />
        ))}
      </ScrollView>
    );
  // The nodes are drawn twice, each time below an environment with its own theme. The keys can
  // repeat because each theme has its own parent. The background is read from themes directly, as
  // this component stands outside the contexts it provides.
  return (
    <ScrollView>
      {(['dark', 'light'] as const).map((theme) => (
        <EnvironmentContext key={theme} value={{ theme, report }}>
          <View style={{ backgroundColor: themes[theme].screen.black01, padding: 16, gap: 16 }}>
            {nodes.map((node, i) => renderNode(node, node.uid ?? i))}
          </View>
        </EnvironmentContext>
      ))}
    </ScrollView>
  );
}
