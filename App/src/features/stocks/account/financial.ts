import {
  bands,
  codeOf,
  employments,
  experiences,
  isEmployed,
  objectives,
  risks,
} from '@/content/options/choices';
import { positions, sectors } from '@/content/options/occupations';
import { type Answers, chosen, given, type Step, when } from './step';

const works = ({ employmentStatus }: Answers) => isEmployed(employmentStatus);

const amountOf = (band: string | undefined) => Number(codeOf(bands, band) ?? 0);

export const financial: Step = {
  title: 'Financial Details',
  id: 'financial',
  rules: [
    chosen('employmentStatus', employments, 'Please select employment status'),
    when(works, given('employmentCompany', 'Please enter a valid company name')),
    when(works, chosen('employmentType', sectors, 'Please select employment type')),
    when(works, chosen('employmentPosition', positions, 'Please select employment position')),
    chosen('investmentObjectives', objectives, 'Please select objective for investment'),
    given('investmentExperience', 'Please select investment experience'),
    given('riskTolerance', 'Please select risk tolerance'),
    given('annualIncome', 'Please select annual income'),
    given('networthLiquid', 'Please select liquid net worth'),
    given('networthTotal', 'Please select net worth'),
  ],
  write(answers) {
    // a user who no longer works may have named an employer before: that is left out
    const {
      employmentCompany = '',
      employmentType = '',
      employmentPosition = '',
    } = works(answers) ? answers : {};
    const { employmentStatus, investmentObjectives } = answers;
    return {
      employmentStatus: codeOf(employments, employmentStatus),
      employmentStatusFrontend: employmentStatus,
      employmentCompany,
      employmentType: codeOf(sectors, employmentType) ?? '',
      employmentTypeFrontend: employmentType,
      employmentPosition: codeOf(positions, employmentPosition) ?? '',
      employmentPositionFrontend: employmentPosition,
      investmentObjectives: codeOf(objectives, investmentObjectives),
      investmentObjectivesFrontend: investmentObjectives,
      investmentExperience: codeOf(experiences, answers.investmentExperience),
      riskTolerance: codeOf(risks, answers.riskTolerance),
      annualIncome: amountOf(answers.annualIncome),
      networthLiquid: amountOf(answers.networthLiquid),
      networthTotal: amountOf(answers.networthTotal),
    };
  },
};
