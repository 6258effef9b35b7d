/*
 * Draws a card with a progress bar along its top edge, then a subtitle, a title and an image, and
 * a button below. Apart from the bar, each part appears only when its prop is given, so the card
 * shrinks to what it is told. The bar's length is computed from the two step numbers, and the
 * button passes the press on to `onClick`.
 */
import { View } from 'react-native';
import { Box } from '@/design-system/basics/Box';
import { Button, type ButtonProps } from '@/design-system/basics/Button';
import { Card } from '@/design-system/basics/Card';
import { Icon } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';
import type { CardColour, IconName, TextColour } from '@/design-system/theme/vocabulary';

export interface AccountSetupStepsCardProps {
  /** Counted from 1. */
  currentStep?: number;
  /**
   * At least `currentStep`: the share is not limited here, so step 6 of 4 would ask for a bar 125%
   * wide.
   */
  totalSteps?: number;
  subtitle?: string;
  /**
   * Stands beside the subtitle and is drawn only together with it.
   */
  icon?: IconName;
  title?: string;
  imageSrc?: string;
  /**
   * Decides whether there is a button at all; without it `CTALabel` and `CTAProps` have no effect.
   */
  onClick?: () => unknown;
  CTALabel?: string;
  /**
   * Spread last on the button, so a `title`, `isLoading` or `onClick` in here replaces the one
   * from the card.
   */
  CTAProps?: Partial<ButtonProps>;
  backgroundColor?: CardColour;
  textColor?: TextColour;
  progressBarColor?: CardColour;
  progressBarBackgroundColor?: CardColour;
  titleAccessLabel?: string;
  subTitleAccessLabel?: string;
  ctaLabelAccessLabel?: string;
}

/** How far a new user has come with the account, and the button that goes on. */
export const AccountSetupStepsCard = widget<AccountSetupStepsCardProps>(
  'AccountSetupStepsCard',
  {},
  ({ currentStep, totalSteps, textColor = 'black01', onClick, isLoading, ...props }) => {
    // Read outside the card below, so this is the theme of the page. The inner Box gets it back,
    // which ends the fixed dark theme of the surfaces there.
    const { theme } = useTheme();
    // The current step does not count as done: step 1 of 4 gives 0, step 3 gives 2 / 4 = 0.5, and
    // step 4 gives 0.75, so the bar is not full while the last step is open. A missing or zero
    // number gives 0, which also avoids dividing by zero.
    const done = currentStep && totalSteps ? (currentStep - 1) / totalSteps : 0;
    return (
      // its texts are dark in both themes, so its surfaces keep their colours, too
      <Card theme="dark" color={props.backgroundColor} width="100%" overflow="hidden">
        <Card color={props.progressBarBackgroundColor} width="100%" height={space(2)}>
          <Card color={props.progressBarColor} width={`${done * 100}%`} height="100%" />
        </Card>
        <Box theme={theme} p="4b">
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
            <View style={{ width: '80%' }}>
              {!!props.subtitle && (
                <View style={{ flexDirection: 'row', alignItems: 'center', gap: space(1) }}>
                  <Text
                    variant="label2"
                    weight={700}
                    color={textColor}
                    accessibilityLabel={props.subTitleAccessLabel}
                  >
                    {props.subtitle}
                  </Text>
                  {!!props.icon && <Icon name={props.icon} size="xxxs" />}
                </View>
              )}
              {!!props.title && (
                <Text
                  variant="title1"
                  weight={700}
                  color={textColor}
                  accessibilityLabel={props.titleAccessLabel}
                >
                  {props.title}
                </Text>
              )}
            </View>
            {!!props.imageSrc && <Image src={props.imageSrc} width={46} resizeMode="contain" />}
          </View>
          {onClick && (
            <Box mt="4b">
              <Button
                title={props.CTALabel}
                isButtonFluid
                isLoading={isLoading}
                accessibilityLabel={props.ctaLabelAccessLabel}
                onClick={onClick}
                {...props.CTAProps}
              />
            </Box>
          )}
        </Box>
      </Card>
    );
  },
);
