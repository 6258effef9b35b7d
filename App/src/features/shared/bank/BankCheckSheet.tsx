import { navigate } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { Image } from '@/design-system/basics/Image';
import { LottieWrapper } from '@/design-system/basics/lotties';
import { Message } from '@/design-system/basics/Message';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

/** The state of a bank account's verification, as the server describes it. */
export interface BankCheck {
  title?: string;
  message?: string;
  icon?: string;
  /** The verification is running: an animation takes the place of the icon. */
  isLottie?: boolean;
  /** Set when the account was verified. The page then moves on by itself. */
  status?: string;
  /** Title of the button. With an empty text there is no button. */
  ctaLabel?: string;
  /** What the button does beside closing: "edit", "support" or "profile". */
  action?: string;
}

interface BankCheckSheetProps {
  /** What to show. Without it the sheet is closed. */
  sheet: BankCheck | undefined;
  /** Called when the button was pressed and the sheet has closed, before another page opens. */
  onAction?: (action: string) => void;
  onClose: () => void;
}

const SIDE = { width: 180, height: 180 };

/**
 * Shows the progress of the check of a bank account. The user cannot close the sheet while the check runs, nor after a
 * success, when the page leads on by itself.
 */
export function BankCheckSheet({ sheet, onAction, onClose }: BankCheckSheetProps) {
  const { title, message, icon, isLottie, ctaLabel, action } = sheet ?? {};
  const press = () => {
    onClose();
    onAction?.(action ?? '');
    if (action === 'support') navigate('SUPPORT');
    if (action === 'profile') navigate('KYC_MAIN');
  };
  return (
    <BottomSheet
      isVisible={sheet !== undefined}
      onClose={isLottie || sheet?.status ? undefined : onClose}
      accessibilityLabel={title || TITLE}
    >
      <Message
        picture={
          isLottie ? (
            <LottieWrapper sourceName="pennyDrop" {...SIDE} />
          ) : (
            icon && <Image src={icon} resizeMode="contain" {...SIDE} />
          )
        }
        title={title || TITLE}
        words={message ?? ''}
      >
        {ctaLabel !== '' && <Button title={ctaLabel ?? 'Close'} isButtonFluid onClick={press} />}
      </Message>
    </BottomSheet>
  );
}

const TITLE = 'Verifying your bank';
