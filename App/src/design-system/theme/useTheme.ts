import { useContext } from 'react';
import { EnvironmentContext } from '@/design-system/frame/widget';
import { themes } from './theme';

/** The colours around a component, by the names that layouts use: `const { card } = useTheme()`; `theme` is its name. */
export const useTheme = () => themes[useContext(EnvironmentContext).theme];
