import { Badge } from '@tessel/badge';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { BottomModalView } from '@vd/kit/bottom-modal';
import { injectViewId } from '@vd/kit/test-ids';
import { Touchable } from '@vd/kit/touchable';
import { useLocalize } from '@vd/shell/locale';
import type { ReactNode } from 'react';
import { StyleSheet, View } from 'react-native';

export interface LeadsOption {
  id: string;
  title: string;
  onPress: () => void;
  hasBetaTag?: boolean;
  /** Stands at the end of the line. */
  icon?: ReactNode;
}

interface Props {
  isVisible: boolean;
  onClose: () => void;
  options: LeadsOption[];
}

export function LeadsOptionsModal({ isVisible, onClose, options }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <BottomModalView
      isVisible={isVisible}
      title={formatMessage({ id: 'lead.menu' })}
      onClosePress={onClose}
      onDismiss={onClose}
      onBackButtonPress={onClose}
    >
      {options.map(({ id, title, onPress, hasBetaTag, icon }) => (
        <Touchable key={id} id={id} onPress={onPress} style={styles.line}>
          <View style={[styles.title, { gap: spacing('x2') }]}>
            <Text typography="body/s">{title}</Text>
            {hasBetaTag && (
              <Badge type="primary" {...injectViewId('filter-new-badge')}>
                <Badge.Text>{formatMessage({ id: 'common.beta' }).toUpperCase()}</Badge.Text>
              </Badge>
            )}
          </View>
          {icon}
        </Touchable>
      ))}
    </BottomModalView>
  );
}

const styles = StyleSheet.create({
  line: {
    flexDirection: 'row',
    alignItems: 'center',
    justifyContent: 'space-between',
    minHeight: 48,
  },
  title: { flexDirection: 'row', alignItems: 'center', flexShrink: 1 },
});
