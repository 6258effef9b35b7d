import { type FunctionComponent, useMemo } from 'react';
import { withoutNull } from '@/core/records';
import { type WholeFrame, type Widget, widget } from '@/design-system/frame/widget';

/**
 * A widget for one entry of the learn feed: an article, quiz, poll or story. The backend sends null for unknown values,
 * which are left out here.
 */
export const byteCard = <P extends { item: object }>(name: string, Body: FunctionComponent<P>): Widget<P> =>
  widget<P>(name, { required: ['item'] } as object as WholeFrame<P>, (props) => {
    const item = useMemo(() => withoutNull(props.item), [props.item]);
    return <Body {...props} item={item} />;
  });
