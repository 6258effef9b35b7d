import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { VerticalGestureView } from '@/design-system/slides/VerticalGestureView';

/** Stands in for films, until the feed has any. */
export const ReelsCard = widget<{ item?: object }>('ReelsCard', {}, () => (
  <VerticalGestureView verticalCenter horizontalCenter>
    <Text>Reels</Text>
    <Text>Reels Children</Text>
  </VerticalGestureView>
));
