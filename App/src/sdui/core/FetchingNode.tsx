import { useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { isRecord, recordsIn } from '@/core/records';
import { Boundary } from '@/design-system/frame/widget';
import { findQueryTenant } from '@/sdui/kit/registries';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { bindAction } from './bindAction';
import { checkCompValidity, reportNode } from './checkNode';
import { Endless } from './Endless';
import { type Place, type Render, ScreenContext, SourcesContext, useSources } from './nodeContext';
import { useNodeQuery } from './nodeQuery';

export interface FetchingProps {
  node: LayoutNode;
  render: Render;
  /** Asks the server again whenever it turns true; so does a pull of the page around it. */
  refresh?: boolean;
  networkOnly?: boolean;
  onRefreshSuccess?: () => void;
}

/**
 * The actions of a node, for the node that takes its place. The latter's own actions win, and what it reports is not
 * passed on.
 */
const handedOn = ({ attributes }: LayoutNode) =>
  Object.fromEntries(
    Object.entries(attributes?.actions ?? {}).flatMap(([name, descriptor]) => {
      const act = bindAction(descriptor);
      return act ? [[name, () => act()]] : [];
    }),
  );

/** The node with what its query answered: new children, or another node in its place. */
function filled(node: LayoutNode, answer: unknown): LayoutNode | null | undefined {
  if (node.attributes?.attributesOnly) {
    const next = isRecord(answer) && withAttributes(answer, handedOn(node));
    return next && checkCompValidity(next) ? next : null;
  }
  if (!Array.isArray(answer)) return undefined;
  const full = {
    ...withAttributes(node, { loading: false }),
    subComponents: recordsIn<LayoutNode>(answer).filter((child) => isFed(child) || checkCompValidity(child)),
  };
  return checkCompValidity(full) ? full : null;
}

/** Whether a hook or a query feeds the child. It may still bring the properties that are missing. */
const isFed = (child: unknown) => isRecord(child) && Boolean(child.hookType || child.dataFetchType);

function Fetched({ node, render, networkOnly, onRefreshSuccess, ...props }: FetchingProps) {
  const screen = useContext(ScreenContext);
  const refresh = props.refresh || screen.refresh;
  const { query, params, context } = node.dataFetchDetails ?? {};
  const tenant = findQueryTenant(query);
  const { answer, isWaiting, hasFailed, retry, refetch, fetchMore } = useNodeQuery({
    query: query ?? '',
    params: params ?? {},
    about: node,
    context: tenant ? { tenant } : context,
    fetchPolicy: networkOnly ? 'network-only' : 'cache-first',
  });
  const [isRefreshing, setRefreshing] = useState(false);
  const fetchAnew = useEffectEvent(async () => {
    setRefreshing(true);
    try {
      await refetch();
      onRefreshSuccess?.();
    } catch {
      // it is the query's own error, which is reported there
    } finally {
      setRefreshing(false);
    }
  });
  useEffect(() => {
    if (refresh) void fetchAnew();
  }, [refresh]);
  const failure = useMemo(() => tryAgain(retry), [retry]);
  const place = useMemo<Place>(() => ({ fetchMore }) as Place, [fetchMore]);
  // kept for each answer, because it reports the nodes that it leaves out
  const full = useMemo(() => (answer ? filled(node, answer) : undefined), [node, answer]);
  const shown = useMemo(() => {
    if (full === undefined) return withAttributes(node, { loading: isWaiting });
    return full && isRefreshing ? withAttributes(full, { isRefreshing }) : full;
  }, [node, full, isWaiting, isRefreshing]);

  if (hasFailed) return render(failure, 'failed');
  const placeholder = node.attributes?.loadingJSON;
  if (isWaiting && !answer && placeholder) return render(placeholder, 'loading');
  return render(shown, 'shown', place);
}

/** A node whose children, or whose replacement, a query of its own brings. */
export function FetchingNode(props: FetchingProps) {
  const { query, params } = props.node.dataFetchDetails ?? {};
  const sources = useSources(JSON.stringify([query, params]));
  if (!sources) return <Endless node={props.node} />;
  return (
    <Boundary report={(details) => reportNode(props.node, details)}>
      <SourcesContext value={sources}>
        <Fetched {...props} />
      </SourcesContext>
    </Boundary>
  );
}
