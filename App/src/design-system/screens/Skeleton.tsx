/*
 * Draws the placeholder of a loading screen from a tree of pieces that is looked up by the
 * screen's type. `Skeleton` wraps the pieces found into one outer piece, and `Drawn` calls itself
 * for each level until it reaches a gap or a shimmering block. One type has a picture and texts
 * instead of such a tree.
 */
import { View } from 'react-native';
import { calculatedENV } from '@/core/config/settings';
import { own } from '@/core/records';
import { Card } from '@/design-system/basics/Card';
import { Image } from '@/design-system/basics/Image';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { space } from '@/design-system/theme/spacing';
import type { ShimmerType } from '@/design-system/theme/vocabulary';
import { type Piece, skeletons } from './skeletons';

interface PieceProps {
  piece: Piece;
  isStill?: boolean;
}

function Drawn({ piece, isStill }: PieceProps) {
  // Hands `isStill` down through each level, so that the blocks at the bottom stop together.
  const draw = (inner: Piece, i: number) => <Drawn key={i} piece={inner} isStill={isStill} />;
  // Numbers have to be handled before the `in` check below, which throws for them. A piece of 16
  // is an empty square of 16 by 16, so it makes a gap in a row as well as in a column.
  if (typeof piece === 'number') return <View style={{ width: piece, height: piece }} />;
  if (Array.isArray(piece))
    return (
      <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
        {piece.map(draw)}
      </View>
    );
  // If a group has a `card`, its `around` style is not used.
  if ('pieces' in piece) {
    const { card, around, pieces } = piece;
    return card ? <Card {...card}>{pieces.map(draw)}</Card> : <View style={around}>{pieces.map(draw)}</View>;
  }
  // What remains is a style. It comes after the default radius and can therefore replace it.
  return <Shimmer stoped={isStill} style={[{ borderRadius: 12 }, piece]} />;
}

/** The placeholder of a screen while it loads. It is empty for an unknown screen. */
export function Skeleton({ type, isStill }: { type?: ShimmerType; isStill?: boolean }) {
  if (type === 'ie_kyc_verifying_details') return <VerifyingDetails />;
  const pieces = own(skeletons, type);
  return (
    pieces && (
      <View style={{ flexGrow: 1, paddingHorizontal: space(4) }}>
        <Drawn piece={{ pieces, around: { flexGrow: 1 } }} isStill={isStill} />
      </View>
    )
  );
}

const VerifyingDetails = () => (
  <View style={{ alignItems: 'center', paddingTop: space(48), paddingHorizontal: space(4), gap: space(4) }}>
    <Image
      src={`${calculatedENV('ASSET_URL')}/assets/ie_kyc_in_progress.png`}
      width={160}
      height={160}
      resizeMode="contain"
    />
    <Text variant="header3" weight={700} textAlign="center">
      Verifying Your Details
    </Text>
    <Text variant="title3" color="grey02_black04" textAlign="center">
      Please wait, this won’t take long
    </Text>
  </View>
);
