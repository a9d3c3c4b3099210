import { expect, it } from 'vitest';
import { reasonLengthWarning } from './reasonLengthWarning';

it.each([
  [0, 'ReportReasonShortWarning'],
  [20, 'ReportReasonShortWarning'],
  [21, undefined],
  [300, undefined],
  [301, 'ReportReasonOverflowWarning'],
])('the warning for a reason of %i letters is %s', (length, warning) => {
  expect(reasonLengthWarning('가'.repeat(length))).toBe(warning);
});
