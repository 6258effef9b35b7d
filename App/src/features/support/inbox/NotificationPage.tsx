import { useOnReturn } from '@/core/react/focus';
import { GET_LAYOUT } from '@/data/catalogue/pages';
import { PageView } from '@/sdui/page/ServerPage';
import { useServerPage } from '@/sdui/page/useServerPage';

const request = { document: GET_LAYOUT, variables: { pageName: 'notification' }, tenant: 'lumeth' };
const body = { stickyHeaderIndex: 1 } as const;

/** The settings for notifications: what the user is told of, and where. */
export function NotificationPage() {
  const page = useServerPage(request);
  useOnReturn(() => page.refresh('changed'));
  return <PageView page={page} body={body} />;
}
