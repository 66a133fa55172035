import type { TrendingProject } from '@core/services/agent-insights';
import { Placeholder } from '@tessel/placeholder';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import Animated, { useAnimatedScrollHandler, useSharedValue } from 'react-native-reanimated';
import { KelpioErrorState } from '../data-state/KelpioErrorState';
import { toTitleCase } from '../formatting';
import { useTexts } from '../useTexts';
import { CarouselPagination } from './CarouselPagination';
import {
  CARD_WIDTH,
  TrendingProjectCard,
  TrendingProjectCardSkeleton,
} from './TrendingProjectCard';

const GAP = 12;
const SKELETONS = [1, 2, 3, 4, 5, 6];

interface Props {
  projects: TrendingProject[];
  isLoading: boolean;
  error?: unknown;
  isYearRange?: boolean;
  onRetry: () => void;
  onSelect: (project: TrendingProject) => void;
}

const keyOf = (
  { korvelCityId, state = '', city = '', project = '' }: TrendingProject,
  at: number,
) => [at, korvelCityId, state, city, project].join('-');

/** The projects of a sector that sell most. */
export function TrendingProjects({
  projects,
  isLoading,
  error,
  isYearRange = false,
  onRetry,
  onSelect,
}: Props) {
  const { spacing } = useTessel();
  const t = useTexts();
  const scrollX = useSharedValue(0);
  const onScroll = useAnimatedScrollHandler(({ contentOffset }) => {
    scrollX.value = contentOffset.x;
  });
  if (error) return <KelpioErrorState onRetry={onRetry} />;

  const margin = spacing('x4');
  return (
    <View testID="test-kelpio-trending-projects" style={{ gap: spacing('x4') }}>
      {isLoading && (
        <View style={{ gap: spacing('x2'), paddingHorizontal: margin }}>
          <Placeholder width={240} height={30} borderRadius="small" />
          <Placeholder width={200} height={22} borderRadius="small" />
        </View>
      )}
      {!isLoading && projects.length > 0 && (
        <View style={{ gap: spacing('x1'), paddingHorizontal: margin }}>
          <Text typography="title/xs" role="heading">
            {t('trending.title', { city: toTitleCase(projects[0]?.city) })}
          </Text>
          <Text typography="body/s" color="text/active/secondary">
            {t('trending.description', {
              period: t(isYearRange ? 'trending.period_year' : 'trending.period_quarter'),
            })}
          </Text>
        </View>
      )}
      <Animated.ScrollView
        horizontal
        showsHorizontalScrollIndicator={false}
        snapToInterval={CARD_WIDTH + GAP}
        decelerationRate="fast"
        scrollEventThrottle={16}
        onScroll={onScroll}
        contentContainerStyle={{ gap: GAP, paddingHorizontal: margin }}
      >
        {isLoading
          ? SKELETONS.map((skeleton) => <TrendingProjectCardSkeleton key={skeleton} />)
          : projects.map((project, index) => (
              <TrendingProjectCard
                key={keyOf(project, index)}
                project={project}
                isYearRange={isYearRange}
                onPress={() => onSelect(project)}
              />
            ))}
      </Animated.ScrollView>
      <View style={styles.pagination}>
        {!isLoading && projects.length > 1 && (
          <CarouselPagination
            total={projects.length}
            scrollX={scrollX}
            itemWidth={CARD_WIDTH + GAP}
          />
        )}
      </View>
    </View>
  );
}

// It keeps its place, so that the page does not jump.
const styles = StyleSheet.create({ pagination: { height: 14 } });
