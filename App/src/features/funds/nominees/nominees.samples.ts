import { node } from '@/core/nodes';
import { named, type Samples, screen } from '@/design-system/frame/samples';

const nominee = (id: string, name: string, percentage: number) => ({ id, name, percentage });

export const samples: Samples = {
  title: 'Nominees',
  about: 'Who gets the funds of an investor after them, and how much of them.',
  state: {
    nomineeList: [nominee('0', 'Kiran Iyer', 34), nominee('1', 'Lata Iyer', 33), nominee('2', 'Om Iyer', 33)],
  },
  nodes: [
    named(
      'One more',
      screen(
        480,
        node('addNomineeForm', {
          relation: ['Son', 'Daughter', 'Spouse', 'Father', 'Mother', 'Other'].map((label) => ({
            label,
            value: label.toUpperCase(),
          })),
          nomineeLabel: 'Nominee’s name',
          nomineePlaceholder: 'First and last name',
          relationshipTitle: 'Relationship',
          birthTitle: 'Date of birth',
        }),
      ),
    ),
    named(
      'Their shares',
      node('nomineePercentageForm', {
        title: 'Who gets how much?',
        inputTitle: 'Share in percent of nominee',
      }),
    ),
  ],
};
