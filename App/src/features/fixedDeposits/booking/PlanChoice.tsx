/*
 * Shows the plans of an offer as a grid of radio tags, and below them a card that opens a sheet
 * with all lengths. The only state held here is whether that sheet is open. A choice goes up
 * through `onChoose` as a number of months, and the chosen plan comes back down inside `offer`, so
 * tags, card and sheet follow the same plan.
 */
import { useState } from 'react';
import { View } from 'react-native';
import { Badge } from '@/design-system/basics/Badge';
import { Card } from '@/design-system/basics/Card';
import { Text } from '@/design-system/basics/Text';
import { ProfileListCard } from '@/design-system/cards/ProfileListCard';
import { Choice } from '@/design-system/fields/Choice';
import { PickerSheet } from '@/design-system/sheets/PickerSheet';
import { columnWidth } from '@/design-system/theme/spacing';
import { log } from '@/features/fixedDeposits/log';
import { type DepositPlan, POPULAR, type plansFor } from './plans';

interface TagsProps {
  plans: readonly DepositPlan[];
  chosen: DepositPlan | undefined;
  /**
   * Gets the whole plan, not just its length, because the log of a tag also needs the rate.
   */
  onChoose: (plan: DepositPlan) => void;
}

/** How far the badge reaches below its tag. */
const OVERHANG = 10;

const Tags = ({ plans, chosen, onChoose }: TagsProps) => (
  <View role="radiogroup" style={{ flexDirection: 'row', flexWrap: 'wrap', margin: -2, rowGap: OVERHANG }}>
    {plans.map((plan, i) => {
      // Compares lengths, not ids. While no plan is chosen the right side is undefined, so no tag
      // is selected.
      const isSelected = plan.tenure_months === chosen?.tenure_months;
      return (
        <Choice
          key={plan.id}
          role="radio"
          isSelected={isSelected}
          onClick={() => onChoose(plan)}
          style={{ width: columnWidth(3), padding: 2 }}
        >
          <Card
            color="black01"
            borderColor={isSelected ? 'blue01' : 'black01'}
            alignItems="center"
            py="sm"
            px="xxs"
          >
            <Text variant="title3" weight={700} textAlign="center">
              {`${plan.tenure_months} months`}
            </Text>
            <Text variant="label2" color="grey01_black04" textAlign="center">
              {`${plan.interest_rate}% p.a.`}
            </Text>
          </Card>
          {i === POPULAR && (
            <View style={{ position: 'absolute', right: 0, bottom: -OVERHANG + 2, left: 0 }}>
              <Badge variant="new">Popular</Badge>
            </View>
          )}
        </Choice>
      );
    })}
  </View>
);

interface PlanChoiceProps {
  offer: ReturnType<typeof plansFor>;
  /** The title of the sheet with all lengths, and of the button that opens it while no plan is chosen. */
  label: string;
  onChoose: (months: number) => void;
}

/** Lets the user choose how long the deposit runs: from the top plans, or from all lengths in a sheet. */
export function PlanChoice({ offer: { top, tenures, plan }, label, onChoose }: PlanChoiceProps) {
  // Confirming a length leaves this as it is; only `onClose` sets it back to false.
  const [isPicking, setPicking] = useState(false);
  // The sheet works with these texts, not with numbers. The number has to come first, because
  // `onConfirm` reads it back from the text.
  const nameOf = (months: number) => `${months} Months`;
  return (
    <>
      <Tags
        plans={top}
        chosen={plan}
        onChoose={({ tenure_months: months, interest_rate: interestRate }) => {
          onChoose(months);
          log('Interest Tag Clicked', { tenure: `${months} months`, interestRate });
        }}
      />
      <ProfileListCard
        title={plan ? `${nameOf(plan.tenure_months)} @${plan.interest_rate}%` : label}
        titleVariant="title3"
        iconRight="edit_blue"
        onClick={() => {
          setPicking(true);
          log('Select Custom Date Clicked', {});
        }}
      />
      <PickerSheet
        isOpen={isPicking}
        label={label}
        format="yy"
        customList={tenures.map(nameOf)}
        value={plan && nameOf(plan.tenure_months)}
        onConfirm={(chosen) => {
          // "60 Months" gives 60: `parseInt` stops at the first character that is no digit.
          const months = Number.parseInt(chosen, 10);
          onChoose(months);
          log('Custom Date Confirm Clicked', { buttonText: 'Confirm', value: String(months) });
        }}
        onClose={() => setPicking(false)}
      />
    </>
  );
}
