import { ProfileListCard } from '@/design-system/cards/ProfileListCard';
import { spokenType } from './classes';

interface AssetNameCardProps {
  type?: string;
  name: string;
  symbol?: string;
  /** Address of the picture. */
  logo?: string;
  onClick: () => unknown;
}

/** An asset in a list from which the user picks one. */
export const AssetNameCard = ({ type, name, symbol = '', logo, onClick }: AssetNameCardProps) => (
  <ProfileListCard
    coinIcon={logo}
    title={symbol.toUpperCase()}
    titleAccessLabel={name}
    subTitle={name}
    subTitleColor="grey01_black04"
    subTitleAccessLabel={spokenType(type)}
    iconRight="right_triangle_arrow_white"
    onClick={onClick}
  />
);
