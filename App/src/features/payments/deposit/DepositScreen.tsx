import { useIdentityProgress } from '@/features/shared/user/useIdentityProgress';
import { type PageOptions, PageView } from '@/sdui/page/ServerPage';
import { type PageRequest, useServerPage } from '@/sdui/page/useServerPage';
import { useDepositFlow, WayBack } from './flow';

interface DepositScreenProps<V extends object> extends Pick<PageOptions, 'body'> {
  request: PageRequest<V>;
  /** The user comes from the identity check, so going back leads there. */
  isAfterCheck?: boolean;
}

/**
 * Shows a page from the server with which a deposit can begin. When the page is a single node, that node has its own
 * header and footer.
 */
export function DepositScreen<V extends object>({ request, body, isAfterCheck }: DepositScreenProps<V>) {
  useDepositFlow();
  const page = useServerPage({ ...request, dependsOn: useIdentityProgress() });
  return (
    <>
      <WayBack isAfterCheck={isAfterCheck} />
      <PageView page={page} body={body} isWhole={page.layout?.nodes.length === 1} />
    </>
  );
}
