/*
 * Draws children in a `Stack` below a heading, in two forms. One takes the full `ListHeading` and
 * draws its children in batches; the other has a plain title and leaves batching to the defaults
 * of `Stack`. In both, the direction also decides the space between the children.
 */
import { View } from 'react-native';
import { Text } from '@/design-system/basics/Text';
import { widget } from '@/design-system/frame/widget';
import { useTheme } from '@/design-system/theme/useTheme';
import { ListHeading, type ListHeadingProps } from './ListHeading';
import { Stack } from './Stack';

/**
 * Whatever is not named by the widget itself goes on to `ListHeading`. An `initialNumToRender` of
 * 0 counts as not given, so the batch size is then 3.
 */
export interface RNListContainerProps extends ListHeadingProps {
  /**
   * All in lower case, unlike `isHorizontal` of `ListContainer`: the two names are not
   * interchangeable.
   */
  ishorizontal?: boolean;
  /** How many children are drawn at once, and then with each further step. */
  initialNumToRender?: number;
}

/** A list of its children below a heading. */
export const RNListContainer = widget<RNListContainerProps>(
  'RNListContainer',
  { required: ['children'], checkWhileLoading: false },
  ({ children, ishorizontal, initialNumToRender, ...heading }) => (
    <View style={{ backgroundColor: useTheme().theme === 'light' ? '#fff' : undefined }}>
      <ListHeading {...heading} />
      <View style={{ marginBottom: ishorizontal ? 16 : 0 }}>
        <Stack
          variant={ishorizontal ? 'horizontal' : 'vertical'}
          space={ishorizontal ? '2b' : '4b'}
          layoutBatchSize={initialNumToRender || 3}
          batchingTimeOut={3}
        >
          {children}
        </Stack>
      </View>
    </View>
  ),
);

/**
 * Nothing is required here. Without a title the heading is still drawn, with an empty text and its
 * margins.
 */
export interface ListContainerProps {
  title?: string;
  isHorizontal?: boolean;
}

/** A list of its children below a title. */
export const ListContainer = widget<ListContainerProps>(
  'ListContainer',
  {},
  ({ title = '', isHorizontal, children, accessibilityLabel }) => (
    <View>
      <Text
        variant="title1"
        weight={800}
        renderAs="h2"
        mt="xl"
        mb="sm"
        accessibilityLabel={accessibilityLabel}
      >
        {title}
      </Text>
      <Stack variant={isHorizontal ? 'horizontal' : 'vertical'} space={isHorizontal ? '5b' : '1b'}>
        {children}
      </Stack>
    </View>
  ),
);
