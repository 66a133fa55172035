import { Button } from '@vd/kit/button';
import { Loader } from '@vd/kit/loader';
import { Text } from '@vd/kit/text';
import { useStore } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';

/** Tells at the end of the list whether there is more to come. */
export const ListFooterComponent = observer(() => {
  const { listings } = useStore();
  const { footer } = useTheme().list;
  const { formatMessage } = useLocalize();
  if (listings.isFetchMore && !listings.isSearching) {
    return (
      <View style={footer}>
        <Loader />
      </View>
    );
  }
  if (!listings.fetchInfo.error) return null;
  return (
    <View style={footer}>
      <Text type={Text.types.CaptionText}>{formatMessage({ id: 'listings.more_failed' })}</Text>
      <Button
        id="listings-more-cta"
        type={Button.types.Textonly}
        title={{ name: formatMessage({ id: 'netinfo.btn.try.again' }) }}
        onPress={() => listings.fetchListing()}
      />
    </View>
  );
});
