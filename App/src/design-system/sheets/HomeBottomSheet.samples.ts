/*
 * Shows the home page with its sheet, twenty coins long so that there is something to scroll.
 * `Page` is a component of its own because pulling to refresh needs state.
 */
import { createElement, useState } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { fromCode, type Samples, screen } from '@/design-system/frame/samples';
import { HomeBottomSheet } from './HomeBottomSheet';

/**
 * The name is both text and key, so names must differ among siblings.
 */
const card = (name: string, color?: 'black02_blue10') =>
  createElement(
    Card,
    { key: name, color, radius: 'md', p: 'sm', mb: 'xs' },
    createElement(Text, { weight: 700 }, name),
  );

function Page() {
  const [refreshing, setRefreshing] = useState(false);
  const page = createElement(
    HomeBottomSheet,
    {
      header: card('My money'),
      headerComp: createElement(Card, { p: 'sm', height: 200 }, card('₹1,24,560.00'), card('+ 2.4 % today')),
      refreshing,
      // Simulates a request: the page counts as refreshing for 1.5 seconds.
      onRefresh() {
        setRefreshing(true);
        setTimeout(() => setRefreshing(false), 1500);
      },
    },
    ...Array.from({ length: 20 }, (_, i) => card(`Coin ${i + 1}`, 'black02_blue10')),
  );
  // The sheet's page fills its parent, so it needs one with a fixed height, here the same 600 as
  // the frame.
  return createElement(View, { style: { height: 600 } }, page);
}

export const samples: Samples = {
  title: 'Home with a sheet',
  about: 'The sheet can be drawn over what is above it, and then scrolls.',
  nodes: [screen(600, fromCode(Page, {}))],
};
