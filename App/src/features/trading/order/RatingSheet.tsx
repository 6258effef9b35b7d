import { useEffect, useRef, useState } from 'react';
import { View } from 'react-native';
import { APP_NAME } from '@/core/config/appName';
import { useSingleFlight } from '@/core/react/useSingleFlight';
import { logService } from '@/core/telemetry/log';
import { setEntries } from '@/data/store/entries';
import { Button } from '@/design-system/basics/Button';
import { Pills } from '@/design-system/basics/Pills';
import { Text } from '@/design-system/basics/Text';
import { UserRatingCard } from '@/design-system/fields/UserRatingCard';
import { BottomSheet } from '@/design-system/sheets/BottomSheet';
import { useTheme } from '@/design-system/theme/useTheme';
import { getNpsRatingReasons, submitNpsRating } from '@/features/trading/requests';

interface Reason {
  id: string | number;
  reason: string;
}

/** Shuffles the reasons, so that none is chosen more often for its position. The last one, "Other", stays last. */
function shuffled(reasons: readonly Reason[]): readonly Reason[] {
  const [last, ...mixed] = [...reasons].reverse();
  for (let i = mixed.length - 1; i > 0; i--) {
    const other = Math.floor(Math.random() * (i + 1));
    [mixed[i], mixed[other]] = [mixed[other]!, mixed[i]!];
  }
  return last ? [...mixed, last] : [];
}

function useReasons() {
  const [reasons, setReasons] = useState<readonly Reason[]>([]);
  useEffect(() => {
    void getNpsRatingReasons().then(({ data }) => setReasons(shuffled(Array.isArray(data) ? data : [])));
  }, []);
  return reasons;
}

/** The stars that the ratings service gets for each score from 1 to 10. */
const STARS = [1, 1, 1, 2, 2, 2, 3, 3, 4, 5];
/** Below this score the user is asked for reasons. */
const CONTENT = 6;
/** From this score on, the user is asked for a review in the store. */
const DELIGHTED = 8;

interface RatingSheetProps {
  isVisible: boolean;
  onClose: () => void;
  /** What the page behind tells. The sheet takes the focus before a browser has read that out, so it says it again. */
  result?: string;
  order: { orderId: unknown; symbol: unknown; assetType: string; orderSystem: string };
}

const QUESTION = `How likely are you to recommend ${APP_NAME} to a friend or colleague?`;

/** Asks how likely the user is to tell others about the app. */
export function RatingSheet({ isVisible, onClose, result, order }: RatingSheetProps) {
  const { theme } = useTheme();
  const reasons = useReasons();
  const [score, setScore] = useState(0);
  const [chosen, setChosen] = useState<readonly Reason[]>([]);
  const [progress, setProgress] = useState(0);

  const isClosed = useRef(false);
  useEffect(() => {
    isClosed.current = !isVisible;
  }, [isVisible]);
  const close = () => {
    // the answer to a rating may come after the user has closed the sheet
    if (isClosed.current) return;
    isClosed.current = true;
    onClose();
    if (score)
      logService({
        name: 'NPS rating submit clicked',
        tenant: order.assetType,
        allProperties: {
          ...order,
          rating: score,
          reason: reasons.filter((each) => chosen.includes(each)).map(({ reason }) => reason),
        },
      });
    setScore(0);
    setChosen([]);
    setProgress(0);
  };
  const submit = useSingleFlight(async () => {
    setProgress(90);
    const reason_id = chosen.map(({ id }) => Number(id)).sort((a, b) => a - b);
    await submitNpsRating({
      additional_data: { order_id: order.orderId, reason_id },
      rating: STARS[score - 1],
    });
    setProgress(100);
    close();
    if (score >= DELIGHTED) setEntries({ ratedByUser: score, show_rating_description_bottomsheet: true });
  });
  const toggle = (reason: Reason) =>
    setChosen(chosen.includes(reason) ? chosen.filter((each) => each !== reason) : [...chosen, reason]);

  return (
    <BottomSheet
      isVisible={isVisible}
      onClose={close}
      accessibilityLabel={result ? `${result}. ${QUESTION}` : QUESTION}
    >
      <View style={{ gap: 16, paddingBottom: 8 }}>
        <Text variant="title1" weight={800} textAlign="center" renderAs="h2">
          {QUESTION}
        </Text>
        <View style={{ gap: 8 }}>
          <UserRatingCard
            value={score}
            onChange={setScore}
            textColor={theme === 'light' ? 'black03' : undefined}
          />
          <View style={{ flexDirection: 'row', justifyContent: 'space-between' }}>
            <Text variant="label2" color="grey01_black04">
              Not likely
            </Text>
            <Text variant="label2" color="grey01_black04">
              Extremely likely
            </Text>
          </View>
        </View>
        {score > 0 && score < CONTENT && reasons.length > 0 && (
          <View style={{ flexDirection: 'row', flexWrap: 'wrap', gap: 8 }}>
            {reasons.map((each) => (
              <Pills
                key={each.id}
                label={each.reason}
                variant="secondary"
                isActive={chosen.includes(each)}
                onClick={() => toggle(each)}
              />
            ))}
          </View>
        )}
        <Button
          title="Submit"
          isButtonFluid
          disabled={score === 0}
          isHaveProgressBar
          progressBarPercentage={progress}
          progressDuration={3000}
          onClick={submit.run}
        />
      </View>
    </BottomSheet>
  );
}
