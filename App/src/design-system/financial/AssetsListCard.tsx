import { type ComponentType, useEffect, useEffectEvent, useState } from 'react';
import { View } from 'react-native';
import { equalShare } from '@/core/records';
import { Card, type CardProps } from '@/design-system/basics/Card';
import { GenericBadge, type GenericBadgeProps } from '@/design-system/basics/GenericBadge';
import { Gradient } from '@/design-system/basics/Gradient';
import { Pills, type PillsProps } from '@/design-system/basics/Pills';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { TogglePill, type TogglePillProps } from '@/design-system/fields/TogglePill';
import { widget } from '@/design-system/frame/widget';
import { TabBar } from '@/design-system/tabs/TabBar';
import { type Margins, space } from '@/design-system/theme/spacing';
import { fade } from '@/design-system/theme/theme';
import { useTheme } from '@/design-system/theme/useTheme';
import type { IconName, PillVariant } from '@/design-system/theme/vocabulary';
import { AssetCard, type AssetCardProps } from './AssetCard';

export interface AssetsListCardProps extends Margins {
  /** One for each tab: its label, its icon, and further properties of its pill. */
  tabHeader: readonly PillsProps[];
  /** The assets of each tab. A tab without any is not offered. */
  tabBody: readonly (readonly AssetCardProps[])[];
  title?: string;
  titleProps?: TextProps;
  subTitle?: string;
  subTitleProps?: TextProps;
  badgeTitle?: string;
  badgeProps?: GenericBadgeProps;
  activePillVariant?: PillVariant;
  inActivePillVariant?: PillVariant;
  /** The tabs share the width. */
  fluidTabBar?: boolean;
  togglePillProps?: TogglePillProps;
  disableGradient?: boolean;
  /** Properties for all assets. The properties of a single asset win over them. */
  assetCardCommonProps?: AssetCardProps;
  CustomAssetCard?: ComponentType<AssetCardProps>;
  ctaLabel?: string;
  ctaPillVariant?: PillVariant;
  ctaProps?: PillsProps;
  wrapperProps?: CardProps;
  /** Reaches over the side padding of the page. */
  hasFullWidth?: boolean;
  onTabClick?: (tab: PillsProps) => unknown;
  onPillClick?: (chosen: { index: number; label: string }) => unknown;
  onCtaClick?: (tab: number) => unknown;
}

/** A section of the market: tabs, and the assets of the open one. */
export const AssetsListCard = widget<AssetsListCardProps>(
  'AssetsListCard',
  { required: ['tabHeader', 'tabBody'], missingMessage: 'Error in AssetsListCard' },
  ({ tabHeader, tabBody, fail, m, mx, my, mt, mr, mb, ml, ...props }) => {
    const filled = tabHeader.flatMap(({ label, icon }, i) =>
      (label || icon) && tabBody[i]?.length ? [i] : [],
    );
    const [first] = filled;
    const [open, setOpen] = useState(first);
    const [given, setGiven] = useState({ tabHeader, tabBody });
    const now = equalShare(given, { tabHeader, tabBody });
    if (now !== given) {
      setGiven(now);
      setOpen(first);
    }
    const report = useEffectEvent(() => fail('without assets'));
    useEffect(() => {
      if (first === undefined) report();
    }, [first]);
    if (open === undefined) return null;

    const Row = props.CustomAssetCard ?? AssetCard;
    return (
      <View style={{ marginHorizontal: props.hasFullWidth === false ? 0 : -space(4) }}>
        <Card
          color="black_blue"
          px="sm"
          py="xl"
          radius="xl"
          gap={space(4)}
          {...props.wrapperProps}
          {...{ m, mx, my, mt, mr, mb, ml }}
        >
          <Heading {...props} />
          <Tabs {...props} tabHeader={tabHeader} filled={filled} open={open} onOpen={setOpen} />
          <View style={{ gap: space(2) }}>
            {tabBody[open]?.map((asset, i) => (
              <Row key={asset.coinSymbol ?? i} {...props.assetCardCommonProps} {...asset} />
            ))}
          </View>
          {!!props.ctaLabel && (
            <Pills
              // its arrow is black in both themes
              theme="dark"
              label={props.ctaLabel}
              variant={props.ctaPillVariant ?? 'tertiary'}
              icon="right_arrow_black"
              iconPosition="right"
              iconSize="xxs"
              {...props.ctaProps}
              onClick={() => props.onCtaClick?.(open)}
            />
          )}
        </Card>
      </View>
    );
  },
);

