import { useLocalize } from '@vd/shell/locale';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { channelsOf } from '../../contact/contactChannels';
import type { Lead } from '../../model';
import type { ContactCta } from '../../stores';
import { FloatingBar } from './FloatingBar';

interface Props {
  lead: Lead;
  onPress: (cta: ContactCta) => void;
}

/** The ways to reach the enquirer, always at hand. */
export function ContactBar({ lead, onPress }: Props) {
  const { bottom } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  const channels = channelsOf(lead);
  return (
    channels.length > 0 && (
      <FloatingBar
        content={channels.map(({ cta, title, icon }) => ({
          text: formatMessage({ id: title }),
          icon,
          cta,
        }))}
        onPress={({ cta }) =>
          () =>
            onPress(cta)
          }
        style={{ bottom: bottom + 16 }}
      />
    )
  );
}
