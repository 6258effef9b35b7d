import { type FunctionComponent, useMemo } from 'react';
import { withoutNull } from '@/core/records';
import { type Widget, widget } from '@/design-system/frame/widget';

/** A widget for something to learn. What the backend does not know of that comes as null, and is left out. */
export const byteCard = <P extends { item: object }>(name: string, Body: FunctionComponent<P>): Widget<P> =>
  widget<P>(name, { required: ['item'] }, (props) => {
    const item = useMemo(() => withoutNull(props.item), [props.item]);
    return <Body {...props} item={item} />;
  });