type Part = Omit<AssetsListCardProps, 'tabHeader' | 'tabBody'>;

const Heading = ({ title = '', subTitle = '', badgeTitle, ...props }: Part) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
    <View style={{ flex: 1, flexDirection: 'row', alignItems: 'baseline', gap: 4 }}>
      <Text variant="header4" weight={700} {...props.titleProps}>
        {title}
      </Text>
      <Text
        variant="label2"
        color="grey01_black04"
        weight={700}
        numberOfLines={1}
        flexShrink={1}
        {...props.subTitleProps}
      >
        {subTitle}
      </Text>
    </View>
    {!!badgeTitle && (
      <GenericBadge
        title={badgeTitle}
        radius="xs"
        color="white_white"
        backgroundColor="purple01"
        {...props.badgeProps}
      />
    )}
  </View>
);

interface TabsProps extends Part, Pick<AssetsListCardProps, 'tabHeader'> {
  /** The tabs that have assets, by their place among all. */
  filled: readonly number[];
  open: number;
  onOpen: (tab: number) => void;
}

function Tabs({
  tabHeader,
  filled,
  open,
  onOpen,
  fluidTabBar: isFluid,
  togglePillProps,
  ...props
}: TabsProps) {
  const ground = useTheme().card.black_blue;
  const { activePillVariant = 'primary', inActivePillVariant = 'secondary' } = props;
  const pill = (tab: number) => {
    const { icon, ...own } = tabHeader[tab] ?? {};
    const isOpen = tab === open;
    return (
      <Pills
        variant={isOpen ? activePillVariant : inActivePillVariant}
        icon={icon ? ((isOpen ? icon : `${icon}_grey`) as IconName) : undefined}
        iconSize="xxs"
        iconSameForLight
        isActive={false}
        isFluid={isFluid}
        {...own}
        onClick={undefined}
      />
    );
  };
  const toggled = (chosen: string | { label: string }) => {
    const label = typeof chosen === 'string' ? chosen : chosen.label;
    return props.onPillClick?.({ index: togglePillProps?.labels?.indexOf(label) ?? -1, label });
  };
  return (
    <View style={{ flexDirection: 'row', alignItems: 'center', gap: 8 }}>
      <View style={{ flex: 1, marginRight: isFluid || togglePillProps?.labels?.length ? 0 : -space(4) }}>
        <TabBar
          index={filled.indexOf(open)}
          onSelect={(place) => {
            const tab = filled[place] ?? open;
            onOpen(tab);
            props.onTabClick?.(tabHeader[tab] ?? {});
          }}
          isFluid={isFluid}
          contentStyle={{ gap: 8, paddingRight: isFluid ? 0 : 30 }}
          tabs={filled.map((tab) => ({
            key: String(tab),
            name: tabHeader[tab]?.label ?? '',
            label: pill(tab),
          }))}
        />
        {!isFluid && !props.disableGradient && (
          <View
            style={{ position: 'absolute', top: 0, bottom: 0, right: 0, width: 30, pointerEvents: 'none' }}
          >
            <Gradient colours={[fade(ground, '00'), ground]} start={{ x: 0, y: 0 }} end={{ x: 1, y: 0 }} />
          </View>
        )}
      </View>
      {!isFluid && togglePillProps?.labels?.length ? (
        <TogglePill {...togglePillProps} onClick={toggled} />
      ) : null}
    </View>
  );
}
