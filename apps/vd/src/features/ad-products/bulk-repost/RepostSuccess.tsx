import { IconDeskora } from '@vd/kit/icon-font';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useAdProductStyles } from '../styles';
import { ListingsGroup } from './ListingsGroup';
import type { RepostEntry } from './RepostEntry';
import { ResultPage } from './ResultPage';

interface Props {
  listings: readonly RepostEntry[];
  onBackToListingButtonPress: () => void;
}

/** Every listing has been reposted. */
export function RepostSuccess({ listings, onBackToListingButtonPress }: Props) {
  const { bulkActionResultStyle: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  return (
    <ResultPage onBackToListingButtonPress={onBackToListingButtonPress}>
      <View style={styles.heading}>
        <IconDeskora id="ok-circle-icon" name={IconDeskora.icons.OkCircled} style={styles.icon} />
        <Text type={Text.types.H5}>{formatMessage({ id: 'bulk_action.repost_done' })}</Text>
      </View>
      <ListingsGroup isSuccess listings={listings} />
    </ResultPage>
  );
}
