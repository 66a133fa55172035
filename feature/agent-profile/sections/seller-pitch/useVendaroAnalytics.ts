/*
 * Gives each click or save in the seller pitch section a function that sends its data to the
 * profile tracker under a fixed label.
 */
import { useProfileTracker } from '../../useProfileTracker';

export const TrackingEditedAiSummary = { Y: 'Y', N: 'N' } as const;
export const TrackingPlanFeatureAction = { On: 'ON', Off: 'OFF' } as const;

/** Reports what the agent does with the seller pitch. */
export function useVendaroAnalytics() {
  const track = useProfileTracker();
  // Fixes the label first and takes the data later: kwmEditCancel(data) ends up as
  // track('kwm_edit_cancel', data).
  const reports = (label: string) => (data: object) => track(label, data);
  return {
    kwmFeatureClick: reports('kwm_feature_click'),
    kwmGenerateSummaryClick: reports('kwm_generate_summary_click'),
    kwmRegenerateSummary: reports('kwm_regenerate_summary'),
    kwmSummarySaved: reports('kwm_summary_saved'),
    kwmEditCancel: reports('kwm_edit_cancel'),
  };
}
