/*
 * Chooses a form by the user's variant and draws it over a background grid, passing all props
 * through. The forms decide for themselves which fields to read. While loading, a shimmer can
 * stand in the same space.
 */
import { View } from 'react-native';
import { own } from '@/core/records';
import { BackgroundGrid } from '@/design-system/basics/BackgroundGrid';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { MarketStatus, UserInvestmentInfoVariant } from '@/design-system/theme/vocabulary';
import { InvestedUser, NewUser, VerifiedUser } from './UserInvestmentForms';

export interface UserInvestmentInfoProps {
  /** How far the user has come. */
  variant: UserInvestmentInfoVariant;
  /**
   * Read by the new and verified forms; the invested form ignores it.
   */
  title?: string;
  description?: string;
  userMessage?: string;
  marketStatus?: MarketStatus;
  marketLabel?: string;
  investedLabel?: string;
  investedValue?: string | number;
  currency?: string;
  percentChange?: string | number;
  titleAccessLabel?: string;
  marketsAccessLabel?: string;
  marketStatusAccessLabel?: string;
  investedAccessLabel?: string;
  investedValueAccessLabel?: string;
}

/**
 * The keys must match the values of variant, as the lookup uses them directly.
 */
const forms = { new: NewUser, verified: VerifiedUser, invested: InvestedUser };
/**
 * Least height of the content, without margins; a taller form can grow past it.
 */
const HEIGHT = 148;

/** Heads a home page: welcomes a new user, tells a verified one of the market, an investor of the investments. */
export const UserInvestmentInfo = widget<UserInvestmentInfoProps>(
  'UserInvestmentInfo',
  {
    required: ['variant'],
    // Takes the content's least height plus its top margin, and the same bottom margin, so a form
    // that fits in 148 does not move the page when it replaces the shimmer.
    skeleton: () => (
      <Shimmer style={{ height: HEIGHT + space(8), marginBottom: space(4), borderRadius: 12 }} />
    ),
  },
  (props) => {
    const { theme } = useTheme();
    // The cast allows a lookup by any string and treats the forms as one component type. An
    // unknown variant gives no form, and the grid stays at its least height with nothing in it.
    const Form = own(forms as Record<string, typeof NewUser>, props.variant);
    return (
      <BackgroundGrid color={theme === 'light' ? 'black13' : 'black03'} isHorizontallyExpanded>
        <View
          style={{ minHeight: HEIGHT, marginTop: space(8), marginBottom: space(4), justifyContent: 'center' }}
        >
          {Form && <Form {...props} />}
        </View>
      </BackgroundGrid>
    );
  },
);
