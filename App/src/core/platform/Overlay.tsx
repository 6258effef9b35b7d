import {
  createContext,
  type ReactNode,
  useContext,
  useLayoutEffect,
  useMemo,
  useSyncExternalStore,
} from 'react';
import { Modal, Platform, StyleSheet } from 'react-native';
import { GestureHandlerRootView } from 'react-native-gesture-handler';
import { comesToFront } from '@/core/react/inFront';

export interface OverlayProps {
  /** When this turns false, the user can use the page below at once, even if the content is still moving out. */
  isOpen: boolean;
  onShow?: () => void;
  /** The user pressed the back key. */
  onBack: () => void;
  accessibilityLabel?: string;
  children: ReactNode;
}

/** An overlay from when it opens to when it is gone. It lies over the screens, or over another overlay. */
interface Layer {
  readonly isOpen: boolean;
  readonly below: Layer | undefined;
}
const LayerContext = createContext<Layer | undefined>(undefined);

/** Milliseconds in which an iPhone takes a closed overlay away. */
const LEAVING = 100;

let layers: readonly Layer[] = [];
const watchers = new Set<() => void>();
function setLayers(next: readonly Layer[]) {
  layers = next;
  for (const watcher of watchers) watcher();
}
function watch(watcher: () => void) {
  watchers.add(watcher);
  return () => void watchers.delete(watcher);
}

/** Of several overlays over the same thing, an iPhone shows only the first. The next one waits until that is gone. */
function useLayer(isOpen: boolean): { layer: Layer; isShown: boolean } {
  const below = useContext(LayerContext);
  const layer = useMemo(() => ({ isOpen, below }), [isOpen, below]);
  useLayoutEffect(() => {
    if (!layer.isOpen || Platform.OS !== 'ios') return undefined;
    setLayers([...layers, layer]);
    return () => void setTimeout(() => setLayers(layers.filter((other) => other !== layer)), LEAVING);
  }, [layer]);
  const isFirst = useSyncExternalStore(
    watch,
    () => layers.find((other) => other.below === layer.below) === layer,
  );
  return { layer, isShown: isOpen && (isFirst || Platform.OS !== 'ios') };
}

/**
 * A layer over the whole app. While it is open, the user cannot reach anything below, not even with a screen reader.
 */
export function Overlay({ isOpen, onShow, onBack, children }: OverlayProps) {
  const { layer, isShown } = useLayer(isOpen);
  useLayoutEffect(() => {
    if (!isShown) return undefined;
    comesToFront();
    return comesToFront;
  }, [isShown]);
  return (
    <LayerContext value={layer}>
      <Modal
        visible={isShown}
        transparent
        statusBarTranslucent
        navigationBarTranslucent
        onShow={onShow}
        onRequestClose={onBack}
      >
        <GestureHandlerRootView style={StyleSheet.absoluteFill}>{children}</GestureHandlerRootView>
      </Modal>
    </LayerContext>
  );
}
