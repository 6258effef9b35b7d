import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { isWebAddress } from './addresses';
import { keepOwnHistory } from './ownHistory';
import { pageBridge } from './pageBridge';
import type { WebPageProps } from './WebPage';

const DOCUMENT = 'about:srcdoc';
const withBridge = (html: string) => {
  const bridge = `<script>${pageBridge}</script>`;
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + bridge) : bridge + html;
};

/**
 * An iframe. Of pages that start with the bridge the app learns the address, title and messages, and can run
 * scripts in them; of others only that they are there.
 */
export function WebPage(props: WebPageProps) {
  const { address, html, earlyScript, script, onNavigate, onLoad, onMessage, placeholder, style, ref } =
    props;
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef<string[]>([]);
  /** Of the page that spoke last. A script for it must not reach the one that comes after it. */
  const origin = useRef('*');
  const [loaded, setLoaded] = useState(false);
  /** Since the last page has loaded, another one has said that it begins. */
  const hasBegun = useRef(false);
  const isUnknown = useRef(false);

  const run = (text: string | undefined) =>
    text && frame.current?.contentWindow?.postMessage({ run: text }, origin.current);
  const show = (url: string | undefined) => {
    if (url === DOCUMENT && frame.current) frame.current.srcdoc = withBridge(html ?? '');
    else if (url) frame.current?.contentWindow?.location.replace(url);
  };
  useImperativeHandle(ref, () => ({
    goBack: () => show(visited.current.at(isUnknown.current ? -1 : -2)),
    reload: () => show(visited.current.at(-1)),
    run,
    clearCache: () => {},
  }));

  const hear = useEffectEvent(({ source, origin: from, data }: MessageEvent) => {
    if (!source || source !== frame.current?.contentWindow) return;
    // a page may say that it is another one; only those that are shut in have no origin to compare
    const isKnown = /^https?:/.test(from);
    if (isKnown && !String(data?.url).startsWith(`${from}/`)) return;
    origin.current = isKnown ? from : '*';
    if (data?.step === 'message') return onMessage?.(data.text);
    if (data?.step !== 'start' && data?.step !== 'load') return;
    const pages = visited.current;
    if (pages.at(-2) === data.url) pages.pop();
    else if (pages.at(-1) !== data.url) pages.push(data.url);
    const loading = data.step === 'start';
    isUnknown.current = false;
    if (loading) hasBegun.current = true;
    const state = { url: data.url, title: data.title, canGoBack: pages.length > 1, loading };
    run(loading ? earlyScript : script);
    onNavigate?.(state);
    if (data.step === 'load') onLoad?.(state);
  });
  useEffect(keepOwnHistory, []);
  useEffect(() => {
    const listener = (event: MessageEvent) => hear(event);
    window.addEventListener('message', listener);
    return () => window.removeEventListener('message', listener);
  }, []);

  function end() {
    // the first page is the one that was asked for, though it may keep silent
    isUnknown.current = loaded && !hasBegun.current;
    hasBegun.current = false;
    setLoaded(true);
    if (isUnknown.current)
      onNavigate?.({ url: 'about:blank', title: '', canGoBack: visited.current.length > 0 });
  }

  const isShown = html !== undefined || isWebAddress(address);
  const [isPlaced, setPlaced] = useState(false);
  // a browser may leave a page white for good that begins to load before it has measured the frame
  useLayoutEffect(() => {
    frame.current?.getBoundingClientRect();
    setPlaced(isShown);
  }, [isShown]);

  if (!isShown) return null;
  // a page of the app's own origin, or a document, would reach the app's storage with its origin kept
  const foreign = html === undefined && new URL(address as string).origin !== window.location.origin;
  return (
    <View style={[styles.view, style]}>
      <iframe
        ref={frame}
        title="page"
        src={isPlaced && html === undefined ? address : undefined}
        srcDoc={isPlaced && html !== undefined ? withBridge(html) : undefined}
        sandbox={`allow-scripts allow-forms allow-popups${foreign ? ' allow-same-origin' : ''}`}
        allow={props.isFilm ? 'autoplay; fullscreen' : undefined}
        style={{ border: 0, width: '100%', height: '100%', background: '#fff' }}
        onLoad={isPlaced ? end : undefined}
      />
      {!loaded && placeholder ? <View style={StyleSheet.absoluteFill}>{placeholder}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
