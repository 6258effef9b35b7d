import { useQuery } from '@apollo/client/react';
import { useContext, useEffect, useEffectEvent, useMemo, useState } from 'react';
import { type LayoutNode, withAttributes } from '@/core/layout';
import { useReported } from '@/core/react/requests';
import { layoutOperation } from '@/data/catalogue/layoutOperation';
import { Boundary } from '@/design-system/frame/widget';
import { findQueryTenant } from '@/sdui/kit/registries';
import { checkCompValidity, reportNode } from './checkNode';
import { type Place, type Render, ScreenContext } from './nodeContext';

export interface FetchingProps {
  node: LayoutNode;
  render: Render;
  /** Asks the server again whenever it turns true; so does a pull of the page around it. */
  refresh?: boolean;
  networkOnly?: boolean;
  onRefreshSuccess?: () => void;
}

/** The node with what its query answered: new children, or another node that keeps the first one's actions. */
function filled(node: LayoutNode, answer: unknown): LayoutNode | null | undefined {
  if (node.attributes?.attributesOnly) {
    if (!checkCompValidity(answer)) return null;
    const actions = { ...answer.attributes?.actions, ...node.attributes.actions };
    return withAttributes(answer, { actions });
  }
  if (!Array.isArray(answer)) return undefined;
  if (!checkCompValidity(node)) return null;
  return { ...withAttributes(node, { loading: false }), subComponents: answer.filter(checkCompValidity) };
}

function Fetched({ node, render, networkOnly, onRefreshSuccess, ...props }: FetchingProps) {
  const screen = useContext(ScreenContext);
  const refresh = props.refresh || screen.refresh;
  const { query = '', params = {}, context } = node.dataFetchDetails ?? {};
  const tenant = findQueryTenant(query);
  const { data, error, loading, fetchMore, refetch } = useQuery(layoutOperation('query', query), {
    variables: { params },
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
      // it is the query's own error, reported below
    } finally {
      setRefreshing(false);
    }
  });
  useEffect(() => {
    if (refresh) void fetchAnew();
  }, [refresh]);
  useReported(error);

  const answer = data?.[query];
  const place = useMemo<Place>(() => ({ fetchMore }) as Place, [fetchMore]);
  // it reports what it leaves out: once for each answer
  const full = useMemo(() => (answer ? filled(node, answer) : undefined), [node, answer]);
  const shown = useMemo(() => {
    if (full === undefined) return withAttributes(node, { loading });
    return full && isRefreshing ? withAttributes(full, { isRefreshing }) : full;
  }, [node, full, loading, isRefreshing]);

  if (error) return null;
  const placeholder = node.attributes?.loadingJSON;
  if (loading && !answer && placeholder) return render(placeholder, 'loading');
  return render(shown, 'shown', place);
}

/** A node whose children, or whose replacement, a query of its own brings. */
export const FetchingNode = (props: FetchingProps) => (
  <Boundary report={(details) => reportNode(props.node, details)}>
    <Fetched {...props} />
  </Boundary>
);
