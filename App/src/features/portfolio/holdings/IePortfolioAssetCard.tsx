import { View } from 'react-native';
import { readChange } from '@/core/money/change';
import { ChangeFigure } from '@/design-system/basics/ChangeFigure';
import { CoinIcon } from '@/design-system/basics/CoinIcon';
import { Text } from '@/design-system/basics/Text';
import { isGiven } from '@/design-system/financial/kit/figures';
import { RowFigures } from '@/design-system/financial/kit/RowFigures';
import { widget } from '@/design-system/frame/widget';
import { HoldingCard, type HoldingProps, headingOf } from './HoldingCard';

/** `footerValue3` is shown above the percentage, so there is no caption for it. */
export type IePortfolioAssetCardProps = Omit<
  HoldingProps,
  'earnFooter' | 'footerLabel3' | 'percentChangeLabel'
>;

/** One of the user's Indian shares. */
export const IePortfolioAssetCard = widget<IePortfolioAssetCardProps>('IePortfolioAssetCard', {}, (card) => {
  const { coinIcon, coinSymbol, footerLabel1, footerLabel2, footerValue3 } = card;
  const change = readChange(card.percentChange);
  return (
    <HoldingCard
      name={card.coinName}
      heading={{
        ...headingOf(card, card.amount),
        logo: (
          <CoinIcon
            src={coinIcon}
            alt={coinSymbol}
            size={coinIcon ? 'md' : 'lg'}
            hasBackground={!!coinIcon}
          />
        ),
      }}
      gain={change}
      right={
        <RowFigures>
          {isGiven(footerValue3) && (
            <Text variant="label1" weight={700}>
              {footerValue3}
            </Text>
          )}
          <ChangeFigure variant="value4" weight={700} change={change} />
        </RowFigures>
      }
      footer={
        (footerLabel1 || footerLabel2) && (
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: 12 }}>
            <Pair label={footerLabel2} value={card.footerValue2} />
            <Pair label={footerLabel1} value={card.footerValue1} />
          </View>
        )
      }
      below={card.children}
      onClick={card.onClick}
    />
  );
});

const Pair = ({ label = '', value }: { label?: string; value?: string | number }) => (
  <View style={{ flexDirection: 'row', gap: 4 }}>
    <Text variant="label1" weight={700} color="grey01_black04">
      {label}
    </Text>
    {isGiven(value) && (
      <Text variant="label1" weight={700}>
        {value}
      </Text>
    )}
  </View>
);
