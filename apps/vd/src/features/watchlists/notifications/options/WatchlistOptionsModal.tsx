import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { BottomModalView } from '@vd/kit/BottomModalView';
import { injectViewId } from '@vd/kit/injectViewId';
import { Fragment, type ReactElement } from 'react';
import { StyleSheet } from 'react-native';

interface WatchlistOption {
  id: string;
  title: string;
  icon?: ReactElement;
  onPress: () => void;
}

interface Props {
  isVisible: boolean;
  onClose: () => void;
  options: readonly WatchlistOption[];
}

/** What can be done with a watchlist. */
export function WatchlistOptionsModal({ isVisible, onClose, options }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  return (
    <BottomModalView
      isVisible={isVisible}
      title={formatMessage({ id: 'trendwell.manage_watchlist' })}
      onClosePress={onClose}
      onDismiss={onClose}
      onBackButtonPress={onClose}
    >
      {options.map(({ id, title, icon, onPress }, index) => (
        <Fragment key={id}>
          {index > 0 && (
            <Surface backgroundColor="border/active/secondary" style={styles.separator} />
          )}
          <Surface.Pressable
            accessibilityRole="button"
            onPress={onPress}
            style={[
              styles.option,
              {
                paddingTop: index > 0 ? spacing('x3') : 0,
                paddingBottom: index < options.length - 1 ? spacing('x3') : 0,
              },
            ]}
            {...injectViewId(id)}
          >
            <Text typography="body/s" color="text/active/primary" style={styles.title}>
              {title}
            </Text>
            {icon}
          </Surface.Pressable>
        </Fragment>
      ))}
    </BottomModalView>
  );
}

const styles = StyleSheet.create({
  option: { flexDirection: 'row', alignItems: 'center', marginVertical: 10 },
  title: { flex: 1 },
  separator: { height: 1 },
});
