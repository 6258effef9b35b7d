import { View } from 'react-native';
import { Button } from '@/design-system/basics/Button';
import { Icon } from '@/design-system/basics/Icon';
import { Message } from '@/design-system/basics/Message';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';

interface NoticePageProps {
  title: string;
  words: string;
  onBack: () => unknown;
  button: string;
  onNext: () => unknown;
  /** Another way on, below the first. */
  other?: { button: string; onNext: () => unknown };
}

/** A page that tells the user one thing, with a button that leads on. */
export const NoticePage = ({ title, words, onBack, button, onNext, other }: NoticePageProps) => (
  <FormScreen
    header={<PageHeader onBack={onBack} isLast />}
    footer={
      <View style={{ gap: 8 }}>
        <Button title={button} isButtonFluid onClick={onNext} />
        {other && <Button title={other.button} variant="ghost" isButtonFluid onClick={other.onNext} />}
      </View>
    }
    isCenter
  >
    <Message picture={<Icon name="circled_info_white" size="xxl" />} title={title} words={words} isHeading />
  </FormScreen>
);
