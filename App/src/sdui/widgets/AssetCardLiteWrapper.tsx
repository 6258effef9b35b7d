import { createElement } from 'react';
import type { AnyRecord } from '@/core/records';
import { findComponent } from '@/sdui/kit/registries';

/** The live row of an asset, which reads its data as that of a node. The asset pages bring the row itself. */
export function AssetCardLiteWrapper(attributes: AnyRecord) {
  const Row = findComponent('AssetCardLiteMF');
  return Row ? createElement(Row, { ...attributes, item: { attributes } }) : null;
}
