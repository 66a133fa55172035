import { ActionLabel, Category, Event } from '@vd/shell/analytics/mappers';

/** How the search is counted. */
export const getSegmentParams = (isProject: boolean) =>
  isProject
    ? {
        showCategory: Category.ProjectInsights,
        showEvent: Event.ProjectInsights,
        showLabel: ActionLabel.ProjectInsightsSearchPageLanding,
      }
    : {
        showCategory: Category.UnitInsights,
        showEvent: Event.UnitInsights,
        showLabel: ActionLabel.UnitInsightsSearchPageLanding,
      };
