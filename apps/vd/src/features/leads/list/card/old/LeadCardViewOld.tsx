import { Surface } from '@tessel/surface';
import { ContactAction } from '../../../contact';
import { ContactInfoCtaAnalyticType, type Lead } from '../../../model';
import { LeadItemView } from './LeadItemView';

interface Props {
  lead: Lead;
  onPress?: (lead: Lead) => void;
}

/** The earlier card: its contact buttons are always on show. */
export const LeadCardViewOld = ({ lead, onPress }: Props) => (
  <Surface backgroundColor="fill/neutral/secondary">
    <LeadItemView lead={lead} onPress={() => onPress?.(lead)} />
    <ContactAction
      key={lead.leadId}
      data={lead}
      leadAnalyticType={ContactInfoCtaAnalyticType.LeadMainPage}
    />
  </Surface>
);
