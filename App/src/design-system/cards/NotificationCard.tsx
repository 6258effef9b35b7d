/*
 * Draws one message with its icon, date and up to two buttons, and decides which part of it takes
 * the press. Without links the whole card is the button. With a link, the title becomes the button
 * and a pressable wrapper around the card catches presses elsewhere. The read state changes the
 * colours, the dot and the label of the title together.
 */
import { View } from 'react-native';
import { Card } from '@/design-system/basics/Card';
import { Dot } from '@/design-system/basics/Dot';
import { Icon } from '@/design-system/basics/Icon';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { PressableView } from '@/design-system/frame/PressableView';
import { widget } from '@/design-system/frame/widget';
import { space } from '@/design-system/theme/spacing';
import type { IconName } from '@/design-system/theme/vocabulary';

export interface NotificationCardProps {
  title: string;
  message: string;
  date: string;
  /**
   * Left out, it counts as unread: the dot shows and the label of the title begins with "Unread:
   * ".
   */
  isRead?: boolean;
  iconName?: IconName;
  /** Address of an icon; wins over the name. */
  iconURL?: string;
  /** A button without a link is not drawn. */
  primaryCTALabel?: string;
  /**
   * Decides more than the button: a link in either place also moves the press from the card to its
   * title.
   */
  primaryCTALink?: string;
  secondaryCTALabel?: string;
  secondaryCTALink?: string;
  onClick?: (event?: unknown) => unknown;
  /**
   * Receives the link of its button, since the card opens nothing by itself. Without this handler
   * the button is still drawn, but has nothing to call.
   */
  onPrimaryCTAClick?: (link: string) => unknown;
  onSecondaryCTAClick?: (link: string) => unknown;
}

/** One message of the notification centre. */
export const NotificationCard = widget<NotificationCardProps>(
  'NotificationCard',
  { required: ['title', 'message', 'date'] },
  ({ title, message, date, isRead = false, iconName = 'notification_white', iconURL, ...props }) => {
    // As constants, the links stay narrowed to strings inside the callbacks of the buttons; read
    // from props there, they could again be undefined to the type checker.
    const { onClick, primaryCTALink, secondaryCTALink, onPrimaryCTAClick, onSecondaryCTAClick } = props;
    // a button must not contain others: if the card has buttons, its title is a button instead of the card
    const isButton = !primaryCTALink && !secondaryCTALink;
    // Built before the choice below, because it is returned either alone or wrapped. With only a
    // secondary link, for example, isButton is false: this card gets neither role nor onClick, the
    // title gets onClick, and one button is drawn.
    const card = (
      <Card
        color={isRead ? 'black16' : 'black15'}
        p="sm"
        gap={space(2)}
        flexDirection="row"
        role={onClick && isButton ? 'button' : undefined}
        onClick={isButton ? onClick : undefined}
        testId={props.testId}
      >
        <Card
          color="white_grey"
          radius="xxl"
          width={32}
          height={32}
          alignItems="center"
          justifyContent="center"
        >
          <Icon name={iconName} src={iconURL} size="xxs" />
          <Dot isVisible={!isRead} top={3} left={3} />
        </Card>
        <View style={{ flex: 1 }}>
          <View style={{ flexDirection: 'row', justifyContent: 'space-between', gap: space(2) }}>
            <Text
              variant="label2"
              weight={700}
              color="grey01_black04"
              flexShrink={1}
              onClick={isButton ? undefined : onClick}
              accessibilityLabel={isRead ? undefined : `Unread: ${title}`}
            >
              {title}
            </Text>
            <View>
              <Text variant="label2" weight={700} color="grey01_black04">
                {date}
              </Text>
            </View>
          </View>
          <Text variant="body" color={isRead ? 'grey06' : 'white'} mt="1b">
            {message}
          </Text>
          {!isButton && (
            <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: space(1), marginTop: space(2) }}>
              {!!primaryCTALink && (
                <Pills
                  label={props.primaryCTALabel}
                  size="sm"
                  borderRadius="xxl"
                  onClick={onPrimaryCTAClick && (() => onPrimaryCTAClick(primaryCTALink))}
                />
              )}
              {!!secondaryCTALink && (
                <Pills
                  label={props.secondaryCTALabel}
                  variant="quaternary"
                  size="sm"
                  borderRadius="xxl"
                  onClick={onSecondaryCTAClick && (() => onSecondaryCTAClick(secondaryCTALink))}
                />
              )}
            </View>
          )}
        </View>
      </Card>
    );
    // Past this line there is at least one link and an onClick, the only case that needs the
    // wrapper.
    if (isButton || !onClick) return card;
    return (
      // a finger may press anywhere; the keyboard finds the title and the buttons
      <PressableView onClick={onClick} tabIndex={-1}>
        {card}
      </PressableView>
    );
  },
);
