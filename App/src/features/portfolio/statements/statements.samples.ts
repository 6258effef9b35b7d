/*
 * Supplies sample nodes for the report widgets of this folder: the form for a tax period, the form
 * for a statement of coins, and the tabs.
 */
import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const quarters = ['April to June', 'July to September', 'October to December', 'January to March'];
/**
 * Values count from one, so "April to June" is `Q1`. The first two options therefore still include
 * the default, `Q2`.
 */
const options = quarters.map((label, i) => ({ label, value: `Q${i + 1}` }));

export const samples: Samples = {
  title: 'Statements',
  about: 'Choose a time, and have its report sent or opened.',
  nodes: [
    named(
      'The quarter of a tax report: the newest year lacks two',
      node('tdsCertificateForm', {
        financialYearsList: ['2025-26', '2026-27'],
        quartersList: { '2025-26': options, '2026-27': options.slice(0, 2) },
        defaultQuarter: 'Q2',
      }),
    ),
    named(
      'A statement of coins',
      screen(
        560,
        node('reportForm', {
          headerTitle: 'Crypto',
          fiscalStartDate: '2026-04-01',
          fiscalEndDate: '2027-03-31',
          startYear: 2024,
        }),
      ),
    ),
    named('The user’s own reports', screen(320, node('reportTab'))),
  ],
};
