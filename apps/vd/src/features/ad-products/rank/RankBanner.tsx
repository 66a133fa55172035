import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { View } from 'react-native';
import { useAdProductStyles } from '../styles';
import { fontMap } from './ACTIONS';

interface RankBannerProps {
  rank?: number;
  district: string;
  /** As the agent reads it. */
  rankUpdatedAt: string;
}

/** The place of a listing in its district. */
export function RankBanner({ rank, district, rankUpdatedAt }: RankBannerProps) {
  const { formatMessage } = useLocalize();
  const { rankBanner: styles } = useAdProductStyles();
  const place = `${rank ?? '-'}`;
  return (
    <View style={styles.container}>
      <View style={styles.badge}>
        <Text style={[styles.rank, { fontSize: fontMap[place.length] }]}>{place}</Text>
      </View>
      <View style={styles.texts}>
        <Text type={Text.types.BodyBold2}>{formatMessage({ id: 'listings.rank' })}</Text>
        {!!district && <Text type={Text.types.BodyRegular3}>{district}</Text>}
        <Text type={Text.types.Caption}>
          {formatMessage({ id: 'listing-rank-modal-updated' }, { time: rankUpdatedAt })}
        </Text>
      </View>
    </View>
  );
}
