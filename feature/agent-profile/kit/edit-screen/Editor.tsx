import { useLeave } from '@core/navigation';
import type { Outcome } from '@core/usecase';
import type { ReactNode } from 'react';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { useProfileNavigation } from '../../useProfileNavigation';
import { useSaving } from '../useSaving';
import { EditScreenWrapper } from './EditScreenWrapper';

interface Props {
  title: string;
  save: () => Promise<Outcome | undefined>;
  isSaveDisabled?: boolean;
  /** Off for a body that holds a list, which scrolls by itself. */
  isContentScrollable?: boolean;
  children?: ReactNode;
}

/** A screen that changes one part of the profile. It closes once the change is saved. */
export function Editor({ title, save, isSaveDisabled, isContentScrollable, children }: Props) {
  const translate = useAgentsTranslation();
  const navigation = useProfileNavigation();
  const leave = useLeave();
  const finish = useSaving();

  const onSave = async () => {
    if (await finish(save())) leave();
  };

  return (
    <EditScreenWrapper
      header={{ title }}
      isContentScrollable={isContentScrollable}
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
          onPress: onSave,
        },
      ]}
    >
      {children}
    </EditScreenWrapper>
  );
}
