import { useTestUtils } from '@orl/base/test-ids/useTestUtils';
import { Header as Bar } from '@tessel/header';
import { CrossedLargeCloseOutline } from '@tessel/icons';
import type { ReactNode } from 'react';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import type { IconName } from './icon/glyphs';

interface Props {
  navigation: { goBack: () => void };
  title?: string;
  headerLeftIcon?: IconName;
  /** Goes back, unless given. */
  headerLeftOnPress?: () => void;
  headerRight?: ReactNode;
  testId?: string;
}

/** The top bar of a screen, below the phone's own. */
export function Header({
  navigation,
  title,
  headerLeftIcon = 'chevron_left',
  headerLeftOnPress = () => navigation.goBack(),
  headerRight,
  testId = '',
}: Props) {
  const { top } = useSafeAreaInsets();
  const { injectTestId } = useTestUtils();
  return (
    <Bar
      title={title}
      top={top}
      icon={headerLeftIcon === 'chevron_left' ? undefined : CrossedLargeCloseOutline}
      onLeave={headerLeftOnPress}
      leaveButton={injectTestId(testId)}
    >
      {headerRight}
    </Bar>
  );
}
