import { Button } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { StyleSheet, View } from 'react-native';
import { isNew, toDurationDate } from '../content/dates';
import { NvsSegmentActions, useNVSSegment } from '../content/useNVSSegment';
import { useOpenLinkWithToken } from '../content/useOpenLinkWithToken';
import type { SubscribedModule } from '../sign-in/subscribedModulesOf';
import { Card } from './Card';
import { Section } from './Section';

interface Props {
  subscribedModules: readonly SubscribedModule[];
  isSelfServeDisabled: boolean;
  onSubscribeMore: () => void;
}

/** The modules that the agent has, and the way to them. */
export function SubscribedModules({
  subscribedModules,
  isSelfServeDisabled,
  onSubscribeMore,
}: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const send = useNVSSegment();
  const openLinkWithToken = useOpenLinkWithToken();
  return (
    <Section title={formatMessage({ id: 'noventa.subscribed' })}>
      <View style={{ gap: spacing('x4'), marginHorizontal: spacing('x4') }}>
        {subscribedModules.map(({ id, title, startDate, endDate, link }) => (
          <View key={id}>
            <Card style={[styles.row, { gap: spacing('x3'), padding: spacing('x4') }]}>
              <View style={styles.texts}>
                <Text typography="label/m">{title}</Text>
                <Text typography="caption/xs" color="text/active/secondary">
                  {`${toDurationDate(startDate)} - ${toDurationDate(endDate)}`}
                </Text>
              </View>
              <Button
                small
                type="secondary"
                aria-label={`${formatMessage({ id: 'noventa.open' })}: ${title}`}
                hitSlop={4}
                onPress={() => {
                  send(NvsSegmentActions.HeadToSubscribedModules);
                  openLinkWithToken(link);
                }}
              >
                <Button.Text>{formatMessage({ id: 'noventa.open' })}</Button.Text>
              </Button>
            </Card>
            {isNew(startDate) && <NewlyPurchasedLabel />}
          </View>
        ))}
        {!isSelfServeDisabled && (
          <Button type="link" onPress={onSubscribeMore}>
            <Button.Text>{formatMessage({ id: 'noventa.subscribe_more' })}</Button.Text>
          </Button>
        )}
      </View>
    </Section>
  );
}

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});

/** Marks a module of the last days. It overlaps the line above it. */
function NewlyPurchasedLabel() {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      backgroundColor="fill/success/primary"
      borderRadius="small"
      style={[newlyPurchasedLabelStyles.label, { paddingHorizontal: spacing('x2') }]}
    >
      <Text typography="caption/xs" color="text/success/secondary">
        {formatMessage({ id: 'noventa.newly_purchased' })}
      </Text>
    </Surface>
  );
}

const newlyPurchasedLabelStyles = StyleSheet.create({
  label: { position: 'absolute', top: -10, right: 16 },
});
