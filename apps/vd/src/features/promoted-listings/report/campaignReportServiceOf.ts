import { featureStore } from '@vd/domain/featureStore';
import { CampaignReportService } from './CampaignReportService';

export const campaignReportServiceOf = featureStore(
  ({ auth, appState }) => new CampaignReportService(auth, appState),
);
