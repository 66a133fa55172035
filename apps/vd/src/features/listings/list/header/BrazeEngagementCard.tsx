import { links } from '@platform/links';
import { type ContentCard, messaging } from '@platform/messaging';
import { Button, IconButton } from '@tessel/button';
import { CrossedSmallDeleteRemoveOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { logFailure } from '@vd/base/logging/logFailure';
import { Image } from '@vd/kit/Image';
import { useEffect, useState } from 'react';
import { StyleSheet, View } from 'react-native';

export const ICON_SIZE = 16;
export const IMAGE_SIZE = 60;

interface Props {
  /** The card shows when its `extras` hold all of these. */
  filters?: readonly { key: string; value: string }[];
  variant?: string;
}

/** The first message of the operator that is meant for this place. */
export function BrazeEngagementCard({ filters = [], variant = 'white' }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const [cards, setCards] = useState<ContentCard[]>([]);

  useEffect(() => {
    let isOver = false;
    const end = () => {
      isOver = true;
      unsubscribe();
      setCards([]);
    };
    const read = async () => {
      try {
        const current = await messaging.cards();
        if (!isOver) setCards(current);
      } catch (failure) {
        logFailure('fetching content cards', failure);
        end();
      }
    };
    const unsubscribe = messaging.onCards(read);
    read();
    return end;
  }, []);

  const card = cards.find(
    ({ dismissed, extras }) =>
      !dismissed && filters.every(({ key, value }) => extras[key] === value),
  );
  if (!card) return null;
  const { id, title, cardDescription, image, url, domain } = card;

  const dismiss = () => {
    messaging.logCardDismissed(id).catch((failure) => logFailure('dismissing a card', failure));
    setCards(cards.filter((other) => other !== card));
  };
  const open = () => {
    if (!url) return;
    messaging.logCardImpression(id).catch((failure) => logFailure('marking a card', failure));
    links.open(url);
  };

  return (
    <Surface
      borderRadius="large"
      backgroundColor={variant === 'white' ? 'fill/neutral/secondary' : 'fill/neutral/primary'}
      style={{ padding: spacing('x4'), gap: spacing('x3') }}
    >
      <View style={[styles.row, { gap: spacing('x3') }]}>
        {!!image && <Image source={image} style={styles.image} />}
        <View style={styles.texts}>
          <Text typography="label/s" numberOfLines={2}>
            {title}
          </Text>
          <Text typography="label/xs" numberOfLines={2}>
            {cardDescription}
          </Text>
        </View>
        <IconButton
          aria-label={formatMessage({ id: 'kit.close' })}
          hitSlop={14}
          onPress={dismiss}
          style={styles.icon}
        >
          <CrossedSmallDeleteRemoveOutline width={ICON_SIZE} height={ICON_SIZE} />
        </IconButton>
      </View>
      {!!domain && (
        <Button small type="secondary" onPress={open}>
          <Button.Text>{domain}</Button.Text>
        </Button>
      )}
    </Surface>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row' },
  image: { width: IMAGE_SIZE, height: IMAGE_SIZE, borderRadius: 8 },
  texts: { flex: 1, gap: 4 },
  icon: { width: ICON_SIZE, height: ICON_SIZE },
});
