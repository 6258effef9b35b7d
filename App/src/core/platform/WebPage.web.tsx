import { useEffect, useEffectEvent, useImperativeHandle, useLayoutEffect, useRef, useState } from 'react';
import { StyleSheet, View } from 'react-native';
import { originOf } from '@/core/config/sites';
import { isWebAddress } from './addresses';
import { keepOwnHistory } from './ownHistory';
import { pageBridge } from './pageBridge';
import type { WebPageProps } from './WebPage';

const DOCUMENT = 'about:srcdoc';
/** What the browser may offer to the pages of an identity check, wherever they lie. It asks the user itself. */
const CHECK = 'camera *; microphone *; geolocation *';
const withBridge = (html: string) => {
  const bridge = `<script>${pageBridge}</script>`;
  return /<head[^>]*>/i.test(html) ? html.replace(/<head[^>]*>/i, (head) => head + bridge) : bridge + html;
};

/**
 * An iframe. Pages that start with the bridge tell the app their address, title and messages, and run its scripts. Of
 * other pages the app only learns that they have loaded.
 */
export function WebPage(props: WebPageProps) {
  const { address, html, earlyScript, script, onNavigate, onLoad, onMessage, placeholder, style, ref } =
    props;
  const frame = useRef<HTMLIFrameElement>(null);
  const visited = useRef<string[]>([]);
  /**
   * The origin of the page that has sent the last message. Scripts go only there, so that the next page cannot read
   * them.
   */
  const origin = useRef('*');
  const [loaded, setLoaded] = useState(false);
  /** Another page has announced itself since the last one has loaded. */
  const hasBegun = useRef(false);
  const isUnknown = useRef(false);

  // a document, or a page of the app's own origin, must not keep its origin: it could read the app's storage
  const keepsOrigin = html === undefined && originOf(String(address)) !== window.location.origin;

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
    // a page may lie about its address, so its origin must agree; only in a frame that takes it away is there none
    const isKnown = /^https?:/.test(from);
    if (isKnown ? !String(data?.url).startsWith(`${from}/`) : keepsOrigin) return;
    origin.current = isKnown ? from : '*';
    if (data?.step === 'message') return onMessage?.(data.text, data.url);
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
    // the first page is known even if it sends nothing: it is the one that was asked for
    isUnknown.current = loaded && !hasBegun.current;
    hasBegun.current = false;
    setLoaded(true);
    if (isUnknown.current)
      onNavigate?.({ url: 'about:blank', title: '', canGoBack: visited.current.length > 0 });
  }

  const isShown = html !== undefined || isWebAddress(address);
  const [isPlaced, setPlaced] = useState(false);
  // the page loads only after the browser has measured the frame: before that, it may stay white for good
  useLayoutEffect(() => {
    frame.current?.getBoundingClientRect();
    setPlaced(isShown);
  }, [isShown]);

  if (!isShown) return null;
  return (
    <View style={[styles.view, style]}>
      <iframe
        ref={frame}
        title="page"
        src={isPlaced && html === undefined ? address : undefined}
        srcDoc={isPlaced && html !== undefined ? withBridge(html) : undefined}
        sandbox={`allow-scripts allow-forms allow-popups${keepsOrigin ? ' allow-same-origin' : ''}`}
        allow={props.isFilm ? 'autoplay; fullscreen' : props.isCheck ? CHECK : undefined}
        style={{ border: 0, width: '100%', height: '100%', background: '#fff' }}
        onLoad={isPlaced ? end : undefined}
      />
      {!loaded && placeholder ? <View style={StyleSheet.absoluteFill}>{placeholder}</View> : null}
    </View>
  );
}

const styles = StyleSheet.create({ view: { flex: 1 } });
