import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { useEffect, useLayoutEffect, useState } from 'react';
import { View } from 'react-native';
import type { TypedNode } from '@/core/layout';
import { box, note, text } from '@/core/nodes';
import { type AnyRecord, own } from '@/core/records';
import { attempt } from '@/core/telemetry/attempt';
import { entries, removeEntries, setEntries } from '@/data/store/entries';
import { Icon } from '@/design-system/basics/Icon';
import { Text } from '@/design-system/basics/Text';
import { LearnCard } from '@/design-system/cards/LearnCard';
import type { Samples } from '@/design-system/frame/samples';
import { EnvironmentContext } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { themes } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import { renderNode } from '@/sdui/core/renderNode';
import { fetchWidgets } from '@/sdui/kit/registries';
import { sampleFiles } from './sampleFiles';

interface Group {
  titles: readonly string[];
  nodes: readonly TypedNode[];
  state: AnyRecord;
  isOverlay: boolean;
}

/** The group of a sample: its area, or its folder of the design system. All others belong to the engine. */
const folderOf = (path: string) => /^(?:design-system|features)\/([^/]+)/.exec(path)?.[1] ?? 'engine';

const section = ({ title, about, nodes }: Samples) =>
  box(
    { gap: 20, pt: 'md', pb: 'lg' },
    box({ gap: 4 }, text(title, { variant: 'header3', weight: 800 }), note(about)),
    ...nodes,
  );

function grouped(): Record<string, Group> {
  const found: Record<string, Samples[]> = {};
  for (const [path, samples] of Object.entries(sampleFiles)) {
    const name = samples.group ?? folderOf(path);
    found[name] = [...(found[name] ?? []), samples];
  }
  const byTitle = (a: Samples, b: Samples) => a.title.localeCompare(b.title);
  return Object.fromEntries(
    Object.entries(found)
      .sort(([a], [b]) => a.localeCompare(b))
      .map(([name, samples]) => {
        const sorted = samples.sort(byTitle);
        const group = {
          titles: sorted.map(({ title }) => title),
          nodes: sorted.map(section),
          state: Object.assign({}, ...sorted.map(({ state }) => state)),
          isOverlay: sorted.some(({ isOverlay }) => isOverlay),
        };
        return [name, group];
      }),
  );
}

export const groups = grouped();

/** Writes the entries that samples need, and removes them with the samples. True once they are there. */
function useEntries(wanted: AnyRecord) {
  const [areThere, setThere] = useState(false);
  useLayoutEffect(() => {
    const held = entries();
    const missing = Object.entries(wanted).filter(([key]) => !Object.hasOwn(held, key));
    setEntries(Object.fromEntries(missing));
    setThere(true);
    return () => removeEntries(missing.map(([key]) => key));
  }, [wanted]);
  return areThere;
}

/** Loads the files with the widgets of the samples. True once they are there. */
function useWidgets(nodes: readonly TypedNode[]) {
  const [areThere, setThere] = useState(false);
  useEffect(() => void attempt(() => fetchWidgets(nodes).then(() => setThere(true))), [nodes]);
  return areThere;
}

const report = (error: unknown, widget: string) => console.error(widget, error);

function Shown({ nodes, state, isOverlay }: Group) {
  const { theme } = useTheme();
  const hasEntries = useEntries(state);
  const hasWidgets = useWidgets(nodes);
  if (!hasEntries || !hasWidgets) return null;
  return (
    // side by side where there is room
    <View style={{ flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap' }}>
      {(isOverlay ? [theme] : (['dark', 'light'] as const)).map((each) => (
        <EnvironmentContext key={each} value={{ theme: each, report }}>
          <View
            style={{
              flexGrow: 1,
              flexShrink: 1,
              flexBasis: 360,
              backgroundColor: themes[each].screen.black01,
              padding: 16,
              gap: 16,
            }}
          >
            {nodes.map((node, i) => renderNode(node, node.uid ?? i))}
          </View>
        </EnvironmentContext>
      ))}
    </View>
  );
}

const nameOf = (group: string) => group.charAt(0).toUpperCase() + group.slice(1);
type Params = { GALLERY: { group?: string } | undefined };

/** A page of development builds: the widgets in both themes. `/GALLERY?group=controls` shows one group. */
export function Gallery() {
  const navigation = useNavigation<NativeStackNavigationProp<Params>>();
  const { group = '' } = (useRoute().params ?? {}) as { group?: string };
  const shown = own(groups, group);
  const leave = () => {
    const isOverIndex = navigation.getState().routes.at(-2)?.name === 'GALLERY';
    if (isOverIndex) navigation.goBack();
    else navigation.replace('GALLERY');
  };
  return (
    <ScreenBody stickyHeaderIndex={1}>
      <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12, padding: 16 }}>
        {shown && <Icon name="left_arrow_white" accessibilityLabel="All groups" isPadding onClick={leave} />}
        <Text variant="title1" weight={800} renderAs="h1">
          {shown ? nameOf(group) : 'Gallery'}
        </Text>
      </View>
      {shown ? (
        <Shown {...shown} />
      ) : (
        <View style={{ padding: 16, gap: 12 }}>
          {Object.entries(groups).map(([name, { titles }]) => (
            <LearnCard
              key={name}
              title={nameOf(name)}
              subTitle={titles.join(', ')}
              onClick={() => navigation.push('GALLERY', { group: name })}
            />
          ))}
        </View>
      )}
    </ScreenBody>
  );
}
