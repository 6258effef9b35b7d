import { createElement, useState } from 'react';
import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { fromCode, named, type Samples, screen } from '@/design-system/frame/samples';
import { MarketTabHeader } from './MarketTabHeader';
import { ScrollableTabBar, type ScrollableTabBarProps } from './ScrollableTabBar';
import { TabsLayout } from './TabsLayout';

const tabNames = ['Explore', 'Market', 'Deposits', 'Mutual funds', 'Orders'];
const routes = tabNames.map((title) => ({ key: title, title, attributes: { title } }));

function Bar(props: ScrollableTabBarProps) {
  const [currentIndex, setIndex] = useState(1);
  return createElement(ScrollableTabBar, {
    ...props,
    currentIndex,
    jumpToTab: ({ index }) => setIndex(index),
  });
}

function Texts() {
  const [index, handleChangeIndex] = useState(1);
  return createElement(MarketTabHeader, { navigationState: { index, routes }, handleChangeIndex });
}

export const samples: Samples = {
  title: 'Tab bars',
  about: 'Their owner says which tab is open.',
  nodes: [
    fromCode(Bar, { tabNames }),
    named('Two share the width', fromCode(Bar, { tabNames: tabNames.slice(0, 2) })),
    named('Lines in place of pills', fromCode(Bar, { tabNames, hasPillTabs: false })),
    named('Plain texts', fromCode(Texts, {})),
    named(
      'With pages, which it keeps by itself',
      screen(
        200,
        fromCode(TabsLayout, {
          routes,
          children: tabNames.map((name) =>
            createElement(View, { key: name, style: { padding: 20 } }, createElement(Text, {}, name)),
          ),
        }),
      ),
    ),
  ],
};
