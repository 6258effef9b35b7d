/*
 * Renders the page named HOME through the general Dynamic component.
 */
import { Dynamic } from '@/sdui/page/Dynamic';

/**
 * Made once, so that the route keeps its identity between renders.
 */
const home = { params: { pageName: 'HOME' } };

export const Home = () => <Dynamic route={home} />;
