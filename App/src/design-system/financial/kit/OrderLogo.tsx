import { CoinIcon, type CoinIconProps } from '@/design-system/basics/CoinIcon';

interface OrderLogoProps extends CoinIconProps {
  /** What the order is called, such as "Buy Apple". */
  title: string | undefined;
  testId?: string;
}

/** The logo of the ordered asset, or the first letter of its name. */
export const OrderLogo = ({ title = '', ...logo }: OrderLogoProps) => (
  <CoinIcon {...logo} alt={title.trim().split(/\s+/).at(-1)} />
);
