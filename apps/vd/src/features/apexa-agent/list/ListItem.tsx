import { Button } from '@vd/kit/button';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { themedStyles } from '@vd/shell/theme/themedStyles';
import { StyleSheet, View } from 'react-native';
import { getSlotName } from '../slots/getSlotName';
import { ListItemImage } from '../slots/ListItemImage';
import type { PlacementSlot } from '../slots/PlacementSlot';
import type { SlotPlace } from '../slots/slotKinds';
import { TransitPill } from '../slots/TransitPill';
import { SlotFacts } from './SlotFacts';
import { useSlotAction } from './useSlotAction';

interface Props extends SlotPlace {
  slot: PlacementSlot;
}

export function ListItem({ slot, ...place }: Props) {
  const { formatMessage } = useLocalize();
  const action = useSlotAction(slot, place);
  const styles = useStyles();
  const name = getSlotName(slot, formatMessage);
  const title = action && formatMessage({ id: action.titleId });
  return (
    <View style={styles.card}>
      <ListItemImage slot={slot} style={styles.picture} />
      <View style={styles.content}>
        <Text type={Text.types.BodyBold2} numberOfLines={2}>
          {name}
        </Text>
        {!!slot.completionYear && (
          <Text type={Text.types.CaptionTiny} style={styles.newTag}>
            {formatMessage({ id: 'common.new' })}
          </Text>
        )}
        {slot.transitColors && <TransitPill transitColors={slot.transitColors} />}
        <SlotFacts slot={slot} {...place} />
      </View>
      {title ? (
        <Button
          type={Button.types.Textonly}
          title={{ name: title }}
          accessibilityLabel={`${title}: ${name}`}
          onPress={action.open}
          style={styles.button}
        />
      ) : (
        <Text type={Text.types.Caption} style={styles.taken}>
          {formatMessage({ id: 'apexa_agent.taken' })}
        </Text>
      )}
    </View>
  );
}

const useStyles = themedStyles(({ colors, card, tag }) =>
  StyleSheet.create({
    card: { ...card, flex: 1, padding: 0, overflow: 'hidden' },
    picture: { height: 96 },
    content: { flexGrow: 1, gap: 4, padding: 12 },
    newTag: { ...tag, alignSelf: 'flex-start', backgroundColor: colors.infoMuted },
    taken: { padding: 12, paddingTop: 0 },
    button: { minHeight: 44, marginTop: -12, justifyContent: 'center' },
  }),
);
