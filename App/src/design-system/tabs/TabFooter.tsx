import { ScrollView, View } from 'react-native';
import { mouseDrag } from '@/core/platform/mouseDrag';
import { Touchable } from '@/design-system/basics/Touchable';
import { childList } from '@/design-system/frame/children';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import { useTheme } from '@/design-system/theme/useTheme';

export interface TabFooterProps {
  activeIndex?: number;
  /** Gets the place of the item that was pressed. */
  onClick?: (index: number) => unknown;
}

/** A row of items, one of which has a dot above it. */
export const TabFooter = widget<TabFooterProps>('TabFooter', {}, ({ activeIndex = 0, onClick, children }) => {
  const { card } = useTheme();
  return (
    <ScrollView horizontal showsHorizontalScrollIndicator={false} {...mouseDrag}>
      <View style={{ flexDirection: 'row', alignItems: 'flex-end', gap: space(6) }}>
        {childList(children).map((item, i) => (
          <Touchable key={item.key} role="button" onClick={onClick && (() => onClick(i))}>
            <View style={{ alignItems: 'center', gap: space(3) }}>
              {i === activeIndex && (
                <View
                  style={{
                    width: space(2),
                    height: space(2),
                    borderRadius: space(1),
                    backgroundColor: card.green01,
                  }}
                />
              )}
              {item}
            </View>
          </Touchable>
        ))}
      </View>
    </ScrollView>
  );
});
