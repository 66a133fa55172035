import { type NavigationProp, type ParamListBase, useNavigation } from '@react-navigation/native';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { NoLeads } from '@vd/artwork/pictures/NoLeads';
import { EmptyState } from '@vd/kit/empty-state';
import { WEB_VIEW } from '@vd/shell/constants/routes';
import { webHostUrl } from '@vd/shell/endpoints';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';

/** An agent without watchlists learns what they are, unless they had some a moment ago. */
export function NoWatchlists({ isFirstVisit }: { isFirstVisit: boolean }) {
  const { spacing } = useTessel();
  const { formatMessage, locale } = useLocalize();
  const navigation = useNavigation<NavigationProp<ParamListBase>>();

  const learnMore = () =>
    navigation.navigate(WEB_VIEW, {
      headerTitle: formatMessage({ id: 'trendwell.title' }),
      uri: `${webHostUrl(locale)}/trendwell`,
    });

  return (
    <View style={[styles.page, { padding: spacing('x4') }]}>
      {isFirstVisit ? (
        <EmptyState
          imageSource={<NoLeads />}
          title={formatMessage({ id: 'trendwell.introducing_trendwell_title' })}
          body={
            <Text typography="body/xs" color="text/active/secondary">
              {formatMessage({ id: 'trendwell.introducing_trendwell_description' })}{' '}
              <Text role="link" typography="body/xs" underline onPress={learnMore}>
                {formatMessage({ id: 'common.learn.more' })}
              </Text>
            </Text>
          }
        />
      ) : (
        <EmptyState
          imageSource={<NoLeads />}
          title={formatMessage({ id: 'trendwell.no_watchlists_title' })}
          body={formatMessage({ id: 'trendwell.no_watchlists_description' })}
        />
      )}
    </View>
  );
}

const styles = StyleSheet.create({ page: { flex: 1, justifyContent: 'center' } });
