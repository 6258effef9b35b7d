/*
 * Ties the names that nodes use to the components that draw them. The cards imported above are
 * loaded together with this module. The others sit behind `import()` calls inside functions, in
 * two groups, so loading this module alone does not load them. A node finds its card by the exact
 * key, capitals included.
 */
import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { AccountSetupStepsCard } from './AccountSetupStepsCard';
import { AlertCard } from './AlertCard';
import { AssetActionCard } from './AssetActionCard';
import { Banner } from './Banner';
import { CategoryCard } from './CategoryCard';
import { FooterCard } from './FooterCard';
import { ImageBanner } from './ImageBanner';
import { InfoBox } from './InfoBox';
import { LearnCard } from './LearnCard';
import { MascotWithText } from './MascotWithText';
import { ReferCard } from './ReferCard';
import { TextBox } from './TextBox';

/**
 * A name handed to `later` has to be spelled as the nodes spell it: `TimeOutInfoCard` starts with
 * a capital, while most of its neighbours do not.
 */
export const cards = fragment({
  components: {
    accountSetupStepsCard: () => AccountSetupStepsCard,
    alertCard: () => AlertCard,
    assetActionCard: () => AssetActionCard,
    bannerCard: () => Banner,
    categoryCard: () => CategoryCard,
    footerCard: () => FooterCard,
    imageBanner: () => ImageBanner,
    infoBox: () => InfoBox,
    learnCard: () => LearnCard,
    mascotWithText: () => MascotWithText,
    referCard: () => ReferCard,
    // This and the next three names are second names for components registered above, so a change
    // to such a component shows under both.
    rnBannerCard: () => Banner,
    rnCategoryCard: () => CategoryCard,
    // Unlike `rnBannerCard`, this key has a small letter after the prefix, as does `rnreferCard`.
    // Nodes that use these names depend on it.
    rnassetActionCard: () => AssetActionCard,
    rnreferCard: () => ReferCard,
    textBox: () => TextBox,
    ...later(() => import('./games'), ['gameScoreCard', 'gamificationCard', 'ieQuizCard', 'scratchCard']),
    ...later(
      () => import('./widgets'),
      [
        'TimeOutInfoCard',
        'addPayeeCard',
        'assetIconsCard',
        'beneficiaryCard',
        'circularProgressBar',
        'collapsibleCard',
        'copyCard',
        'cryptoByteCard',
        'exploreAssetCard',
        'identityVerificationStep',
        'inviteContactCard',
        'kycInfoCard',
        'newsCard',
        'paymentMethodCard',
        'quizPollOption',
        'riskoMeter',
        'rnAssetTileDynamic',
        'rnCopyCard',
        'safetyInfoCard',
        'statusProgressBar',
        'stepsCard',
        'verificationCard',
        'verticalSteps',
      ],
    ),
  },
});
