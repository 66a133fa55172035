import { lazyScreen } from '@core/navigation';
import { useStore } from '@vd/domain/useStore';
import { observer } from 'mobx-react-lite';
import { useState } from 'react';
import type { OutageAlertProps } from './OutageAlert';

const OutageAlert = lazyScreen(async () => (await import('./OutageAlert')).OutageAlert);

/** Says which services are out of order, until the agent has read it. */
export const OutageNotice = observer(({ style }: Pick<OutageAlertProps, 'style'>) => {
  const { outageCommMessage } = useStore().outage;
  const [readMessage, setReadMessage] = useState<string>();
  if (!outageCommMessage || outageCommMessage === readMessage) return null;
  return (
    <OutageAlert
      message={outageCommMessage}
      style={style}
      onClose={() => setReadMessage(outageCommMessage)}
    />
  );
});
