import { useContext, useState } from 'react';
import { textOf } from '@/core/expressions/values';
import type { DataHook, LayoutNode } from '@/core/layout';
import { type AnyRecord, equalShare } from '@/core/records';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Text, type TextProps } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { ScreenContext } from '@/sdui/core/nodeContext';

// Widgets for pages in code whose look a data hook supplies.

interface Fed {
  /** The data hook; it stays the same one for as long as the widget is there. */
  useExpression?: DataHook;
  /** The node that the hook is given. */
  hookParams?: LayoutNode;
}

const noData: DataHook = () => undefined;

/** The attributes that the hook has computed; none while it leaves its node as it is. */
function useFed({ useExpression = noData, hookParams = {} }: Fed): AnyRecord {
  'use no memo'; // the hook is not known beforehand
  const screen = useContext(ScreenContext);
  const [useData] = useState(() => useExpression);
  const node = useData(hookParams, screen.route, screen.refresh, screen.isFocused)?.itemData;
  return (node && equalShare(hookParams, node) !== hookParams && node.attributes) || {};
}

export const ExpressionButton = widget<ButtonProps & Fed>(
  'ExpressionButton',
  {},
  ({ useExpression, hookParams, fail, ...given }) => {
    const found = useFed({ useExpression, hookParams }) as ButtonProps & { isDisabledOnLoading?: boolean };
    const title = found.title ?? given.title;
    // its title may come later
    if (!title && !given.icon && !given.iconSrc && !given.coinIcon) return null;
    return (
      <Button
        throttleDuration={0}
        {...given}
        title={title}
        disabled={found.disabled ?? given.disabled}
        disableOnLoading={found.isDisabledOnLoading ?? given.disableOnLoading}
        variant={found.variant ?? given.variant}
        onClick={found.onClick ?? given.onClick}
      />
    );
  },
);

/** An error message from the hook takes the place of the text. */
export const ExpressionText = widget<TextProps & Fed>(
  'ExpressionText',
  {},
  ({ useExpression, hookParams, children, fail, ...look }) => {
    const found = useFed({ useExpression, hookParams });
    return (
      <Text {...look} color={(found.errorMessageColor || found.color || look.color) as TextProps['color']}>
        {/* keeps its line while there is nothing to say */}
        {textOf(found.errorMessage || found.children || '') || children || ' '}
      </Text>
    );
  },
);
