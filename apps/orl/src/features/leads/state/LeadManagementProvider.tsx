import { createContext, type PropsWithChildren, useContext } from 'react';
import { useLeadManagementService } from './useLeadManagementService';

const LeadManagementContext = createContext<ReturnType<typeof useLeadManagementService> | null>(
  null,
);

/** Lets the list, the filters and the details work on the same leads. */
export const LeadManagementProvider = ({ children }: PropsWithChildren) => (
  <LeadManagementContext value={useLeadManagementService()}>{children}</LeadManagementContext>
);

export function useLeadManagement() {
  const leadManagement = useContext(LeadManagementContext);
  if (!leadManagement) {
    throw new Error('useLeadManagement must be used within a LeadManagementProvider');
  }
  return leadManagement;
}
