import { NavigationRouteContext } from '@react-navigation/native';
import { useContext, useEffect, useState } from 'react';
import { View } from 'react-native';
import type { EventDetails } from '@/core/layout';
import { goBack, push } from '@/core/navigation/navigation';
import { isRecord, isSameWord, own, readPath } from '@/core/records';
import { logEvent } from '@/core/telemetry/log';
import { FETCH_SELECTED_COIN_DATA } from '@/data/catalogue/home';
import { useAsk } from '@/data/graphql/useAsk';
import { Grid } from '@/design-system/basics/Grid';
import { Pills } from '@/design-system/basics/Pills';
import { Shimmer } from '@/design-system/basics/Shimmer';
import { Text } from '@/design-system/basics/Text';
import { ProfileListCard } from '@/design-system/cards/ProfileListCard';
import { FieldError } from '@/design-system/fields/FieldError';
import { PillSwitch } from '@/design-system/fields/PillSwitch';
import { widget } from '@/design-system/frame/widget';
import { FormScreen } from '@/design-system/screens/FormScreen';
import { PageHeader } from '@/design-system/screens/PageHeader';
import { space } from '@/design-system/theme/spacing';
import { tryAgain } from '@/sdui/kit/tryAgain';
import { LayoutNodes } from '@/sdui/page/LayoutNodes';
import { CreateButton } from './CreateButton';
import { TargetField } from './TargetField';
import type { AlertCoin } from './target';

interface Choice<T> {
  label: string;
  value: T;
}
interface Logged {
  eventDetails?: EventDetails;
}

export interface CreatePriceAlertsFormProps {
  headerTitle?: string;
  selectCurrencyTitle?: string;
  alertTypeTitle?: string;
  /** "RISE" and "DROP". */
  alertTypes: readonly Choice<string>[];
  alertTypeParams?: Logged;
  addPriceTitle?: string;
  /** Label of the current price. The letter X in it is replaced by the coin's symbol. */
  currentPriceTitle?: string;
  /** For each alert type, the distances from the current price that the user can pick, in percent. */
  percentData?: Readonly<Record<string, readonly Choice<number | string>[]>>;
  percentDataParams?: Logged;
  buttonCTA?: string;
  buttonParams?: Logged;
}

export interface AlertParams {
  symbol?: string;
  /** Opens the form for this coin, and the user cannot pick another one. */
  assetSymbol?: string;
  eventDetails?: EventDetails;
}

const everywhere = (value: string) => ({ type: 'all', value });

const searchEvent: EventDetails = {
  component_name: 'Search',
  event_name: 'Clicked',
  event_properties: { assetClass: { value: 'crypto' }, page: { value: 'CREATE_PRICE_ALERT' } },
};
function pickCoin() {
  logEvent(searchEvent);
  // always a new screen: a search that led to this form stays below it
  push('ASSETSEARCH', { assetType: 'CRYPTO', forPriceAlert: true });
}

const coinIn = (answer: unknown) => {
  if (!isRecord(answer) || !answer.symbol) throw new Error('the answer is no coin');
  return answer as unknown as AlertCoin;
};

const Heading = ({ children }: { children?: string }) => (
  <Text variant="label1" weight={700} color="grey01_black04" mt="md" mb="xs">
    {children ?? ''}
  </Text>
);

/** The form for a price alert: the user picks a coin, and the price at which they want to be told. */
export const CreatePriceAlertsForm = widget<CreatePriceAlertsFormProps>(
  'CreatePriceAlertsForm',
  { required: ['alertTypes'] },
  ({ percentData = {}, ...props }) => {
    const alertTypes = props.alertTypes.filter(({ label, value }) => label && value);
    const route = (readPath(useContext(NavigationRouteContext), 'params') ?? {}) as AlertParams;
    const symbol = route.symbol ?? route.assetSymbol ?? 'btc';
    const params = { coinSymbols: [symbol] };
    const answer = useAsk(FETCH_SELECTED_COIN_DATA, { params }, { read: coinIn });
    // while another coin loads, the old one must not get the alert
    const coin = answer.isCurrent ? answer.value : undefined;

    // a percentage that came as text would be taken for a price
    const percentsOf = (type: string) =>
      (own(percentData, type) ?? []).map(({ label, value }) => ({ label, value: Number(value) }));
    const usualPercent = (type: string) => percentsOf(type)[1]?.value ?? 0;
    const [type, setType] = useState('RISE');
    const [percent, setPercent] = useState(() => usualPercent(type));
    /** The price that the user has typed, with its coin: for another coin it is ignored. */
    const [typed, setTyped] = useState<{ symbol: string; price: string }>();
    const price = typed?.symbol === symbol ? typed.price : undefined;
    const target = price ?? percent;

    const [complaint, complain] = useState<{ text: string }>();
    useEffect(() => {
      if (!complaint) return undefined;
      const timer = setTimeout(complain, 2000, undefined);
      return () => clearTimeout(timer);
    }, [complaint]);

    const logChoice = (event: Logged | undefined, buttonText: string) =>
      logEvent(
        event?.eventDetails && {
          ...event.eventDetails,
          event_properties: { buttonText: everywhere(buttonText), assetSymbol: { value: symbol } },
        },
      );
    const choosePercent = (value: number) => {
      setPercent(value);
      setTyped(undefined);
    };
    return (
      <FormScreen
        header={<PageHeader title={props.headerTitle} onBack={goBack} />}
        footer={
          <CreateButton
            title={props.buttonCTA}
            event={props.buttonParams?.eventDetails}
            openedBy={route.eventDetails}
            coin={coin}
            type={type}
            target={target}
            onComplaint={(text) => complain({ text })}
          />
        }
      >
        <Heading>{props.selectCurrencyTitle}</Heading>
        {coin ? (
          <ProfileListCard
            coinIcon={coin.logo}
            title={coin.name}
            iconRight={route.assetSymbol ? undefined : 'right_triangle_arrow_white'}
            onClick={route.assetSymbol ? undefined : pickCoin}
          />
        ) : answer.hasFailed ? (
          <LayoutNodes nodes={[tryAgain(answer.retry)]} />
        ) : (
          <Shimmer style={{ height: space(14), borderRadius: 12 }} />
        )}
        <Heading>{props.alertTypeTitle}</Heading>
        <PillSwitch
          labels={alertTypes.map(({ label }) => label)}
          chosen={alertTypes.find(({ value }) => isSameWord(value, type))?.label}
          onChoose={(label, i) => {
            const { value } = alertTypes[i]!;
            setType(value);
            choosePercent(usualPercent(value));
            logChoice(props.alertTypeParams, label);
          }}
        />
        <View style={{ minHeight: 32, justifyContent: 'center' }}>
          {complaint && <FieldError>{`*${complaint.text}`}</FieldError>}
        </View>
        <TargetField
          title={props.addPriceTitle}
          currentPriceTitle={props.currentPriceTitle}
          coin={coin}
          target={target}
          isInvalid={complaint !== undefined}
          onChange={(price) => setTyped({ symbol, price })}
        />
        {/* takes back the half gap that the grid has around it */}
        <View style={{ marginTop: 12, marginHorizontal: -2 }}>
          <Grid numColumns={3} horizontalGap={4} verticalGap={8}>
            {percentsOf(type).map(({ label, value }) => (
              <Pills
                key={value}
                label={label}
                size="lg"
                isFluid
                variant="secondary"
                isActive={value === target}
                onClick={() => {
                  choosePercent(value);
                  logChoice(props.percentDataParams, `${value}%`);
                }}
              />
            ))}
          </Grid>
        </View>
      </FormScreen>
    );
  },
);
