import { NOOP } from '@vd/base/constants/defaults';
import type { Lead } from '@vd/domain/lead/Lead';
import { ContactInfoCtaAnalyticType } from '@vd/domain/lead/leadAnalytics';
import { createContext, useContext } from 'react';

interface ContactSheet {
  /** Offers the ways to reach an enquirer. */
  openSheet: (lead: Lead) => void;
  /** Where the cards stand. */
  leadAnalyticType: ContactInfoCtaAnalyticType;
  /** The service knows now that the agent has contacted an enquirer. */
  onContacted?: () => void;
}

export const contactSheetContext = createContext<ContactSheet>({
  openSheet: NOOP,
  leadAnalyticType: ContactInfoCtaAnalyticType.LeadMainPage,
});

export const useContactSheet = () => useContext(contactSheetContext);
