/*
 * Ties the type names used in page data to the components that draw them, and exports the table as
 * one fragment. Several names may lead to the same component.
 */
import { fragment } from '@/core/layout';
import { AccountSetupStepsCard } from './AccountSetupStepsCard';
import { AddPayeeCard } from './AddPayeeCard';
import { AlertCard } from './AlertCard';
import { AssetActionCard } from './AssetActionCard';
import { BottomSheet } from './BottomSheet';
import { Carousel } from './Carousel';
import { CollapsibleCard } from './CollapsibleCard';
import { CollapsibleTab } from './CollapsibleTab';
import { CountdownTimerText } from './CountdownTimer';
import { Lottie } from './Lottie';
import { ScreenBody } from './ScreenBody';
import { Stack } from './Stack';
import { StoryCarouselItems } from './StoryCarouselItems';
import { Tab, TabItem } from './Tab';
import { TabFooter } from './TabFooter';
import { Toast } from './Toast';

/**
 * The keys are matched as text by page data, so renaming one breaks pages that use it. Each value
 * is a function, which reads the imported component when called and not while this module is
 * loading.
 */
export const containers = fragment({
  components: {
    accountSetupStepsCard: () => AccountSetupStepsCard,
    addPayeeCard: () => AddPayeeCard,
    alertCard: () => AlertCard,
    assetActionCard: () => AssetActionCard,
    bottomSheet: () => BottomSheet,
    // Shares its component with `rnCarouselContainer`, so a change to `Carousel` affects both
    // names.
    carouselContainer: () => Carousel,
    collapsibleCard: () => CollapsibleCard,
    collapsibleTabContainer: () => CollapsibleTab,
    countdownTimerText: () => CountdownTimerText,
    // `rnListContainer` and `stackContainer` lead to `Stack` as well.
    listContainer: () => Stack,
    lottie: () => Lottie,
    rnCarouselContainer: () => Carousel,
    rnListContainer: () => Stack,
    rnViewHOC: () => ScreenBody,
    rnassetActionCard: () => AssetActionCard,
    stackContainer: () => Stack,
    storyCarouselItems: () => StoryCarouselItems,
    tabContainer: () => Tab,
    tabFooter: () => TabFooter,
    tabItem: () => TabItem,
    toast: () => Toast,
    // Same component as `rnViewHOC`.
    viewHOC: () => ScreenBody,
  },
});
