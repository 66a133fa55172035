import { NOOP } from '@vd/base/constants/defaults';
import { ContactInfoCtaAnalyticType } from '@vd/domain/lead/leadAnalytics';
import { createContext, useContext } from 'react';
import type { Lead } from '../model/Lead';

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
