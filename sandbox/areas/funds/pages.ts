import { all, choice, notice, pills, section, set, stored, tile } from '../../parts';

export const fundSheet = notice(
  'What is a SIP?',
  'With a systematic investment plan you invest the same amount every month, whatever the market does.',
  'Got it',
);

const profiles = ['Careful', 'Balanced', 'Bold'];
const RISK = 'funds_risk';
export const riskState = { [RISK]: '' };
export const riskProfile = section(
  'Your risk profile',
  tile(
    pills(
      ...profiles.map((profile) =>
        choice(
          RISK,
          profile,
          profile,
          all(set({ [RISK]: profile }), {
            name: 'callMutation',
            Mutation: 'saveRiskProfile',
            variables: { params: { profile } },
          }),
        ),
      ),
    ),
    stored('localState.mutationResult.data.saveRiskProfile.label', {
      value: 'How much may your money move?',
      variant: 'body',
      weight: 400,
    }),
  ),
);
