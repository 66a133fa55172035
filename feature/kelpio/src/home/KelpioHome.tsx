import type { TrendingProject } from '@core/services/agent-insights';
import { useAtomValue, useSetAtom } from 'jotai';
import { useEffect, useEffectEvent } from 'react';
import { useKelpioAnalytics } from '../access';
import { KelpioDataState } from '../data-state/KelpioDataState';
import { KelpioIntroBottomSheet } from '../intro/KelpioIntroBottomSheet';
import { KelpioLayout } from '../layout/KelpioLayout';
import { Screen, useOpenScreen } from '../Screen';
import {
  draftSectorAtom,
  searchPlaceActionAtom,
  trendingProjectsResultAtom,
  useQuery,
} from '../state';
import { TrendingProjects } from '../trending/TrendingProjects';
import { determineLandedType } from '../vocabulary/propertyTypes';

/** Where the agent begins to look for sales. */
export function KelpioHome() {
  const { trackKelpioLandingEvent } = useKelpioAnalytics();
  const land = useEffectEvent(trackKelpioLandingEvent);
  useEffect(() => land(), []);

  const openScreen = useOpenScreen();
  const sector = useAtomValue(draftSectorAtom);
  const searchPlace = useSetAtom(searchPlaceActionAtom);
  const { data, isLoading, error } = useQuery(trendingProjectsResultAtom);
  const retry = useSetAtom(trendingProjectsResultAtom);
  const projects = data?.bySector?.[sector] ?? [];

  const openProject = ({ project, city, state, propertyType = [] }: TrendingProject) => {
    const landedType = determineLandedType(propertyType, sector);
    searchPlace({ landedType, projectName: project, city, state });
    openScreen(Screen.Transactions);
  };

  return (
    <KelpioLayout>
      <KelpioDataState isEmpty={!isLoading && !error && projects.length === 0}>
        <TrendingProjects
          key={sector} // each begins with its first project
          projects={projects}
          isLoading={isLoading}
          error={error}
          isYearRange={data?.dateRanges?.[sector] === 'year'}
          onRetry={retry}
          onSelect={openProject}
        />
      </KelpioDataState>
      <KelpioIntroBottomSheet />
    </KelpioLayout>
  );
}
