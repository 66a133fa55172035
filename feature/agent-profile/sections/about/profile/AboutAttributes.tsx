import type { AgentProfileEntity } from '@core/local-database';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import {
  GlobeOutline,
  HomeForSaleOutline,
  LockPrivateFill,
  MedalAwardOutline,
  PlusAddSmallOutline,
  StarFill,
  StarOutline,
  type TesselIcon,
} from '@tessel/icons';
import { Text } from '@tessel/text';
import { type ColorToken, oncePerTheme, useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import type { ReactNode } from 'react';
import {
  Pressable,
  type PressableProps,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
} from 'react-native';
import { agentProfileAtom } from '../../../state/profileAtoms';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { aboutDetailsAtom } from '../aboutDetailsAtom';
import { yearsSince } from './yearsSince';

interface Props {
  scrollToTransactionDetails?: () => void;
  navigateToRatingsAndReviews?: () => void;
  navigateToEditLanguages: () => void;
}

/** The facts about the agent. */
export function AboutAttributes({
  scrollToTransactionDetails,
  navigateToRatingsAndReviews,
  navigateToEditLanguages,
}: Props) {
  const gap = useTessel().spacing('x3');
  const translate = useAgentsTranslation();
  const isCorporate = useAtomValue(agentProfileAtom)?.accountType === 'CORPORATE';
  const about = useAtomValue(aboutDetailsAtom);

  const items = getAboutDetailsItems(
    translate,
    isCorporate ? undefined : about.reviewsAndRatings,
    about.workingSince,
    about.agentLanguages,
    about.totalTransactions,
    {
      onTransactionsPress: scrollToTransactionDetails,
      onRatingsAndReviewsPress: navigateToRatingsAndReviews,
      onEditLanguagesPress: navigateToEditLanguages,
    },
  );
  if (items.length === 0) return null;

  const addLanguages = (
    <Button small type="secondary" testID="about-language-button" onPress={navigateToEditLanguages}>
      <Button.Icon>
        <PlusAddSmallOutline />
      </Button.Icon>
      <Button.Text>{translate('languages')}</Button.Text>
    </Button>
  );

  return (
    <View testID="about-attributes" style={{ gap }}>
      {items.map(({ text, ...item }, position) => {
        const isLanguages = item.icon === GlobeOutline;
        return isLanguages && about.agentLanguages?.length === 0 ? (
          <IconWithText key="languages" {...item} value={addLanguages} />
        ) : (
          <IconWithText
            key={text}
            {...item}
            value={text}
            underline={!!item.onPress && !isLanguages}
            testID={`about-attribute-${position}`}
          />
        );
      })}
    </View>
  );
}

interface IconWithTextProps extends Omit<PressableProps, 'style' | 'children'> {
  icon: TesselIcon;
  /** A text, or what stands in its place. */
  value: ReactNode;
  underline?: boolean;
  color?: ColorToken;
  /** Of the text. */
  style?: StyleProp<TextStyle>;
  isLocked?: boolean;
}

const rowStyle = oncePerTheme(
  ({ spacing }) =>
    StyleSheet.create({
      row: {
        flexDirection: 'row',
        alignItems: 'center',
        width: '100%',
        gap: spacing('x3'),
        paddingRight: spacing('x4'),
      },
    }).row,
);

/** One fact of the profile. */
const IconWithText = ({
  icon,
  value,
  underline,
  color,
  style,
  isLocked = false,
  ...pressable
}: IconWithTextProps) => (
  <Pressable
    testID="about-icon-with-text"
    hitSlop={10}
    accessibilityRole={pressable.onPress ? 'button' : undefined}
    disabled={!pressable.onPress}
    {...pressable}
    style={rowStyle(useTessel())}
  >
    <Icon icon={icon} color={color} />
    {typeof value === 'string' ? (
      <Text
        typography="body/s"
        underline={underline}
        style={[styles.text, style]}
        testID="about-icon-text"
      >
        {value}
      </Text>
    ) : (
      value
    )}
    {isLocked && <Icon icon={LockPrivateFill} color={color} />}
  </Pressable>
);

const styles = StyleSheet.create({ text: { flex: 1 } });

interface AboutItem {
  text: string;
  icon: TesselIcon;
  color?: ColorToken;
  onPress?: () => void;
}

interface Handlers {
  onTransactionsPress?: () => void;
  onRatingsAndReviewsPress?: () => void;
  onEditLanguagesPress: () => void;
}

type Translate = ReturnType<typeof useAgentsTranslation>;
type Profile = Partial<AgentProfileEntity>;

function experienceText(translate: Translate, workingSince: string) {
  const years = yearsSince(workingSince);
  if (years === 0) return translate('agent_work_experience_less_than_one', { years });
  return translate(`agent_work_experience_${years === 1 ? 'singular' : 'plural'}`, { years });
}

/** The facts about an agent, of those that the profile knows. */
function getAboutDetailsItems(
  translate: Translate,
  ratings: Profile['reviewsAndRatings'],
  workingSince: Profile['workingSince'],
  languages: Profile['agentLanguages'],
  totalTransactions: number | undefined,
  { onTransactionsPress, onRatingsAndReviewsPress, onEditLanguagesPress }: Handlers,
) {
  const items: AboutItem[] = [];
  if (ratings) {
    const values = { ratings: ratings.averageRating, reviews: ratings.numberOfRatings };
    items.push(
      ratings.numberOfRatings > 0
        ? {
            text: translate('ratings_and_reviews', values),
            icon: StarFill,
            color: 'icon/brand/gold',
            onPress: onRatingsAndReviewsPress,
          }
        : { text: translate('ratings_and_reviews_no_reviews', values), icon: StarOutline },
    );
  }
  if (workingSince) {
    items.push({ text: experienceText(translate, workingSince), icon: MedalAwardOutline });
  }
  if (totalTransactions) {
    items.push({
      text: translate('agent_total_transactions', { count: totalTransactions, years: 3 }),
      icon: HomeForSaleOutline,
      onPress: onTransactionsPress,
    });
  }
  if (languages) {
    const names = languages.map(({ language }) => language).join(', ');
    items.push({
      text: translate('agent_languages_spoken', { languages: names }),
      icon: GlobeOutline,
      onPress: onEditLanguagesPress,
    });
  }
  return items;
}
