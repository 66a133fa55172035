import { useScreenEnd } from '@core/navigation';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { ScrollableTabs } from '@vd/kit/scrollable-tabs/ScrollableTabs';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { ScrollView, StyleSheet } from 'react-native';

const sites = [
  { key: 'youtube', title: 'Youtube' },
  { key: 'vimeo', title: 'Vimeo' },
];
const steps = ['open', 'share', 'copy', 'paste'];

/** How to find the link of a video. */
export function EmbedVideosGuideScreen() {
  const { formatMessage } = useLocalize();
  const [index, setIndex] = useState(0);
  const content = useScreenEnd(styles.content);
  return (
    <ScrollableTabs
      index={index}
      onIndexChanged={setIndex}
      routes={sites}
      isSearchVisible={false}
      renderScene={({ route: { title } }) => (
        <ScrollView contentContainerStyle={content}>
          {steps.map((step, place) => (
            <Text key={step} type={Text.types.BodyRegular1}>
              {`${place + 1}. `}
              {formatMessage({ id: `edit_listings.embed_guide.${step}` }, { site: title ?? '' })}
            </Text>
          ))}
        </ScrollView>
      )}
    />
  );
}

const styles = StyleSheet.create({ content: { padding: 16, gap: 12 } });
