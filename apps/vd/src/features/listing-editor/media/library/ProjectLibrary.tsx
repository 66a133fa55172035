import { useLocalize } from '@vd/base/locale/useLocalize';
import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import type { PropsWithChildren } from 'react';
import { StyleSheet, View } from 'react-native';

interface ProjectLibraryProps extends PropsWithChildren {
  /** The end of the key of the text. */
  title: 'project_photos' | 'project_floorplans';
  /** Left out where there is nothing to choose from. */
  onPress?: () => void;
}

/** What the listing takes from its project, with the way to all that there is. */
export function ProjectLibrary({ title, onPress, children }: ProjectLibraryProps) {
  const { formatMessage } = useLocalize();
  return (
    <View style={styles.library}>
      <View style={styles.header}>
        <Text type={Text.types.BodyBold2} style={styles.title}>
          {formatMessage({ id: `edit_listings.${title}` })}
        </Text>
        {onPress && (
          <Button
            id={`${title}-choose`}
            type={Button.types.Textonly}
            title={{ name: formatMessage({ id: 'edit_listings.choose' }) }}
            accessibilityLabel={formatMessage({ id: `edit_listings.choose_${title}` })}
            onPress={onPress}
          />
        )}
      </View>
      <View style={styles.tiles}>{children}</View>
    </View>
  );
}

const styles = StyleSheet.create({
  library: { gap: 8 },
  header: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between' },
  title: { flexShrink: 1 },
  tiles: { flexDirection: 'row', flexWrap: 'wrap', gap: 12 },
});
