import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { formatISODateForCurrentLocale } from '@vd/base/utilities/dates/formatISODateForCurrentLocale';
import { useAdProductStyles } from '@vd/domain/listing/products/styles';
import { Button } from '@vd/kit/Button';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren, ReactNode } from 'react';
import { View, type ViewProps } from 'react-native';
// By the library of the sheet around it, which would otherwise take the finger from it.
import { ScrollView } from 'react-native-gesture-handler';
import { fontMap, RANK_MAX, type RankAction, SCROLLED_SHARE } from './ACTIONS';
import type { RankData } from './RankData';

/** What every action's view is told of the listing. */
export interface RankedListing {
  rankData: RankData;
  district: string;
  /** Where the listing is. */
  propertyName: string;
  /** What the action is expected to lead to; null when nobody knows. */
  rankPrediction: RankData | null;
  rankContainerHeight: number;
  /** Closes the sheet. */
  onBackPress: () => void;
}

interface RankActionViewProps extends Omit<RankedListing, 'onBackPress'>, PropsWithChildren {
  action: RankAction;
  buttonTitle: string;
  isLoading?: boolean;
  onPress: () => void;
}

/** Where the listing stands, what would move it up, and the button that does it. */
export function RankActionView({
  action,
  rankData: { rank, lastUpdated = new Date() },
  district,
  propertyName,
  rankPrediction,
  rankContainerHeight,
  buttonTitle,
  isLoading,
  onPress,
  children,
}: RankActionViewProps) {
  const { locale } = useLocalize();
  const { listCardRankModal: styles } = useAdProductStyles();
  const effectiveRank = rankPrediction?.rank;
  return (
    <View style={styles.container}>
      <ScrollView
        bounces={false}
        style={{ height: SCROLLED_SHARE * rankContainerHeight }}
        contentContainerStyle={styles.content}
      >
        <RankBanner
          rank={rank}
          district={district}
          rankUpdatedAt={formatISODateForCurrentLocale(lastUpdated, 'D MMM YYYY, h:mmA', locale)}
        />
        <Suggestion
          testID="listing-rank-suggestion-box"
          action={action}
          rank={rank}
          propertyName={propertyName}
          effectiveRank={effectiveRank}
          effectiveTotal={rankPrediction?.total}
          rankJump={effectiveRank && rank && rank - effectiveRank}
        />
        {children}
      </ScrollView>
      <Button
        id="listing-rank-activation-button"
        size={Button.sizes.Large}
        title={{ name: buttonTitle }}
        isLoading={isLoading}
        onPress={onPress}
      />
    </View>
  );
}

interface RankBannerProps {
  rank?: number;
  district: string;
  /** As the agent reads it. */
  rankUpdatedAt: string;
}

/** The place of a listing in its district. */
function RankBanner({ rank, district, rankUpdatedAt }: RankBannerProps) {
  const { formatMessage } = useLocalize();
  const { rankBanner: styles } = useAdProductStyles();
  const place = `${rank ?? '-'}`;
  return (
    <View style={styles.container}>
      <View style={styles.badge}>
        <Text style={[styles.rank, { fontSize: fontMap[place.length] }]}>{place}</Text>
      </View>
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'listings.rank' })}</Text>
        {!!district && <Text type={Text.types.BodyRegular3}>{district}</Text>}
        <Text type={Text.types.Caption}>
          {formatMessage({ id: 'listing-rank-modal-updated' }, { time: rankUpdatedAt })}
        </Text>
      </View>
    </View>
  );
}

interface SuggestionProps extends Omit<ViewProps, 'id'> {
  action: RankAction;
  rank?: number;
  /** Where the listing is. */
  propertyName?: string;
  /** The place that the listing is expected to have after the action. */
  effectiveRank?: number;
  effectiveTotal?: number;
  /** How many places that is up. */
  rankJump?: number;
}

/** How urgent it is to move a listing up, and what would do it. */
export function Suggestion({
  action,
  rank = Number.POSITIVE_INFINITY,
  propertyName,
  effectiveRank,
  effectiveTotal,
  rankJump = 0,
  ...box
}: SuggestionProps) {
  const { formatMessage } = useLocalize();
  const { listCardRankModal: styles } = useAdProductStyles();
  const isUrgent = rank > RANK_MAX;
  const key = 'listing-rank-modal-suggestion';
  // The first blank alone: the texts are known by these keys.
  const slug = action.toLowerCase().replace(' ', '-');
  const text = (id: string, values?: Record<string, number>) => formatMessage({ id }, values);

  return (
    <Alert
      {...box}
      variant={isUrgent ? 'warning' : 'info'}
      title={propertyName?.trim()}
      content={
        <View style={styles.suggestion}>
          <Text id="listing-rank-suggestion-message" type={Text.types.BodyRegular2}>
            {text(`${key}-${isUrgent ? 'urgent' : 'moderate'}-description-prefix-${slug}`)}{' '}
            <Text style={styles.action}>{action}</Text> {text(`${key}-description-suffix-${slug}`)}
          </Text>
          {isDefined(effectiveRank) && isDefined(effectiveTotal) && rankJump > 0 && (
            <Text
              id="listing-rank-prediction"
              type={Text.types.BodyBold3}
              style={styles.prediction}
            >
              {text(`${key}-prediction`, { rank: effectiveRank, total: effectiveTotal })}
            </Text>
          )}
        </View>
      }
    />
  );
}

interface AlertProps extends Omit<ViewProps, 'id'> {
  /** Of its title. */
  id?: string;
  variant: 'success' | 'warning' | 'error' | 'info';
  icon?: ReactNode;
  title?: ReactNode;
  content?: ReactNode;
}

/** A framed message. What is given as an element is shown as it is. */
function Alert({ id, variant, icon, title, content, style, ...box }: AlertProps) {
  const { alert } = useTheme();
  const titleStyle = alert[`${variant}TitleStyle`];
  return (
    <View {...box} style={[alert.container, alert[`${variant}Style`], style]}>
      <View style={alert.titleLine} {...injectViewId(id)}>
        {typeof icon === 'string' ? <Text type={Text.types.CaptionTinyDark}>{icon}</Text> : icon}
        {typeof title === 'string' ? (
          <Text type={Text.types.CaptionTinyDark} style={titleStyle}>
            {title}
          </Text>
        ) : (
          title
        )}
      </View>
      {typeof content === 'string' ? <Text type={Text.types.Caption}>{content}</Text> : content}
    </View>
  );
}

const isDefined = <Value,>(value: Value): value is NonNullable<Value> =>
  value !== null && value !== undefined;
