import { Config } from '@core/env';
import { links } from '@platform/links';
import { Accordion } from '@tessel/accordion';
import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { noventaUrl } from '@vd/base/endpoints/urls';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { Loader } from '@vd/kit/Loader';
import { type PropsWithChildren, useCallback, useEffect, useState } from 'react';
import { ScrollView, StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { currentTokenOf } from './content/currentTokenOf';
import { RECOMMENDED_MODULES, type RecommendedModule } from './content/RECOMMENDED_MODULES';
import { TEASER } from './content/TEASER';
import { NvsSegmentActions, useNVSSegment } from './content/useNVSSegment';
import { shopPaths, useOpenLinkWithToken } from './content/useOpenLinkWithToken';
import { HLNWidget } from './hollin/HLNWidget';
import { PicturedCard } from './modules/PicturedCard';
import { Section } from './modules/Section';
import { SubscribedModules } from './modules/SubscribedModules';
import { Promo } from './promo/Promo';
import { authenticateUser, type NoventaUser } from './sign-in/authenticateUser';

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

interface RecommendedModulesProps {
  recommendedModules: readonly RecommendedModule[];
  onSubscribeMore: () => void;
}

/** Some modules that the agent does not have yet. */
function RecommendedModules({ recommendedModules, onSubscribeMore }: RecommendedModulesProps) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Section title={formatMessage({ id: 'noventa.recommended' })}>
      <View style={{ gap: spacing('x4'), marginHorizontal: spacing('x4') }}>
        {recommendedModules.map(({ id, title, description, thumbnailUrl, value }) => (
          <PicturedCard key={id} picture={thumbnailUrl} title={title} description={description}>
            <RecommendedModulesPriceTag value={value} />
            {!!videos[id - 1] && <VideoLink address={videos[id - 1]} title={title} />}
          </PicturedCard>
        ))}
        <Button type="secondary" onPress={onSubscribeMore}>
          <Button.Text>{formatMessage({ id: 'noventa.pick_modules' })}</Button.Text>
        </Button>
      </View>
    </Section>
  );
}

/** By the place of the module. */
const videos = Config.MODULE_VIDEOS.split(',');

function VideoLink({ address = '', title }: { address?: string; title: string }) {
  const { formatMessage } = useLocalize();
  const send = useNVSSegment();
  return (
    <Button
      type="link"
      aria-label={`${formatMessage({ id: 'noventa.video' })}: ${title}`}
      onPress={() => {
        send(NvsSegmentActions.LearnMoreAboutModules);
        links.open(address);
      }}
    >
      <Button.Text>{formatMessage({ id: 'noventa.video' })}</Button.Text>
    </Button>
  );
}

/** What a module costs in a month. */
function RecommendedModulesPriceTag({ value }: { value: string }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={{ paddingHorizontal: spacing('x4'), paddingVertical: spacing('x3') }}
    >
      <Text typography="label/xs">
        {formatMessage({ id: 'noventa.from' })}
        {' S$ '}
        <Text typography="label/s">{value}</Text>/{formatMessage({ id: 'noventa.month' })}
      </Text>
    </Surface>
  );
}

/** Invites an agent without a package to choose one. */
function Teaser() {
  const { spacing } = useTessel();
  const send = useNVSSegment();
  const openLinkWithToken = useOpenLinkWithToken();
  const { title, description, thumbnailUrl, linkText } = TEASER;
  return (
    <View style={{ marginTop: spacing('x8'), marginHorizontal: spacing('x4') }}>
      <PicturedCard picture={thumbnailUrl} title={title} description={description}>
        <Button
          type="link"
          onPress={() => {
            send(NvsSegmentActions.HeadToPackageSelection);
            openLinkWithToken(shopPaths.packages);
          }}
        >
          <Button.Text>{linkText}</Button.Text>
        </Button>
      </PicturedCard>
    </View>
  );
}

function Faq() {
  const { color, spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Section title={formatMessage({ id: 'noventa.faq' })}>
      {useFaqContent().map(({ question, answer, list = [] }, index) => (
        <FaqItem key={question} title={question} index={index}>
          <Text typography="body/xs">{answer}</Text>
          {list.map((point) => (
            <View key={point} style={[faqStyles.point, { gap: spacing('x2') }]}>
              <View style={[faqStyles.bullet, { backgroundColor: color('text/active/primary') }]} />
              <Text typography="body/xs" style={faqStyles.text}>
                {point}
              </Text>
            </View>
          ))}
        </FaqItem>
      ))}
    </Section>
  );
}

const faqStyles = StyleSheet.create({
  point: { flexDirection: 'row', alignItems: 'baseline' },
  bullet: { width: 8, height: 8, borderRadius: 4 },
  text: { flex: 1 },
});

interface FaqEntry {
  question: string;
  answer: string;
  /** Points below the answer. */
  list?: string[];
}

/** The questions in their order, with the points of their answers. */
const entries = [
  { id: 'noventa.faq.what' },
  { id: 'noventa.faq.buy', list: ['noventa.faq.buy.packages', 'noventa.faq.buy.modules'] },
  { id: 'noventa.faq.start' },
  { id: 'noventa.faq.where' },
];

function useFaqContent(): FaqEntry[] {
  const { formatMessage } = useLocalize();
  return entries.map(({ id, list }) => ({
    question: formatMessage({ id }),
    answer: formatMessage({ id: `${id}.answer` }),
    list: list?.map((point) => formatMessage({ id: point })),
  }));
}

interface FaqItemProps extends PropsWithChildren {
  title: string;
  index: number;
}

/** A question that opens its answer. */
function FaqItem({ title, index, children }: FaqItemProps) {
  const [isExpanded, setExpanded] = useState(false);
  const send = useNVSSegment();
  return (
    <Accordion hasDivider expanded={isExpanded}>
      <Accordion.Header
        onPress={() => {
          if (!isExpanded) send(NvsSegmentActions.ReadAnFaq, { index });
          setExpanded(!isExpanded);
        }}
      >
        <Accordion.Header.Title typography="body/m" numberOfLines={5}>
          {title}
        </Accordion.Header.Title>
      </Accordion.Header>
      <Accordion.Panel>{children}</Accordion.Panel>
    </Accordion>
  );
}

type SignIn =
  { state: 'loading' | 'failed'; user?: undefined } | { state: 'done'; user: NoventaUser };

/** Signs in when the screen opens, and again when the agent asks for it. */
function useAuthenticateUser() {
  const { auth, appState } = useStore();
  const [signIn, setSignIn] = useState<SignIn>({ state: 'loading' });

  const authenticate = useCallback(async () => {
    setSignIn({ state: 'loading' });
    try {
      const origin = noventaUrl(appState.locale) ?? '';
      const user = await authenticateUser(origin, await currentTokenOf(auth));
      setSignIn({ state: 'done', user });
    } catch {
      // Nothing is logged: the failure may hold a token.
      setSignIn({ state: 'failed' });
    }
  }, [auth, appState]);

  useEffect(() => {
    authenticate();
  }, [authenticate]);

  return { ...signIn, authenticate };
}

/** The agent could not be signed in. */
function ErrorView({ onRefresh }: { onRefresh: () => void }) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <View style={{ gap: spacing('x4'), padding: spacing('x4') }}>
      <Text style={errorViewStyles.text}>{formatMessage({ id: 'noventa.error' })}</Text>
      <Button onPress={onRefresh}>
        <Button.Text>{formatMessage({ id: 'noventa.refresh' })}</Button.Text>
      </Button>
    </View>
  );
}

const errorViewStyles = StyleSheet.create({ text: { textAlign: 'center' } });
