import { RoundButton } from '@tessel/button';
import { useTessel } from '@tessel/theme';
import { injectViewId } from '@vd/kit/test-ids';
import { useLocalize } from '@vd/shell/locale';
import { StyleSheet, View } from 'react-native';
import type { ContactInfoCtaAnalyticType } from '../model';
import type { ContactData } from './ContactData';
import { channelsOf } from './contactChannels';
import { useContactPress } from './useContactPress';

interface Props {
  data: ContactData;
  /** Where the buttons are shown. */
  leadAnalyticType: ContactInfoCtaAnalyticType;
  /** The agent has chosen one of the ways. */
  onPress?: () => void;
}

/** A button for each way to reach the enquirer. */
export function ContactAction({ data, leadAnalyticType, onPress }: Props) {
  const { color, spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const press = useContactPress(data, leadAnalyticType);
  return (
    <>
      <View style={[styles.separator, { borderColor: color('border/active/secondary') }]} />
      <View style={[styles.buttons, { paddingVertical: spacing('x3') }]}>
        {channelsOf(data).map((channel) => {
          const title = formatMessage({ id: channel.title });
          return (
            <RoundButton
              key={channel.cta}
              aria-label={title}
              onPress={() => {
                press(channel);
                onPress?.();
              }}
              {...injectViewId(`contact-action-CTA-${title}`)}
            >
              <channel.icon />
            </RoundButton>
          );
        })}
      </View>
    </>
  );
}

const styles = StyleSheet.create({
  separator: { borderBottomWidth: 1 },
  buttons: { flexDirection: 'row', justifyContent: 'space-evenly' },
});
