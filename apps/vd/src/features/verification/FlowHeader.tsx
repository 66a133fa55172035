import { RoundButton } from '@tessel/button';
import { ArrowLeftOutline, CrossedLargeCloseOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { Text } from '@tessel/text';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { injectViewId } from '@vd/kit/injectViewId';
import { StyleSheet, View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  title: string;
  caption?: string;
  /** An arrow in place of the cross. */
  isBack?: boolean;
  onPress: () => void;
  ids: { CONTAINER: string; BACK_BUTTON: string; TITLE_TEXT: string; CAPTION?: string };
}

/** Stands above every step of a verification. */
export function FlowHeader({ title, caption, isBack = false, onPress, ids }: Props) {
  const { spacing } = useTessel();
  const { top } = useSafeAreaInsets();
  const { formatMessage } = useLocalize();
  return (
    <Surface
      {...injectViewId(ids.CONTAINER)}
      backgroundColor="fill/neutral/secondary"
      style={[
        styles.bar,
        { gap: spacing('x3'), padding: spacing('x3'), paddingTop: top + spacing('x3') },
      ]}
    >
      <RoundButton
        small
        testID={ids.BACK_BUTTON}
        aria-label={formatMessage({ id: isBack ? 'kit.back' : 'kit.close' })}
        onPress={onPress}
      >
        {isBack ? <ArrowLeftOutline /> : <CrossedLargeCloseOutline />}
      </RoundButton>
      <View style={styles.texts}>
        <Text typography="title/xs" role="heading" testID={ids.TITLE_TEXT}>
          {title}
        </Text>
        {!!caption && (
          <Text typography="caption/xs" numberOfLines={1} testID={ids.CAPTION}>
            {caption}
          </Text>
        )}
      </View>
    </Surface>
  );
}

const styles = StyleSheet.create({
  bar: { flexDirection: 'row', alignItems: 'center' },
  texts: { flex: 1 },
});
