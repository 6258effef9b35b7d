/*
 * Supplies examples for each variant of the head: an investor with a gain, one with a loss, a
 * verified user, a new user, and the loading state. The new user's node has a button as its child,
 * since that form draws nothing without children.
 */
import { node } from '@/core/nodes';
import type { Samples } from '@/design-system/frame/samples';

/**
 * Spread into the samples that greet by name; the new user's form does not read userMessage.
 */
const asha = { userMessage: 'Hello, Asha' };

export const samples: Samples = {
  title: 'Head of a home page',
  about: 'It greets who has invested, who may, and who is new.',
  nodes: [
    node('userInvestmentInfo', {
      ...asha,
      variant: 'invested',
      investedValue: '12,45,678.90',
      percentChange: 11.9,
      marketStatus: 'UP',
    }),
    node('userInvestmentInfo', {
      ...asha,
      variant: 'invested',
      investedValue: '8,120',
      percentChange: -4.81,
      marketStatus: 'DOWN',
    }),
    node('userInvestmentInfo', {
      ...asha,
      variant: 'verified',
      title: 'Start with ₹100',
      marketLabel: 'Markets are',
      marketStatus: 'UP',
    }),
    node(
      'userInvestmentInfo',
      {
        variant: 'new',
        title: 'Invest in minutes',
        description: 'Complete your KYC to buy your first asset',
      },
      node('button', { title: 'Complete KYC', isButtonFluid: true }),
    ),
    node('userInvestmentInfo', { variant: 'invested', isLoading: true }),
  ],
};
