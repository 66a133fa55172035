import { BottomModalView } from '@vd/kit/bottom-modal';
import { type PropsWithChildren, useCallback, useState } from 'react';
import { ContactInfoCtaAnalyticType, getLeadTitle, type Lead, leadEnquirer } from '../model';
import { ContactAction } from './ContactAction';
import { ContactInfo } from './ContactInfo';
import { contactSheetContext } from './contactSheetContext';

/**
 * One contact sheet for all cards of a list. It belongs to the lead that was pressed: the cards
 * beneath it are recycled, and may show other leads by now.
 */
export function ContactSheetProvider({ children }: PropsWithChildren) {
  const [lead, setLead] = useState<Lead>();
  const [isVisible, setVisible] = useState(false);
  const close = useCallback(() => setVisible(false), []);
  const open = useCallback((pressed: Lead) => {
    setLead(pressed);
    setVisible(true);
  }, []);

  return (
    <contactSheetContext.Provider value={open}>
      {children}
      {lead && (
        <BottomModalView
          id="lead-contact"
          isVisible={isVisible}
          title={getLeadTitle(lead)}
          onClosePress={close}
          onBackButtonPress={close}
          onDismiss={close}
        >
          <ContactInfo enquirer={lead} />
          <ContactAction
            key={lead.leadId}
            data={{
              ...lead,
              enquirerType: lead.enquirerType ?? leadEnquirer(lead),
              quality: lead.quality ?? lead.leadInsights?.leadQuality,
            }}
            leadAnalyticType={ContactInfoCtaAnalyticType.LeadMainPage}
            onPress={close}
          />
        </BottomModalView>
      )}
    </contactSheetContext.Provider>
  );
}
