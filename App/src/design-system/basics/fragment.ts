/*
 * Maps the names that layout nodes carry to the basic components. Those imported above are part of
 * this module's own bundle, while the names given to `later` belong to './widgets', which is
 * reached through a dynamic import. These names have to equal the export names there, so a widget
 * that is added or renamed needs the same change in both places. Importing one of them at the top
 * here would undo the split.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { AnimatedWrapper } from './AnimatedWrapper';
import { BackgroundGrid } from './BackgroundGrid';
import { Badge } from './Badge';
import { Button } from './Button';
import { Card } from './Card';
import { Chip } from './Chip';
import { CoinIcon } from './CoinIcon';
import { CountdownTimerText } from './CountdownTimer';
import { Dot } from './Dot';
import { DualToneText } from './DualToneText';
import { HRWithText, TextDivider } from './dividers';
import { GenericBadge } from './GenericBadge';
import { Grid } from './Grid';
import { GridBackground } from './GridBackground';
import { Hr } from './Hr';
import { Icon } from './Icon';
import { IconsArray } from './IconsArray';
import { IconWithText } from './IconWithText';
import { Image } from './Image';
import { Link } from './Link';
import { LinkWithIcon } from './LinkWithIcon';
import { Lottie } from './Lottie';
import { Margin } from './Margin';
import { Mascot } from './Mascot';
import { ParagraphWithLinks } from './ParagraphWithLinks';
import { Pills } from './Pills';
import { ProgressBar } from './ProgressBar';
import { RealtimeTextComponent } from './RealtimeTextComponent';
import { Shimmer } from './Shimmer';
import { TableContainer } from './TableContainer';
import { TableRow } from './TableRow';
import { Text } from './Text';
import { Timer } from './Timer';
import { ZoomImage } from './ZoomImage';

export const basics = fragment({
  components: {
    // Each entry is a function that returns the component, so the imported binding is read when
    // the entry is called and not while this object is built.
    animatedWrapper: () => AnimatedWrapper,
    backgroundGrid: () => BackgroundGrid,
    badge: () => Badge,
    button: () => Button,
    cardContainer: () => Card,
    chip: () => Chip,
    coinIcon: () => CoinIcon,
    countdownTimerText: () => CountdownTimerText,
    dot: () => Dot,
    dualToneText: () => DualToneText,
    // The same component as `cardContainer` and `rncardContainer`: several names may lead to one
    // component, so a change to Card shows under all three.
    emptyView: () => Card,
    genericBadge: () => GenericBadge,
    gridBackground: () => GridBackground,
    gridContainer: () => Grid,
    hr: () => Hr,
    hrWithText: () => HRWithText,
    icon: () => Icon,
    iconWithText: () => IconWithText,
    iconsArray: () => IconsArray,
    image: () => Image,
    link: () => Link,
    linkWithIcon: () => LinkWithIcon,
    lottie: () => Lottie,
    marginView: () => Margin,
    mascot: () => Mascot,
    paragraphWithLinks: () => ParagraphWithLinks,
    pills: () => Pills,
    progressBar: () => ProgressBar,
    realtimeText: () => RealtimeTextComponent,
    // Another name for `button`. The names with `rn` below are aliases too: both grid names lead
    // to Grid, and `rnText` leads to Text. Layouts refer to the key, so a key cannot be dropped
    // just because its component has another one.
    rnButton: () => Button,
    rnGridContainer: () => Grid,
    rnGridDynamic: () => Grid,
    rnLinkWithIcon: () => LinkWithIcon,
    rnText: () => Text,
    rncardContainer: () => Card,
    shimmer: () => Shimmer,
    tableContainer: () => TableContainer,
    tableRow: () => TableRow,
    text: () => Text,
    textDivider: () => TextDivider,
    timer: () => Timer,
    zoomImage: () => ZoomImage,
    ...later(
      () => import('./widgets'),
      [
        'animatedText',
        'buttonLottie',
        'cryptoKYCLottie',
        'dynamicLottie',
        'lottieRemoteComponent',
        'marquee',
        'mfKYCLottie',
        'rnLottie',
        'sharedText',
        'stakingOnboardLottie',
        'usKYCLottie',
      ],
    ),
  },
});
