import { createContext, type PropsWithChildren, useContext } from 'react';
import { useLeadManagementService } from './useLeadManagementService';

const LeadManagementContext = createContext<ReturnType<typeof useLeadManagementService> | null>(
  null,
);

const UnreadLeadsContext = createContext(0);

/** Lets the list, the filters and the details work on the same leads. */
export function LeadManagementProvider({ children }: PropsWithChildren) {
  const leadManagement = useLeadManagementService();
  return (
    <LeadManagementContext value={leadManagement}>
      <UnreadLeadsContext value={leadManagement.leadCount.unread}>{children}</UnreadLeadsContext>
    </LeadManagementContext>
  );
}

/** For who needs no more than their number, and is not to be drawn anew with all else. */
export const useUnreadLeads = () => useContext(UnreadLeadsContext);

export function useLeadManagement() {
  const leadManagement = useContext(LeadManagementContext);
  if (!leadManagement) {
    throw new Error('useLeadManagement must be used within a LeadManagementProvider');
  }
  return leadManagement;
}
