import { NavigationContainer } from '@react-navigation/native';
import { AppStore } from '@vd/domain/AppStore';
import { StoreProvider } from '@vd/domain/StoreProvider';
import { StyleSheet, View } from 'react-native';
import { WidgetFactory } from './WidgetFactory';

const picture =
  'data:image/svg+xml;utf8,<svg xmlns="http://www.w3.org/2000/svg" viewBox="0 0 9 5"><rect width="9" height="5" fill="teal"/></svg>';

const counts = [
  { name: 'Active', value: 12, cta: '/listing?status_code=ACT' },
  { name: 'Boosted', value: 3, cta: '/listing?products=isBoosted' },
  { name: 'Drafts', value: 0, cta: '/listing?status_code=DRAFT' },
];

const listingLimit = {
  title: 'You have reached your limit',
  message: 'Take a listing down, or upgrade your package.',
};

const store = new AppStore();

const draw = (widgets: Record<string, object>) => (
  <StoreProvider value={store}>
    <NavigationContainer>
      <View style={styles.column}>
        <WidgetFactory
          layout={Object.keys(widgets)}
          widgets={Object.fromEntries(
            Object.entries(widgets).map(([layoutType, widget]) => [
              layoutType,
              { layoutType, ...widget },
            ]),
          )}
        />
      </View>
    </NavigationContainer>
  </StoreProvider>
);

export const Numbers = () =>
  draw({
    listingCount: { title: 'My listings', data: { counts, listingLimit } },
    messageCounts: { title: 'Messages' },
    subscription: {
      title: 'My package',
      data: {
        plan: {
          title: 'Advanced',
          validity: 'Valid until <strong>31 Dec 2030</strong>',
          ctaTitle: 'Upgrade',
          cta: '/upgrade',
        },
        credits: {
          title: 'Ad credits',
          amount: '120 credits',
          ctaTitle: 'Report',
          cta: '/reports',
        },
      },
    },
    insight: {
      title: 'Your market',
      data: {
        propertyTypeText: 'Condominium',
        demand: { status: 'very-high', statusText: 'Very high', score: 80 },
        supply: { status: 'low', statusText: 'Low', score: 20 },
      },
    },
  });

export const Nothing = () =>
  draw({
    listingCountEmpty: {
      data: {
        title: 'You have no listings yet',
        subTitle: 'Your first one takes five minutes.',
        ctaTitle: 'Create a listing',
      },
    },
    leadManagementEmpty: {
      title: 'Latest leads',
      data: {
        text1: 'No leads yet',
        text2: 'They show here as soon as somebody asks about a listing.',
        ctaTitle: 'See my listings',
      },
    },
    messageCountsNoMessageSG: {
      data: {
        no_message_title: 'No messages',
        no_message_description: 'Boost a listing to be seen by more buyers.',
        cta_title: 'Boost',
      },
    },
    subscriptionEmpty: { data: { title: 'You have no package', ctaTitle: 'Choose one' } },
    insightEmpty: { data: { title: 'No insights yet' } },
  });

export const News = () =>
  draw({
    pendingPayment: { data: { message: 'Your last payment is not finished.' } },
    customWidgetOne: { data: { thumbnail: picture, caption: 'Meet us at the property fair' } },
    customWidgetTwo: {
      title: 'New stamp duty',
      data: { thumbnail: picture, description: 'What your buyers need to know from July.' },
    },
    imageBannerWidgetTypeOne: { title: 'Fair', data: { url: picture } },
  });

const styles = StyleSheet.create({ column: { gap: 24, marginHorizontal: -16 } });
