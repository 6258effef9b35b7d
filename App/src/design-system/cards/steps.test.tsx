/*
 * Checks how the step components count progress, mark the current step and replace their list.
 * `stepsReached` is tested by numbers alone, the components by the text and attributes they
 * render.
 */
import { render } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { stepsReached } from './StepsCard';
import { Timeline } from './Timeline';
import { VerticalSteps, type VerticalStepsProps } from './VerticalSteps';
import { VerticalStepsCard } from './VerticalStepsCard';

// Halves count as reached: 50% of 3 steps is 1.5 and gives 2, and 25% of 2 is 0.5 and gives 1.
test.each([
  [33, 3, 1],
  [66, 3, 2],
  [100, 3, 3],
  [50, 3, 2],
  [25, 2, 1],
  [0, 3, 0],
  [undefined, 3, 0],
])('at %s%% of %i steps %i are reached', (position, count, reached) => {
  expect(stepsReached(position, count)).toBe(reached);
});

// Titles used as React keys would collide here; React then complains through `console.error` and
// may leave old rows behind. One `Done` for each of the three components shows that nothing
// stayed.
test('steps with the same title disappear when the new list no longer has them', () => {
  const paid = ['Paid', 'Paid', 'Done'].map((title) => ({ title, text: title, data: '' }));
  const lists = (steps: typeof paid) => (
    <>
      <VerticalSteps steps={steps} currentStep={0} />
      <VerticalStepsCard title="" steps={steps} />
      <Timeline data={steps} currentIndex={0} />
    </>
  );
  const complaint = vi.spyOn(console, 'error').mockReturnValue();
  const { container, rerender } = render(lists(paid));
  rerender(lists(paid.slice(2)));
  expect(container.textContent).toBe('DoneDoneDone');
  expect(complaint).not.toHaveBeenCalled();
});

const steps = [{ title: 'Asked' }, { title: 'Sent' }, { title: 'There' }];

// A place behind the end renders no text at all, rather than a list without a mark.
test.each<[string, VerticalStepsProps | { steps: typeof steps; currentStep: string }, string | undefined]>([
  ['a list', { steps, currentStep: 1 }, 'Sent'],
  ['a record', { steps: { ...steps }, currentStep: 0 }, 'Asked'],
  ['a place as text', { steps, currentStep: '2' }, 'There'],
  ['a place behind the end', { steps, currentStep: 3 }, undefined],
])('%s marks its current step', (_, props, current) => {
  const { container } = render(<VerticalSteps {...(props as VerticalStepsProps)} />);
  expect(container.querySelector('[aria-current=step]')?.textContent).toBe(current);
  expect(container.textContent).toBe(current ? 'AskedSentThere' : '');
});
