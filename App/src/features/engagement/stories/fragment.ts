import { type Action, fragment } from '@/core/layout';
import { navigate } from '@/core/navigation/navigation';
import { type CryptoByte, shareByte } from '@/features/engagement/cards/bytes';
import { routes } from './routes';

const handleHomePageStoryClick: Action<{ pageName?: string }> = ({ params: { pageName } }) => {
  if (pageName) navigate(pageName.toUpperCase());
};
const onStoryShare: Action<CryptoByte> = ({ params }) => shareByte(params);

export const stories = fragment({ routes, actions: { handleHomePageStoryClick, onStoryShare } });
