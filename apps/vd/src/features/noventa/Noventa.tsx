import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { Loader } from '@vd/kit/loader';
import { useEffect } from 'react';
import { ScrollView, StyleSheet } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { RECOMMENDED_MODULES } from './content/RECOMMENDED_MODULES';
import { NvsSegmentActions, useNVSSegment } from './content/useNVSSegment';
import { shopPaths, useOpenLinkWithToken } from './content/useOpenLinkWithToken';
import { ErrorView } from './help/ErrorView';
import { Faq } from './help/Faq';
import { HLNWidget } from './hollin/HLNWidget';
import { RecommendedModules } from './modules/RecommendedModules';
import { SubscribedModules } from './modules/SubscribedModules';
import { Teaser } from './modules/Teaser';
import { Promo } from './promo/Promo';
import type { NoventaUser } from './sign-in/authenticateUser';
import { useAuthenticateUser } from './sign-in/useAuthenticateUser';

const recommendations = 3;

function Content({ user }: { user: NoventaUser }) {
  const { hlnWidgetData, subscribedModules, haveActivePackage, isSelfServeDisabled } = user;
  const { spacing } = useTessel();
  const { bottom } = useSafeAreaInsets();
  const send = useNVSSegment();
  const openLinkWithToken = useOpenLinkWithToken();

  const subscribeMore = () => {
    send(NvsSegmentActions.HeadToPickYourOwnModules);
    openLinkWithToken(shopPaths.modules);
  };
  const held = subscribedModules.map(({ title }) => title);
  const recommended = RECOMMENDED_MODULES.filter(({ title }) => !held.includes(title));

  return (
    <ScrollView
      showsVerticalScrollIndicator={false}
      contentContainerStyle={{ paddingBottom: bottom + spacing('x4') }}
    >
      {hlnWidgetData && (
        <HLNWidget hlnWidgetData={hlnWidgetData} isSelfServeDisabled={isSelfServeDisabled} />
      )}
      <Promo />
      {subscribedModules.length > 0 && (
        <SubscribedModules
          subscribedModules={subscribedModules}
          isSelfServeDisabled={isSelfServeDisabled}
          onSubscribeMore={subscribeMore}
        />
      )}
      {!isSelfServeDisabled && recommended.length > 0 && (
        <RecommendedModules
          recommendedModules={recommended.slice(0, recommendations)}
          onSubscribeMore={subscribeMore}
        />
      )}
      {!isSelfServeDisabled && !haveActivePackage && <Teaser />}
      {!isSelfServeDisabled && <Faq />}
    </ScrollView>
  );
}

/** The door to the operator's market data, which agents buy and use on a site of its own. */
export function Noventa() {
  const { state, user, authenticate } = useAuthenticateUser();
  const send = useNVSSegment();
  useEffect(() => send(NvsSegmentActions.ToOpenNoventaScreenInDeskora), [send]);
  return (
    <Surface backgroundColor="surface" style={[styles.page, !user && styles.centred]}>
      {state === 'loading' && <Loader size="large" />}
      {state === 'failed' && <ErrorView onRefresh={authenticate} />}
      {user && <Content user={user} />}
    </Surface>
  );
}

const styles = StyleSheet.create({
  page: { flex: 1 },
  centred: { alignItems: 'center', justifyContent: 'center' },
});
