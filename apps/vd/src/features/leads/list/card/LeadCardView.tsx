import { RoundButton } from '@tessel/button';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { getLeadTitle } from '@vd/domain/lead/getLeadTitle';
import type { Lead } from '@vd/domain/lead/Lead';
import { injectViewId } from '@vd/kit/injectViewId';
import { memo } from 'react';
import { StyleSheet } from 'react-native';
import { channelsOf } from '../../contact/contactChannels';
import { useContactNow } from '../../contact/useContactNow';
import { LeadItemView } from './LeadItemView';

interface Props {
  lead: Lead;
  onPress?: (lead: Lead) => void;
}

/** A lead in the list, with a large button to answer it. */
export const LeadCardView = memo(({ lead, onPress }: Props) => {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const onPressContactNow = useContactNow();
  const [channel] = channelsOf(lead);

  return (
    <Surface
      backgroundColor="fill/neutral/secondary"
      borderColor="border/active/secondary"
      borderWidth={1}
      borderRadius="medium"
      style={[styles.card, { marginHorizontal: spacing('x4'), marginBottom: spacing('x2') }]}
    >
      <LeadItemView lead={lead} onPress={() => onPress?.(lead)} />
      {channel && (
        <RoundButton
          type={lead.isContacted ? 'secondary' : 'primary'}
          aria-label={formatMessage({ id: 'lead.contact_now' }, { name: getLeadTitle(lead) ?? '' })}
          onPress={() => onPressContactNow(lead)}
          style={{ marginRight: spacing('x3') }}
          {...injectViewId('lead-card-contact-now')}
        >
          <channel.icon />
        </RoundButton>
      )}
    </Surface>
  );
});

const styles = StyleSheet.create({
  card: { flexDirection: 'row', alignItems: 'center', overflow: 'hidden' },
});
