import { Children, isValidElement } from 'react';
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { ProgressBar } from '@/design-system/basics/ProgressBar';
import { type Child, withProps } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { type Paddings, space } from '@/design-system/theme/spacing';
import type { CardColour, TextColour } from '@/design-system/theme/vocabulary';
import { asStep } from './currentStep';

export interface StepsCardProps extends Paddings {
  /** The progress in percent. It also decides which labels count as reached. */
  position?: number;
  /** Colour of the reached labels. By default, a green that is readable in both themes. */
  activeColor?: TextColour;
  backgroundColor?: CardColour;
  /** Width of each label. */
  childrenWidth?: `${number}%` | number;
}

/** How many of `count` steps are reached at this position. */
export const stepsReached = (position: unknown, count: number) =>
  Math.round(((Number(position) || 0) / 100) * count);

/** The steps of a form, and how far the user has come. A step that a condition leaves out still counts. */
export const StepsCard = widget<StepsCardProps>(
  'StepsCard',
  { required: ['children'], kinds: { position: 'number' } },
  ({ children, position = 30, activeColor = 'green11', backgroundColor = 'black01', p = 'sm', ...props }) => {
    const { pt, pb, pl, pr, px, py } = props;
    const count = Children.count(children);
    const reached = stepsReached(position, count);
    return (
      <Card color={backgroundColor} {...{ p, pt, pb, pl, pr, px, py }} gap={space(4)}>
        <View style={{ flexDirection: 'row', justifyContent: 'space-between', alignItems: 'center' }}>
          {Children.map(children, (child, i) =>
            isValidElement(child) ? (
              <View {...asStep(i === reached - 1)} style={{ width: props.childrenWidth ?? `${80 / count}%` }}>
                {i < reached ? withProps(child as Child, { color: activeColor }) : child}
              </View>
            ) : null,
          )}
        </View>
        <ProgressBar progressPercentage={position} />
      </Card>
    );
  },
);
