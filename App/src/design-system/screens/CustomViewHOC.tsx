/*
 * Puts a back guard before the content of a screen and a shade over its lower edge. They are
 * siblings without a view around them, so the shade is positioned within whatever parent holds
 * this component.
 */
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Gradient } from '@/design-system/basics/Gradient';
import { useTheme } from '@/design-system/theme/useTheme';
import { BackGuard } from './BackGuard';

export interface CustomViewHOCProps {
  children?: ReactNode;
  onBackHandler?: () => unknown;
  removeLinearGrad?: boolean;
}

/**
 * Both stops of a theme share one colour and differ only in alpha, so the shade fades without
 * changing its tint.
 */
const shades = {
  dark: ['rgba(0, 0, 0, 0)', 'rgba(0, 0, 0, 0.6)'],
  light: ['rgba(110, 110, 110, 0)', 'rgba(110, 110, 110, 0.163)'],
};

/** Wraps the content of a screen: adds a back handler, and a shade along the lower edge. */
export function CustomViewHOC({ children, onBackHandler, removeLinearGrad }: CustomViewHOCProps) {
  const { theme } = useTheme();
  return (
    <>
      <BackGuard onBackHandler={onBackHandler} />
      {children}
      {!removeLinearGrad && (
        <View style={styles.shade}>
          <Gradient colours={shades[theme]} />
        </View>
      )}
    </>
  );
}

/**
 * From 96% down to the bottom, the shade covers 32 of 800 pixels. Presses pass through it.
 */
const styles = StyleSheet.create({
  shade: { position: 'absolute', top: '96%', right: 0, bottom: 0, left: 0, zIndex: 2, pointerEvents: 'none' },
});
