/*
 * Checks which handler of ProfileListCard a press reaches, and which role the row takes. The first
 * table covers controls with their own handler beside plain rows; the second covers controls that
 * only show the state of their row.
 */
import { fireEvent, render, screen } from '@testing-library/react';
import { expect, test, vi } from 'vitest';
import { ProfileListCard, type ProfileListCardProps } from './ProfileListCard';

const switched = { isHaveSwitch: true } as const;

// Each case lists the roles to press, in order, and the reports expected. In the disabled row both
// are pressed, yet only the switch reports.
test.each<[string, ProfileListCardProps & { isLoading?: boolean }, pressed: string[], reports: string[]]>([
  ['the row', {}, ['button'], ['row']],
  ['the switch alone', switched, ['switch'], ['switch']],
  ['the switch of a disabled row', { ...switched, isDisabled: true }, ['button', 'switch'], ['switch']],
  ['nothing while it loads', { isLoading: true }, ['button'], []],
  ['the choice with its value', { radio: true, radioValue: 7 }, ['radio'], ['radio 7']],
])('a press reports %s', (_, props, pressed, reports) => {
  const told: string[] = [];
  render(
    <ProfileListCard
      title="Alerts"
      {...props}
      onClick={() => told.push('row')}
      onSwitchClick={() => told.push('switch')}
      onRadioSelect={props.radio ? (value) => told.push(`radio ${value}`) : undefined}
    />,
  );
  // getByRole throws unless exactly one element has the role, so a doubled control fails here too.
  for (const role of pressed) fireEvent.click(screen.getByRole(role));
  expect(told).toEqual(reports);
});

test.each([
  ['radio', { radio: true, isRadioSelected: true }],
  ['switch', { isHaveSwitch: true, isSwitchActive: true }],
])('a %s without a handler of its own is part of its row, which is pressed as a whole', (role, props) => {
  const choose = vi.fn();
  render(<ProfileListCard title="asha@upi" {...props} onClick={choose} />);
  fireEvent.click(screen.getByText('asha@upi'));
  expect(choose).toHaveBeenCalledOnce();
  expect(screen.getByRole(role).getAttribute('aria-checked')).toBe('true');
  // The title lies inside the element with the role, which shows that it is the row and not the
  // small control.
  expect(screen.getByRole(role).textContent).toContain('asha@upi');
});
