import { lazyScreen } from '@core/navigation';
import { GatewayProvider } from '@core/sheets/GatewayProvider';
import { SheetHost } from '@core/sheets/SheetHost';
import { LeadManagementProvider } from '@orl/features/leads/state/LeadManagementProvider';
import { useMemo } from 'react';
import { DeepLinkContext, useBootstrapDeepLinks } from '../deep-links';
import { AtelionNavigator } from '../navigation/AtelionNavigator';
import { LinkedNavigation } from '../navigation/LinkedNavigation';
import { AppStateProvider, TrendwellProvider, type User, UserContext } from '../providers';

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
                <LeadManagementProvider>
                  <NewLeadStream />
                  <AtelionNavigator />
                  <SheetHost />
                  <Prompts />
                </LeadManagementProvider>
              </LinkedNavigation>
            </GatewayProvider>
          </DeepLinkContext>
        </TrendwellProvider>
      </AppStateProvider>
    </UserContext>
  );
}
