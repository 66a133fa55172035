import { lazyScreen } from '@core/navigation';
import { NoticeHost } from '@core/notices';
import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { SheetHost } from '@core/sheets/SheetHost';
import { AtelionNavigator } from '@orl/app/navigation/AtelionNavigator';
import { LinkedNavigation } from '@orl/app/navigation/LinkedNavigation';
import { DeepLinkContext } from '@orl/base/links/DeepLinkContext';
import { useBootstrapDeepLinks } from '@orl/base/links/useBootstrapDeepLinks';
import { CreditPurchasesProvider } from '@orl/domain/credits/CreditPurchasesProvider';
import { AppStateProvider } from '@orl/domain/session/AppStateProvider';
import { TrendwellProvider } from '@orl/domain/session/TrendwellProvider';
import type { User } from '@orl/domain/session/useUser';
import { UserContext } from '@orl/domain/session/useUser';
import { LeadManagementProvider } from '@orl/features/leads/state/LeadManagementProvider';
import { useMemo } from 'react';

const NewLeadStream = lazyScreen(
  async () => (await import('@orl/features/leads/new-leads/NewLeadStream')).NewLeadStream,
);
const Prompts = lazyScreen(async () => (await import('@orl/features/onboarding/Prompts')).Prompts);

interface Props {
  user: User;
  setUser: (user: User) => void;
}

/** The app of a signed-in agent, with what all of its screens share. Only a new start ends it. */
export function SignedIn({ user, setUser }: Props) {
  const { deepLinkContextInitValue, LINKING_PROPS } = useBootstrapDeepLinks();
  const userState = useMemo(() => ({ user, setUser }), [user, setUser]);
  return (
    <UserContext value={userState}>
      <AppStateProvider>
        <TrendwellProvider>
          <DeepLinkContext value={deepLinkContextInitValue}>
            <GatewayProvider>
              <LinkedNavigation linking={LINKING_PROPS}>
                <CreditPurchasesProvider>
                  <LeadManagementProvider>
                    <NewLeadStream />
                    <SheetHost>
                      <AtelionNavigator />
                    </SheetHost>
                    <NoticeHost />
                    <Prompts />
                  </LeadManagementProvider>
                </CreditPurchasesProvider>
              </LinkedNavigation>
            </GatewayProvider>
          </DeepLinkContext>
        </TrendwellProvider>
      </AppStateProvider>
    </UserContext>
  );
}
