import { Button } from '@/design-system/basics/Button';
import { Icon } from '@/design-system/basics/Icon';
import { Message } from '@/design-system/basics/Message';
import { Pills } from '@/design-system/basics/Pills';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';

interface NoticePageProps {
  title: string;
  words: string;
  onBack: () => unknown;
  button: string;
  onNext: () => unknown;
  /** Another way on. It stands far from where buttons are, so that nobody who taps on takes it. */
  other?: { button: string; onNext: () => unknown };
}

/** A page that tells the user one thing, with a button that leads on. */
export const NoticePage = ({ title, words, onBack, button, onNext, other }: NoticePageProps) => (
  <FormScreen
    header={
      <PageHeader onBack={onBack} isLast>
        {other && (
          <Pills
            label={other.button}
            variant="ghost"
            hasGhostPadding={false}
            onClick={() => other.onNext()}
          />
        )}
      </PageHeader>
    }
    footer={<Button title={button} isButtonFluid onClick={() => onNext()} />}
    isCenter
  >
    <Message picture={<Icon name="circled_info_white" size="xxl" />} title={title} words={words} isHeading />
  </FormScreen>
);
