import { note } from '@/core/nodes';
import { header } from '../parts';

/** Stands in for a page that nobody has laid out yet. */
export const missingPage = (name: string) => ({
  components: [header('Not here yet'), note(`The sandbox has no page "${name}" yet.`)],
  pageAttributes: { stickyHeaderIndex: 1 },
});
