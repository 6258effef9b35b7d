import { useNavigation, useRoute } from '@react-navigation/native';
import type { NativeStackNavigationProp } from '@react-navigation/native-stack';
import { View } from 'react-native';
import type { Page } from '@/core/layout';
import { own } from '@/core/records';
import { Icon } from '@/design-system/basics/Icon';
import { foundationSamples } from '@/design-system/basics/samples';
import { Text } from '@/design-system/basics/Text';
import { LearnCard } from '@/design-system/cards/LearnCard';
import { cardSamples } from '@/design-system/cards/samples';
import { controlSamples } from '@/design-system/fields/controlSamples';
import { inputSamples } from '@/design-system/fields/samples';
import { financialSamples } from '@/design-system/financial/samples';
import { EnvironmentContext, useThemeName } from '@/design-system/frame/widget';
import { ScreenBody } from '@/design-system/screens/ScreenBody';
import { containerSamples, sheetSamples } from '@/design-system/screens/samples';
import { listSamples, pagerSamples, skeletonSamples, tabSamples } from '@/design-system/slides/samples';
import { themes } from '@/design-system/theme/theme';
import { renderNode } from '@/sdui/core/renderNode';
import { engineSamples, redirectionSamples } from '@/sdui/widgets/samples';

interface Group {
  about: string;
  /** As the server sends them. */
  nodes: readonly Page[];
  /** They lie over the page, where there is room for one theme only. */
  isOverlay?: true;
}

export const groups: Record<string, Group> = {
  foundation: { about: 'Texts, surfaces, icons, pictures, tables and colours', nodes: foundationSamples },
  controls: { about: 'Buttons, pills, badges, choices and fields', nodes: controlSamples },
  inputs: { about: 'Keypad, PIN, codes and messages', nodes: inputSamples },
  containers: { about: 'Sections, screen bodies and countdowns', nodes: containerSamples },
  cards: { about: 'Cards that fold, warn and lead on', nodes: cardSamples },
  lists: { about: 'Long lists', nodes: listSamples },
  pagers: { about: 'Carousels and stories', nodes: pagerSamples },
  tabs: { about: 'Tabs, with and without a header that folds away', nodes: tabSamples },
  sheets: { about: 'Sheets and toasts', nodes: sheetSamples, isOverlay: true },
  skeletons: { about: 'Each screen while it loads', nodes: skeletonSamples },
  financial: { about: 'Net worth, wallet, prices and offers', nodes: financialSamples },
  engine: { about: 'What only pages of the server use', nodes: engineSamples },
  redirection: { about: 'On the way to another app', nodes: redirectionSamples, isOverlay: true },
};

const nameOf = (group: string) => group.charAt(0).toUpperCase() + group.slice(1);
type Params = { GALLERY: { group?: string } | undefined };
const report = (error: unknown, widget: string) => console.error(widget, error);

/** A page of development builds: the widgets in both themes. `/GALLERY?group=controls` shows one group. */
export function Gallery() {
  const navigation = useNavigation<NativeStackNavigationProp<Params>>();
  const { group = '' } = (useRoute().params ?? {}) as { group?: string };
  const shown = own(groups, group);
  const theme = useThemeName();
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
          {shown ? nameOf(group) : 'Design system'}
        </Text>
      </View>
      {shown ? (
        // side by side where there is room
        <View style={{ flexGrow: 1, flexDirection: 'row', flexWrap: 'wrap' }}>
          {(shown.isOverlay ? [theme] : (['dark', 'light'] as const)).map((each) => (
            <EnvironmentContext key={each} value={{ theme: each, report }}>
              <View
                style={{
                  flexGrow: 1,
                  flexBasis: 360,
                  backgroundColor: themes[each].screen.black01,
                  padding: 16,
                  gap: 16,
                }}
              >
                {shown.nodes.map((node, i) => renderNode(node, node.uid ?? i))}
              </View>
            </EnvironmentContext>
          ))}
        </View>
      ) : (
        <View style={{ padding: 16, gap: 12 }}>
          {Object.entries(groups).map(([name, { about }]) => (
            <LearnCard
              key={name}
              title={nameOf(name)}
              subTitle={about}
              onClick={() => navigation.push('GALLERY', { group: name })}
            />
          ))}
        </View>
      )}
    </ScreenBody>
  );
}
