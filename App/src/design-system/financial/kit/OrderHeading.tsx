import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { AssetHeading } from './AssetHeading';
import { OrderLogo } from './OrderLogo';

export interface OrderHeadingProps {
  assetName?: string;
  /** Address of the logo. */
  assetIcon?: string;
  timeStamp?: string;
  /** For a page or a sheet about a single order. */
  isLarge?: boolean;
  assetNameAccessLabel?: string;
  timeStampAccessLabel?: string;
  assetNameTestId?: string;
  assetIconTestId?: string;
  timeStampTestId?: string;
}

/** What was ordered, and when. */
export const OrderHeading = ({
  assetName,
  assetIcon,
  timeStamp = '',
  isLarge,
  ...props
}: OrderHeadingProps) => (
  <View style={{ flexDirection: 'row', alignItems: 'center', gap: 12 }}>
    <AssetHeading
      logo={
        <OrderLogo
          title={assetName}
          src={assetIcon}
          size={isLarge ? 'lg' : 'sm'}
          testId={props.assetIconTestId}
        />
      }
      title={assetName}
      titleProps={{
        variant: isLarge ? 'title1' : 'title2',
        accessibilityLabel: props.assetNameAccessLabel,
        testId: props.assetNameTestId,
      }}
    />
    <Text
      variant="label2"
      weight={700}
      color="grey01_black04"
      accessibilityLabel={props.timeStampAccessLabel}
      testId={props.timeStampTestId}
    >
      {timeStamp}
    </Text>
  </View>
);
