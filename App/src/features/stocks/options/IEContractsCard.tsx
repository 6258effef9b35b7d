/*
 * Shows one option contract as a pressable row with a name, one chosen figure, a side and a
 * change. A press opens a bottom sheet that repeats the contract with its price, and Buy or Sell
 * there closes the sheet and pushes the order page with the contract. The open state belongs to
 * each card, so the rows of a list open their sheets independently.
 */
import { useState } from 'react';
import { View } from 'react-native';
import type { JsonRecord } from '@/core/layout';
import { own } from '@/core/records';
import { Badge } from '@/design-system/basics/Badge';
import { Button } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import type { TextColour } from '@/design-system/theme/vocabulary';
import { runAction } from '@/sdui/kit/runAction';
import { IEAssetChip } from './IEAssetChip';

/**
 * The figures arrive ready to show; nothing here parses or rounds them. The defaults of the widget
 * replace undefined values only, not null.
 */
export interface IEContractsCardProps {
  name?: string;
  /** "Call" or "Put". */
  badgeLabel?: string;
  /** Which figure the row shows: "Price", or else the open interest. */
  priceType?: string;
  /**
   * Includes the currency sign. The sheet shows it whichever figure the row has.
   */
  price?: string;
  /**
   * Shown in the row for every `priceType` other than 'Price', also when none is given.
   */
  oi?: number | string;
  /**
   * Has no sign of its own for a screen reader, so the label puts a word before it: 0.42 in
   * `marketDown` is read as "Down 0.42".
   */
  chngPer?: string;
  /** Tells whether `chngPer` is a gain or a loss. */
  textColor?: TextColour;
  /** The change with its sign. */
  percentChange?: number | string;
  /** The contract as the exchange names it. The order page gets all of it. */
  symObj?: JsonRecord;
}

/** What the colours mean, in words for screen readers. */
const directions = { marketUp: 'Up ', marketDown: 'Down ' };

/** An option contract. A press asks whether to buy or to sell it. */
export const IEContractsCard = widget<IEContractsCardProps>(
  'IEContractsCard',
  {},
  ({ name = 'NA', badgeLabel = 'Call', price = '', oi = '0.00', chngPer = '0.00', ...card }) => {
    // White is not among `directions`, so without a colour the change is read out with neither
    // "Up" nor "Down".
    const { symObj, textColor = 'white' } = card;
    const [isOpen, setOpen] = useState(false);
    // Serves both buttons, which differ just in the `tradeType` that the order page receives.
    const trade = (tradeType: 'Buy' | 'Sell') => {
      // Pushing a page does not reset `isOpen`, so without this the sheet could still be open when
      // the user comes back to the list.
      setOpen(false);
      // `page` in here names the order page, while 'DYNAMIC' below names the screen that shows it.
      const params = { page: 'IE_FNO_TRADE', assetType: 'FNO', details: { symObj }, tradeType };
      return runAction('pushPostConsolidatingStateIdentifiers', { page: 'DYNAMIC', params });
    };
    // The sheet stands beside the card and not inside it, since a press on its buttons that
    // bubbled up to the card would set `isOpen` again.
    return (
      <>
        <Card role="button" radius="zero" py="xs" gap={4} onClick={() => setOpen(true)}>
          <View style={{ flexDirection: 'row' }}>
            <View style={{ width: '70%' }}>
              <Text variant="value4" weight={700}>
                {name}
              </Text>
            </View>
            <View style={{ width: '30%' }}>
              <Text variant="value4" weight={700} textAlign="right">
                {card.priceType === 'Price' ? price : oi}
              </Text>
            </View>
          </View>
          <View style={ends}>
            <Badge variant="generic">{badgeLabel}</Badge>
            <Text
              variant="label2"
              weight={700}
              textAlign="right"
              color={textColor}
              accessibilityLabel={(own(directions, textColor) ?? '') + chngPer}
            >
              {chngPer}
            </Text>
          </View>
        </Card>
        <BottomSheet isVisible={isOpen} onClose={() => setOpen(false)} accessibilityLabel={name}>
          <View style={{ gap: 8 }}>
            <View style={ends}>
              <Text variant="title1" weight={700} flexShrink={1}>
                {name}
              </Text>
              <Text variant="title1" weight={700}>
                {price}
              </Text>
            </View>
            <View style={ends}>
              <Text variant="value4" weight={700} color="grey01_black04">
                {[badgeLabel, symObj?.expiry].filter(Boolean).join(' - ')}
              </Text>
              <IEAssetChip percentChange={card.percentChange} />
            </View>
            <View style={{ flexDirection: 'row', gap: 12, marginTop: 16 }}>
              <View style={{ flex: 1 }}>
                <Button title="Buy" isButtonFluid onClick={() => trade('Buy')} />
              </View>
              <View style={{ flex: 1 }}>
                <Button title="Sell" variant="quaternary" isButtonFluid onClick={() => trade('Sell')} />
              </View>
            </View>
          </View>
        </BottomSheet>
      </>
    );
  },
);

/**
 * Shared by the rows that push their two children to opposite edges. It may stand below the widget
 * because it is read only on drawing, and `as const` keeps the literal types that a style needs.
 */
const ends = {
  flexDirection: 'row',
  justifyContent: 'space-between',
  alignItems: 'center',
  gap: 12,
} as const;
