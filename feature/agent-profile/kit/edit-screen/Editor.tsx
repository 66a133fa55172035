import { useLeave } from '@core/navigation';
import type { Outcome } from '@core/usecase';
import { useRoute } from '@react-navigation/native';
import { type ReactNode, useState } from 'react';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { type SavedKind, useSaving } from '../useSaving';
import { EditScreenWrapper } from './EditScreenWrapper';

interface Props {
  title: string;
  save: () => Promise<Outcome | undefined>;
  kind?: SavedKind;
  /** What the agent changes here. Once it is another than at first, leaving would lose it. */
  draft?: unknown;
  isSaveDisabled?: boolean;
  /** Off for a body that holds a list, which scrolls by itself. */
  isContentScrollable?: boolean;
  children?: ReactNode;
}

/** A screen that changes one part of the profile. It closes once the change is saved. */
export function Editor({
  title,
  save,
  kind = 'details',
  draft,
  isSaveDisabled,
  isContentScrollable,
  children,
}: Props) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const leave = useLeave();
  // Chosen entries may come in another order than before.
  const present = JSON.stringify(Array.isArray(draft) ? [...draft].sort() : draft);
  const [initial] = useState(present);
  const send = useSaving(kind, present !== initial, useRoute().name);

  return (
    <EditScreenWrapper
      header={{ title }}
      isContentScrollable={isContentScrollable}
      isLocked={send.isInSight}
      footer={[
        {
          title: translate('cancel'),
          type: 'secondary',
          testID: 'back-button',
          onPress: () => navigation.goBack(),
        },
        {
          title: translate('save'),
          testID: 'save-button',
          disabled: isSaveDisabled,
          onPress: () => send(save, leave),
        },
      ]}
    >
      {children}
    </EditScreenWrapper>
  );
}
