import { useTranslate } from '@core/i18n';
import { Button } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { Ai3StarsSparklesFill } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { StyleSheet, View } from 'react-native';
import { ListingCreationTranslation } from '../../../ListingCreationTranslation';

interface Props {
  /** Nothing while the video is being made. */
  onGenerate?: () => void;
}

/** Offers a video that AI makes of the photos. */
export function AiVideoCard({ onGenerate }: Props) {
  const t = useTranslate(ListingCreationTranslation.namespace);
  const { spacing } = useTessel();
  const state = onGenerate ? 'generate' : 'generated';
  return (
    <Surface
      backgroundColor="fill/neutral/primary"
      borderRadius="medium"
      testID="test-ai-video-card"
      style={[styles.card, { padding: spacing('x4'), gap: spacing('x3') }]}
    >
      <Icon icon={Ai3StarsSparklesFill} />
      <View style={[styles.texts, { gap: spacing('x2') }]}>
        <Text typography="label/s">{t('ai_video')}</Text>
        <Text typography="body/xs">
          {t(`listing_videos_section_ai_video_card_sub_heading_${state}`)}
        </Text>
        {onGenerate && (
          <Button
            small
            type="secondary"
            testID="test-ai-generate-card"
            onPress={onGenerate}
            style={styles.action}
          >
            <Button.Text>{t('generate')}</Button.Text>
          </Button>
        )}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  card: { flexDirection: 'row' },
  texts: { flex: 1 },
  action: { alignSelf: 'flex-start' },
});
