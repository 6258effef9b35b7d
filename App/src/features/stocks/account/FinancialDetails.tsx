import { bands, employments, experiences, isEmployed, objectives, risks } from '@/content/options/choices';
import { positions, sectors } from '@/content/options/occupations';
import { navigate } from '@/core/navigation/navigation';
import { DropdownEntry, ListEntry, PillEntry, TextEntry } from './entries';
import { financial } from './financial';
import { back, StepPage } from './StepPage';
import { useAccountStep } from './useAccountStep';

const next = () => navigate('LEGALDETAILS');

const liquid = {
  title: 'Liquid net worth',
  words:
    "It is the amount of money you've got in cash or cash equivalents after you deducted your liabilities from your liquid assets.",
};
const total = {
  title: 'Total net worth',
  words:
    'It is the value of all your assets (things you own that have some monetary value), minus all your liabilities (things that you owe money on).',
};

/** The second step: work, income, wealth, and how much risk the user takes. */
export function FinancialDetails() {
  const form = useAccountStep(financial, next);
  return (
    <StepPage
      form={form}
      page={financial.title}
      position={66}
      about="Tell us why?"
      words="you want to invest and how much general investing experience you’ve had in the past - Mutual Funds, Stocks, etc. and your appetite for risk"
      proceed="Proceed to Legal details"
      ways={[back, { title: 'Next', press: next, event: 'US Stocks KYC Next Clicked' }]}
    >
      <DropdownEntry
        form={form}
        field="employmentStatus"
        title="Employment Status"
        prompt="Select your employment status"
        options={Object.keys(employments)}
      />
      {isEmployed(form.answers.employmentStatus) && (
        <>
          <TextEntry
            form={form}
            field="employmentCompany"
            title="Company Name"
            placeholder="Enter your company name"
          />
          <ListEntry
            form={form}
            field="employmentType"
            title="Employment Sector"
            prompt="Employment Sector"
            heading="Select employment type"
            options={Object.keys(sectors)}
          />
          <ListEntry
            form={form}
            field="employmentPosition"
            title="Employment Position"
            prompt="Employment Position"
            heading="Select your employment position"
            options={Object.keys(positions)}
          />
        </>
      )}
      <DropdownEntry
        form={form}
        field="investmentObjectives"
        title="Investment Objective"
        prompt="Select your objective for investment"
        options={Object.keys(objectives)}
      />
      <PillEntry
        form={form}
        field="investmentExperience"
        question="What is your Investment Experience?"
        options={Object.keys(experiences)}
        columns={2}
      />
      <PillEntry
        form={form}
        field="riskTolerance"
        question="What is your Risk Tolerance?"
        options={Object.keys(risks)}
        columns={3}
      />
      <PillEntry
        form={form}
        field="annualIncome"
        question="What is your Annual Income?"
        options={Object.keys(bands)}
        columns={2}
      />
      <PillEntry
        form={form}
        field="networthLiquid"
        question="What is your Liquid Net Worth?"
        about={liquid}
        options={Object.keys(bands)}
        columns={2}
      />
      <PillEntry
        form={form}
        field="networthTotal"
        question="What is your Total Net Worth?"
        about={total}
        options={Object.keys(bands)}
        columns={2}
      />
    </StepPage>
  );
}
