import { type PageOptions, PageView } from '@/sdui/page/ServerPage';
import { type PageRequest, useServerPage } from '@/sdui/page/useServerPage';
import { useDepositFlow, WayBack } from './flow';

interface DepositScreenProps extends Pick<PageOptions, 'body'> {
  request: PageRequest;
  /** The user comes from the check of their identity, to which back then leads. */
  isAfterCheck?: boolean;
}

/** A page of the server with which a deposit can begin. A page of one node is a form with a header and footer of its own. */
export function DepositScreen({ request, body, isAfterCheck }: DepositScreenProps) {
  useDepositFlow();
  const page = useServerPage(request);
  return (
    <>
      <WayBack isAfterCheck={isAfterCheck} />
      <PageView page={page} body={body} isWhole={page.layout?.nodes.length === 1} />
    </>
  );
}
