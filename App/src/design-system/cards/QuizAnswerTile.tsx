import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Icon, type IconProps } from '@/design-system/basics/Icon';
import { Image } from '@/design-system/basics/Image';
import { Text } from '@/design-system/basics/Text';

export interface QuizAnswer {
  name?: string;
  src?: string;
  /** Identifies the answer among those that the user has tried. Without an id, its place in the list does. */
  id?: string | number;
  isAttempted?: boolean;
  onClick?: () => unknown;
}

interface QuizAnswerTileProps {
  answer: QuizAnswer;
  /** "other": the user has chosen another one. */
  state: 'open' | 'chosen' | 'other';
  badge: ReactNode;
  tick: IconProps;
  onClick: () => unknown;
}

const WIDTH = 90;

/** A picture and a name to choose. */
export const QuizAnswerTile = ({ answer, state, badge, tick, onClick }: QuizAnswerTileProps) => (
  <View style={{ width: WIDTH, opacity: state === 'other' ? 0.5 : 1 }}>
    <Card
      color="white"
      radius="sm"
      px="xs"
      pt="sm"
      pb="xs"
      alignItems="center"
      style={{ flexGrow: 1 }}
      onClick={onClick}
      accessibilityLabel={[answer.name, state === 'chosen' && 'Selected', badge && 'Attempted']
        .filter(Boolean)
        .join(', ')}
    >
      <Image src={answer.src ?? ''} width={48} radius={24} resizeMode="contain" />
      {!!answer.name && (
        <Text variant="label2" weight={700} color="grey09" textAlign="center" mt="3b">
          {answer.name}
        </Text>
      )}
      {state === 'chosen' && (
        <Card
          borderColor="green01"
          borderWidth={2}
          radius="sm"
          alignItems="flex-end"
          style={[StyleSheet.absoluteFill, { padding: 2 }]}
        >
          <Icon size="xxs" {...tick} />
        </Card>
      )}
    </Card>
    {!!badge && (
      <View style={{ position: 'absolute', top: -10, left: -8, right: -8, alignItems: 'center' }}>
        {badge}
      </View>
    )}
  </View>
);
