import { fireEvent, render, screen } from '@testing-library/react';
import { Text } from 'react-native';
import { expect, test, vi } from 'vitest';
import { RiskoMeter } from './RiskoMeter';

const shown = () => document.body.textContent;
const press = (name: string) => fireEvent.click(screen.getByRole('button', { name }));

test('both pages are read before the risk is accepted', () => {
  const time = vi.spyOn(performance, 'now');
  const understood = vi.fn();
  render(
    <RiskoMeter status="low" onClick={understood}>
      <Text>One</Text>
      <Text>Two</Text>
      <Text>Three</Text>
    </RiskoMeter>,
  );
  expect(shown()).toBe('OneNext');
  time.mockReturnValue(5000);
  press('Next');
  expect(shown()).toBe('TwoBackI Understand');
  // the second half of a double tap
  time.mockReturnValue(5200);
  press('I Understand');
  expect(understood).not.toHaveBeenCalled();
  time.mockReturnValue(7000);
  press('I Understand');
  expect(understood).toHaveBeenCalledOnce();
  press('Back');
  expect(shown()).toBe('OneNext');
  time.mockRestore();
});
