import { navigate } from '@/core/navigation/navigation';
import { Button } from '@/design-system/basics/Button';
import { Image } from '@/design-system/basics/Image';
import { LottieWrapper } from '@/design-system/basics/lotties';
import { Message } from '@/design-system/basics/Message';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';

/** How far the check of an account is, as the server tells it. */
export interface BankCheck {
  title?: string | null;
  message?: string | null;
  icon?: string | null;
  /** The check runs: a moving picture takes the place of the icon. */
  isLottie?: boolean | null;
  /** It has ended well: the owner leads on by itself. */
  status?: string | null;
  /** Of the button; an empty text is none. */
  ctaLabel?: string | null;
  /** What the button does beside closing: "edit", "support" or "profile". */
  action?: string | null;
}

interface BankCheckSheetProps {
  /** Nothing while there is no check to tell of. */
  sheet: BankCheck | undefined;
  /** The button was pressed; the sheet has been closed, and what leads elsewhere comes after this. */
  onAction?: (action: string) => void;
  onClose: () => void;
}

const SIDE = { width: 180, height: 180 };

/** Tells how the check of a bank account goes. While it runs, and once it has ended well, only its owner closes it. */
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
