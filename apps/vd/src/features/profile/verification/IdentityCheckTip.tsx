import { Icon } from '@tessel/icon';
import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Popover } from '@tessel/popover';
import { useLocalize } from '@vd/shell/locale';
import { useState } from 'react';
import { Pressable } from 'react-native';

/** Tells what the identity check is, beside its name. */
export function IdentityCheckTip() {
  const { formatMessage } = useLocalize();
  const [isVisible, setVisible] = useState(false);
  const text = (id: string) => formatMessage({ id: `agent_verification_progress.ekyc.${id}` });
  return (
    <Popover
      isVisible={isVisible}
      withoutActionButton
      text={text('tooltip')}
      onDismiss={() => setVisible(false)}
    >
      <Pressable
        role="button"
        aria-label={text('tooltip_label')}
        hitSlop={12}
        onPress={() => setVisible(true)}
      >
        <Icon
          icon={InfoCircleTooltipOutline}
          color="icon/active/secondary"
          width={20}
          height={20}
        />
      </Pressable>
    </Popover>
  );
}
