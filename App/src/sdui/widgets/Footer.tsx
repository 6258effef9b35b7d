import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { GET_FOOTER_COMPONENT } from '@/data/catalogue/pages';
import { useAsk } from '@/data/graphql/useAsk';
import { widget } from '@/design-system/frame/widget';
import { useLayoutNodes } from '@/sdui/page/LayoutNodes';

export interface FooterProps {
  tenant?: string;
  isReadMore?: boolean;
  /** Pixels at both sides. */
  px?: number;
}
const NONE: readonly LayoutNode[] = [];

/** The end of a page, which the backend describes for each asset class. */
export const Footer = widget<FooterProps>(
  'Footer',
  { kinds: { px: 'number' } },
  ({ tenant = 'CRYPTO', isReadMore = false, px = 0 }) => {
    const variables = { tenant, isReadMore };
    const { value, isCurrent } = useAsk(GET_FOOTER_COMPONENT, variables, { tenant, isCached: true });
    const nodes = useLayoutNodes((isCurrent && value) || NONE);
    return <View style={{ flexGrow: 1, paddingHorizontal: px }}>{nodes}</View>;
  },
);
