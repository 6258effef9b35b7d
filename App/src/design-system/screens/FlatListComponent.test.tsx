import { render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test } from 'vitest';
import type { LayoutNode } from '@/core/layout';
import { FlatListComponent } from './FlatListComponent';

test('its nodes stand between header and footer, with gaps only between them', () => {
  const draw = (node?: LayoutNode) => node && <Text>{node.type}</Text>;
  render(
    <FlatListComponent
      uiEngine={draw}
      headerComponent={{ type: 'header ' }}
      footerComponent={{ type: 'footer' }}
      itemsToRender={[{ type: 'one ' }, { type: 'two ' }]}
      spacingBetween="3b"
    />,
  );
  expect(document.body.textContent).toBe('header one two footer');
  const gapBefore = (text: string) => screen.getByText(text).previousElementSibling;
  expect(gapBefore('one')).toBeNull();
  expect((gapBefore('two') as HTMLElement).style.height).toBe('12px');
});
