import { fragment } from '@/core/layout';
import { later } from '@/core/react/later';
import { AccountSetupStepsCard } from './AccountSetupStepsCard';
import { AddPayeeCard } from './AddPayeeCard';
import { AlertCard } from './AlertCard';
import { AssetActionCard } from './AssetActionCard';
import { Banner } from './Banner';
import { CategoryCard } from './CategoryCard';
import { CollapsibleCard } from './CollapsibleCard';
import { FooterCard } from './FooterCard';
import { IdentityVerificationStep } from './IdentityVerificationStep';
import { ImageBanner } from './ImageBanner';
import { InfoBox } from './InfoBox';
import { LearnCard } from './LearnCard';
import { MascotWithText } from './MascotWithText';
import { ReferCard } from './ReferCard';
import { TextBox } from './TextBox';

export const cards = fragment({
  components: {
    accountSetupStepsCard: () => AccountSetupStepsCard,
    addPayeeCard: () => AddPayeeCard,
    alertCard: () => AlertCard,
    assetActionCard: () => AssetActionCard,
    bannerCard: () => Banner,
    categoryCard: () => CategoryCard,
    collapsibleCard: () => CollapsibleCard,
    footerCard: () => FooterCard,
    identityVerificationStep: () => IdentityVerificationStep,
    imageBanner: () => ImageBanner,
    infoBox: () => InfoBox,
    learnCard: () => LearnCard,
    mascotWithText: () => MascotWithText,
    referCard: () => ReferCard,
    rnBannerCard: () => Banner,
    rnCategoryCard: () => CategoryCard,
    rnassetActionCard: () => AssetActionCard,
    rnreferCard: () => ReferCard,
    textBox: () => TextBox,
    ...later(() => import('./games'), ['gameScoreCard', 'gamificationCard', 'ieQuizCard', 'scratchCard']),
    ...later(
      () => import('./widgets'),
      [
        'TimeOutInfoCard',
        'assetIconsCard',
        'beneficiaryCard',
        'circularProgressBar',
        'copyCard',
        'cryptoByteCard',
        'exploreAssetCard',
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
