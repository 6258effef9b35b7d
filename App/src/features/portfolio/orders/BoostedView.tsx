/*
 * Draws the parts of the orders screen that deal with borrowed money: the switch between the two
 * modes, a scrolling page of layout nodes, and the two exit sheets. A sheet is mounted only when
 * its layout node exists, and a store entry decides whether it is open. Code elsewhere can
 * therefore open a sheet by setting its entry, and closing the sheet writes false there.
 */
import type { ReactNode } from 'react';
import { ScrollView, View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { setEntries } from '@/data/store/entries';
import { useStore } from '@/data/store/useStore';
import { Pills } from '@/design-system/basics/Pills';
import { ScrolledContext } from '@/design-system/screens/scrolled';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { space } from '@/design-system/theme/spacing';
import { renderNode } from '@/sdui/core/renderNode';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { type Boosted, EXIT, EXITED } from './useBoosted';

/**
 * These words are button labels, React keys and the values that the current mode is compared with.
 * The orders screen also tests for 'Boosted' and starts with 'Spot', so a word that changes here
 * must change there too.
 */
export const modes = ['Spot', 'Boosted'] as const;

/** Two buttons that switch between orders with the user's own money and orders with borrowed money. */
export const BoostSwitch = ({ mode, onMode }: { mode: string; onMode: (mode: string) => void }) => (
  <View style={{ flexDirection: 'row', gap: 16, paddingHorizontal: space(4), paddingTop: space(4) }}>
    {modes.map((each) => (
      <View key={each} style={{ flex: 1 }}>
        <Pills
          label={each}
          variant="senary"
          size="md"
          isFluid
          isBorder
          isActive={each === mode}
          onClick={onMode}
        />
      </View>
    ))}
  </View>
);

interface BoostedViewProps {
  nodes: readonly LayoutNode[];
  /** Shown when there are no such orders. */
  empty: ReactNode;
}

/**
 * The context tells the content that a scroll view already surrounds it, as OrderRows does when it
 * drops its flex of 1.
 */
export const BoostedView = ({ nodes, empty }: BoostedViewProps) => (
  <ScrollView
    showsVerticalScrollIndicator={false}
    contentContainerStyle={{ padding: space(4), paddingBottom: space(14) }}
  >
    <ScrolledContext value>
      {nodes.length ? (
        <View style={{ gap: 8 }}>
          <LayoutNodes nodes={nodes} />
        </View>
      ) : (
        empty
      )}
    </ScrolledContext>
  </ScrollView>
);

function Sheet({ entry, content }: { entry: string; content: LayoutNode | undefined }) {
  // A missing entry counts as closed, because only the exact value true opens the sheet.
  const isOpen = useStore((_, read) => read(entry) === true);
  return (
    <BottomSheet isVisible={isOpen} onClose={() => setEntries({ [entry]: false })}>
      {renderNode(content, 'content')}
    </BottomSheet>
  );
}

export const BoostSheets = ({ exitSheet, exitedSheet }: Boosted) => (
  <>
    {exitSheet && <Sheet entry={EXIT} content={exitSheet} />}
    {exitedSheet && <Sheet entry={EXITED} content={exitedSheet} />}
  </>
);
