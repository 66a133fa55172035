import { BuildProfile } from '@core/env';
import { useFeatureTexts } from '@core/i18n';
import { oncePerPress } from '@core/navigation';
import { ScreenErrorBoundary } from '@core/result-ui';
import { HydrateAtoms } from '@core/usecase';
import { createNativeStackNavigator } from '@react-navigation/native-stack';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { KelpioHome } from './home/KelpioHome';
import { KelpioTranslation } from './KelpioTranslation';
import { KelpioHeader } from './layout/KelpioHeader';
import { KelpioProject } from './projects/KelpioProject';
import { type KelpioRoutes, Screen } from './Screen';
import { agentIdAtom, localeAtom, packageTypeAtom } from './state';
import { KelpioTransactions } from './transactions/KelpioTransactions';

export interface KelpioNavigatorProps {
  agentId?: string;
  /** The name or the code of the agent's package. */
  packageType?: string;
  route?: { params?: { locale?: string } };
}

const Stack = createNativeStackNavigator<KelpioRoutes>();

/** The sales of property in Malaysia. The shells mount it as one of their screens. */
export function KelpioNavigator({ agentId, packageType = '', route }: KelpioNavigatorProps) {
  useFeatureTexts(KelpioTranslation);
  const { top } = useSafeAreaInsets();
  // The other shells keep the status bar clear themselves.
  const statusBarHeight = BuildProfile.select({ orlenta: top, default: 0 });
  return (
    <ScreenErrorBoundary>
      <HydrateAtoms
        atomValues={[
          [localeAtom, route?.params?.locale ?? 'en-MY'],
          [packageTypeAtom, packageType],
          ...(agentId ? [[agentIdAtom, agentId] as const] : []),
        ]}
      >
        <Stack.Navigator
          initialRouteName={Screen.Home}
          UNSTABLE_router={oncePerPress}
          screenOptions={{ header: () => <KelpioHeader statusBarHeight={statusBarHeight} /> }}
        >
          <Stack.Screen name={Screen.Home} component={KelpioHome} />
          <Stack.Screen name={Screen.Projects} component={KelpioProject} />
          <Stack.Screen name={Screen.Transactions} component={KelpioTransactions} />
        </Stack.Navigator>
      </HydrateAtoms>
    </ScreenErrorBoundary>
  );
}
