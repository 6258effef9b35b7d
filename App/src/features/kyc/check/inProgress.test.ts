import { expect, test } from 'vitest';
import { flowInProgress } from './inProgress';

test.each([
  ['', 'PASS', ['Manual'], undefined],
  ['NOT_STARTED', 'PASS', ['Manual'], undefined],
  ['PASS', 'NOT_STARTED', [undefined, undefined], 'Express'],
  ['PASS', 'NOT_STARTED', ['Manual', 'Manual'], undefined],
  ['PASS', 'FAIL', ['Manual', undefined], 'Manual'],
  // the manual check began earlier, and the other one was chosen just now
  ['PASS', 'PASS', ['Manual', 'Express'], 'Manual'],
])(
  'with basic details "%s", PAN "%s" and the choice %j, the check in progress is %s',
  (basicStatus, panStatus, flows, flow) => {
    expect(flowInProgress({ basicStatus, panStatus, flows })).toBe(flow);
  },
);
