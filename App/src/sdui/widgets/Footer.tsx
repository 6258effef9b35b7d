import { useQuery } from '@apollo/client/react';
import { View } from 'react-native';
import type { LayoutNode } from '@/core/layout';
import { useReported } from '@/core/react/requests';
import { GET_FOOTER_COMPONENT } from '@/data/catalogue/pages';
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
  {},
  ({ tenant = 'CRYPTO', isReadMore = false, px = 0 }) => {
    const { data, error } = useQuery(GET_FOOTER_COMPONENT, {
      variables: { tenant, isReadMore },
      context: { tenant },
    });
    useReported(error);
    const nodes = useLayoutNodes(data?.getFooterComponent ?? NONE);
    return <View style={{ flexGrow: 1, paddingHorizontal: px }}>{nodes}</View>;
  },
);
