import { MediaTypes } from '@core/services/media';
import { getMimeType, MimeType } from '@feature/agent-profile/media/getMimeType';
import { type RouteProp, useRoute } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { Carousel } from '@tessel/carousel';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import { TesselImage } from '@tessel/image';
import { useTessel } from '@tessel/theme';
import { StyleSheet, useWindowDimensions, View } from 'react-native';
import { SafeAreaView } from 'react-native-safe-area-context';
import type { CoverMedia } from '../../../data/storedForms';
import { regionBaseUrl } from '../../../regionBaseUrl';
import { useAgentsTranslation } from '../../../useAgentsTranslation';
import { useProfileNavigation } from '../../../useProfileNavigation';
import { coverSize } from '../display/coverSize';
import { VideoCover } from './VideoCover';

interface MediaViewProps {
  media: CoverMedia;
  referer: string;
  imageWidth: number;
  isShown: boolean;
}

function MediaView({ media, referer, imageWidth, isShown }: MediaViewProps) {
  const { height } = coverSize(imageWidth);
  const box = { width: imageWidth, height: Math.max(250, Math.min(height, 450)) };
  // The type of a linked video may be that of its still image.
  const isPhoto =
    getMimeType(media.mimeType) === MimeType.Image && media.mediaType !== MediaTypes.Vtour;
  return isPhoto ? (
    <TesselImage src={media.mediaUrl} aspectRatio="unset" objectFit="cover" style={box} />
  ) : (
    <VideoCover media={media} referer={referer} isShown={isShown} style={box} />
  );
}

/** The media of the cover, as large as the phone shows them. */
export function CoverMediaScreen() {
  const { params } = useRoute<RouteProp<{ cover?: { data?: CoverMedia[]; index?: number } }>>();
  const { width } = useWindowDimensions();
  const { color, spacing } = useTessel();
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  if (!params?.data) return null;

  const { data, index = 0 } = params;
  const backgroundColor = color('fill/static/secondary');
  const padding = { paddingHorizontal: spacing('x4'), paddingVertical: spacing('x6') };
  return (
    <SafeAreaView style={styles.screen}>
      <View style={[styles.bar, padding, { backgroundColor }]}>
        <RoundButton
          small
          type="dark"
          testID="cover-media-close-button"
          accessibilityLabel={translate('close')}
          onPress={() => navigation.goBack()}
        >
          <CrossedLargeCloseOutline />
        </RoundButton>
      </View>
      <View style={styles.media}>
        <Carousel
          data={data}
          width={width}
          initialScrollIndex={index}
          swipeable={data.length > 1}
          renderItem={({ item, isShown }) => (
            <MediaView media={item} referer={regionBaseUrl} imageWidth={width} isShown={isShown} />
          )}
        >
          {data.length > 1 && <Carousel.DotPagination style={[styles.dots, { backgroundColor }]} />}
        </Carousel>
      </View>
    </SafeAreaView>
  );
}

const styles = StyleSheet.create({
  screen: { flex: 1, backgroundColor: '#000000' },
  bar: { height: 88, zIndex: 1, justifyContent: 'center' },
  media: { flex: 1, justifyContent: 'center' },
  dots: { position: 'absolute', bottom: 16 },
});
