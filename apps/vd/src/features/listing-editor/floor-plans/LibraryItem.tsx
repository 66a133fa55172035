import { IconDeskora } from '@vd/kit/icon-font';
import { Image } from '@vd/kit/image';
import { Text } from '@vd/kit/text';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import { memo } from 'react';
import { View } from 'react-native';
import type { LibraryFloorPlanEntry } from '../media/library/LibraryFloorPlanEntry';
import { UnitInfo } from '../media/library/UnitInfo';
import { useFloorPlanStyles } from './useFloorPlanStyles';

interface LibraryItemProps {
  id: string;
  data: LibraryFloorPlanEntry;
  isSelected: boolean;
  index: number;
  onImagePress: (floorPlan: LibraryFloorPlanEntry) => void;
  onExpandButtonPress: (index: number) => void;
}

/** A floor plan of the project, which the agent ticks for the listing. */
export const LibraryItem = memo(
  ({ id, data, isSelected, index, onImagePress, onExpandButtonPress }: LibraryItemProps) => {
    const { card: styles } = useFloorPlanStyles();
    const { formatMessage } = useLocalize();
    const name = data.name ?? formatMessage({ id: 'edit_listings.floorplan' });
    return (
      <View style={styles.container}>
        <Touchable
          id={`${id}-cta`}
          role="checkbox"
          aria-checked={isSelected}
          accessibilityLabel={name}
          onPress={() => onImagePress(data)}
        >
          <Image id={`${id}-image`} source={data.url ?? data.V550} style={styles.image} />
          <View style={[styles.description, isSelected && styles.selectedDescription]}>
            <View style={styles.texts}>
              <Text type={Text.types.BodyBold2} numberOfLines={1} style={styles.text}>
                {name}
              </Text>
              <UnitInfo id={id} unit={data} />
            </View>
            {isSelected && <IconDeskora name={IconDeskora.icons.Check} style={styles.icon} />}
          </View>
        </Touchable>
        <Touchable
          id={`${id}-expand-cta`}
          accessibilityRole="button"
          accessibilityLabel={`${formatMessage({ id: 'edit_listings.more_enlarge_to_view' })}: ${name}`}
          onPress={() => onExpandButtonPress(index)}
          style={styles.expandButton}
        >
          <IconDeskora name={IconDeskora.icons.ArrowExpand} style={styles.icon} />
        </Touchable>
      </View>
    );
  },
);
LibraryItem.displayName = 'LibraryItem';
