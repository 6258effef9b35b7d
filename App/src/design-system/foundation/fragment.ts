/*
 * Registers the foundation components under the names by which layout nodes ask for them, such as
 * "button" or "gridContainer". A name is the contract with whoever writes a node, and the
 * component behind it can be swapped here without touching the nodes. Several names lead to the
 * same component, so changing that component changes all of its names at once.
 */
import { fragment } from '@/core/layout';
import { AmountPayable } from './AmountPayable';
import { AnimatedWrapper } from './AnimatedWrapper';
import { BackgroundGrid } from './BackgroundGrid';
import { Badge } from './Badge';
import { BottomNav } from './BottomNav';
import { BottomNavItem } from './BottomNavItem';
import { Button } from './Button';
import { BuySellText } from './BuySellText';
import { Card } from './Card';
import { CategoryCard } from './CategoryCard';
import { CheckBox } from './CheckBox';
import { Chip } from './Chip';
import { CoinIcon } from './CoinIcon';
import { GenericBadge } from './GenericBadge';
import { Grid } from './Grid';
import { GridBackground } from './GridBackground';
import { Hr } from './Hr';
import { Icon } from './Icon';
import { IconsArray } from './IconsArray';
import { IconWithText } from './IconWithText';
import { IdentityVerificationStep } from './IdentityVerificationStep';
import { Image } from './Image';
import { Input } from './Input';
import { InputText } from './InputText';
import { LearnCard } from './LearnCard';
import { Link } from './Link';
import { LinkWithIcon } from './LinkWithIcon';
import { Margin } from './Margin';
import { Mascot } from './Mascot';
import { MascotWithText } from './MascotWithText';
import { ParagraphWithLinks } from './ParagraphWithLinks';
import { Pills } from './Pills';
import { ProfileAnalysisPieChartItem } from './ProfileAnalysisPieChartItem';
import { ProgressBar } from './ProgressBar';
import { RadioInput } from './RadioInput';
import { RealtimeTextComponent } from './RealtimeTextComponent';
import { ReferCard } from './ReferCard';
import { Shimmer } from './Shimmer';
import { SwitchButton } from './SwitchButton';
import { TableContainer } from './TableContainer';
import { TableRow } from './TableRow';
import { Text } from './Text';
import { Timer } from './Timer';
import { TogglePill } from './TogglePill';
import { ZoomImage } from './ZoomImage';

/**
 * Each value is a function that returns the component. The import is therefore read when the
 * function is called and not while this table is built, which also helps when modules import each
 * other in a circle.
 */
export const foundation = fragment({
  components: {
    amountPayable: () => AmountPayable,
    animatedWrapper: () => AnimatedWrapper,
    backgroundGrid: () => BackgroundGrid,
    badge: () => Badge,
    bottomNav: () => BottomNav,
    bottomNavItem: () => BottomNavItem,
    button: () => Button,
    buySellText: () => BuySellText,
    // The name differs from that of the component: nodes have to say "cardContainer", as there is
    // no "card" here.
    cardContainer: () => Card,
    categoryCard: () => CategoryCard,
    checkBox: () => CheckBox,
    chip: () => Chip,
    coinIcon: () => CoinIcon,
    // Has no component of its own and is drawn by the same Card as "cardContainer".
    emptyView: () => Card,
    genericBadge: () => GenericBadge,
    gridBackground: () => GridBackground,
    // Leads to Grid, which is easily confused with GridBackground one line above.
    gridContainer: () => Grid,
    hr: () => Hr,
    icon: () => Icon,
    iconWithText: () => IconWithText,
    iconsArray: () => IconsArray,
    identityVerificationStep: () => IdentityVerificationStep,
    image: () => Image,
    input: () => Input,
    inputText: () => InputText,
    learnCard: () => LearnCard,
    link: () => Link,
    linkWithIcon: () => LinkWithIcon,
    // Another name that differs from its component, Margin.
    marginView: () => Margin,
    mascot: () => Mascot,
    mascotWithText: () => MascotWithText,
    paragraphWithLinks: () => ParagraphWithLinks,
    pills: () => Pills,
    profileAnalysisPieChartItem: () => ProfileAnalysisPieChartItem,
    progressBar: () => ProgressBar,
    radioInput: () => RadioInput,
    // Shorter than the component's name, RealtimeTextComponent.
    realtimeText: () => RealtimeTextComponent,
    referCard: () => ReferCard,
    // From here on, names that start with "rn" are second names for components listed elsewhere in
    // the table. They receive the very same component, so both spellings behave alike.
    rnButton: () => Button,
    rnCategoryCard: () => CategoryCard,
    rnGridContainer: () => Grid,
    // The third name of Grid; nothing here sets it apart from the other two.
    rnGridDynamic: () => Grid,
    rnLinkWithIcon: () => LinkWithIcon,
    rnText: () => Text,
    // Mind the small "c", here and in "rnreferCard" below: keys are case-sensitive, and
    // "rnCardContainer" would not be found in this table.
    rncardContainer: () => Card,
    rnreferCard: () => ReferCard,
    shimmer: () => Shimmer,
    switchButton: () => SwitchButton,
    tableContainer: () => TableContainer,
    tableRow: () => TableRow,
    text: () => Text,
    timer: () => Timer,
    togglePill: () => TogglePill,
    zoomImage: () => ZoomImage,
  },
});
