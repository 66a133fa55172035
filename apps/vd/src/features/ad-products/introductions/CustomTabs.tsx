import { injectViewId } from '@vd/kit/test-ids';
import { Text } from '@vd/kit/text';
import { useLocalize } from '@vd/shell/locale';
import { type ReactNode, useState } from 'react';
import { View } from 'react-native';
import { SlidingTabs } from '../SlidingTabs';
import { useAdProductStyles } from '../styles';

interface Props {
  id: string;
  title: string;
  /** What there is to see on a large screen, and on a phone. */
  Component1: () => ReactNode;
  Component2: () => ReactNode;
  /** The agent has it, and needs no picture of it. */
  isActive?: boolean;
}

/** Shows the same on a large screen and on a phone. */
export function CustomTabs({ id, title, Component1, Component2, isActive = false }: Props) {
  const { productIntroduction: styles } = useAdProductStyles();
  const { formatMessage } = useLocalize();
  const [selected, select] = useState(0);
  if (isActive) return null;
  return (
    <View {...injectViewId(id)}>
      <Text type={Text.types.H5} style={styles.title}>
        {title}
      </Text>
      <SlidingTabs
        id={`${id}-`}
        tabs={[
          { key: 'desktop', title: formatMessage({ id: 'desktop' }), render: Component1 },
          { key: 'mobile', title: formatMessage({ id: 'mobile' }), render: Component2 },
        ]}
        selected={selected}
        onSelect={select}
      />
    </View>
  );
}
