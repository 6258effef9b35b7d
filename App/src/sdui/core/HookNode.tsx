import { useContext, useEffect, useRef, useState } from 'react';
import type { LayoutNode } from '@/core/layout';
import { equalShare } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { withoutNull } from '@/core/withoutNull';
import { Boundary } from '@/design-system/frame/widget';
import { findHook } from '@/sdui/kit/registries';
import { reportNode } from './checkNode';
import { Endless } from './Endless';
import { type Render, ScreenContext, SourcesContext, useSources } from './nodeContext';

interface Props {
  node: LayoutNode;
  /** Must not change while the component lives: for another hook, give it another `key`. */
  hook: string;
  render: Render;
}

function Fed({ node, hook, render }: Props) {
  'use no memo'; // the shown node is kept between renders
  const screen = useContext(ScreenContext);
  const [useData] = useState(() => findHook(hook));
  const answer = useData?.(node, screen.route, screen.refresh, screen.isFocused);
  const shown = useRef<LayoutNode | null>(null);
  // null that the hook has laid over an attribute takes it away
  shown.current = equalShare(shown.current, answer ? withoutNull(answer.itemData) : node);

  const event = shown.current?.attributes?.onLoadEvent;
  const logged = useRef(false);
  useEffect(() => {
    if (!event || logged.current) return;
    logged.current = true;
    logEvent(event);
  }, [event]);
  return render(shown.current, 'shown');
}

/** A node whose content a data hook supplies and keeps up to date. */
export function HookNode(props: Props) {
  const sources = useSources(props.node);
  if (!sources) return <Endless node={props.node} />;
  return (
    <Boundary report={(details) => reportNode(props.node, details)}>
      <SourcesContext value={sources}>
        <Fed {...props} />
      </SourcesContext>
    </Boundary>
  );
}
