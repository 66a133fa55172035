import { BottomModalWrapper } from '@core/sheets';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { IconDeskora } from '@vd/kit/icon-font/IconDeskora';
import { ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR } from '@vd/kit/overlays/bottom-sheet/ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import type { ReactNode } from 'react';
import { View } from 'react-native';
import { useSafeAreaInsets } from 'react-native-safe-area-context';
import { useCardStyles } from './styles';

interface CardSheetProps {
  title: string;
  isVisible: boolean;
  onClosePress: () => void;
  /** The sheet has gone, however it was closed. */
  onDismiss: () => void;
  children: ReactNode;
}

/** Opens over the list for one card. A tap anywhere on its header closes it. */
export function CardSheet({ title, isVisible, onClosePress, onDismiss, children }: CardSheetProps) {
  const { bottomSheet } = useTheme();
  const { listingAvailabilityBottomSheet: styles } = useCardStyles();
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomModalWrapper
      isVisible={isVisible}
      keyboardBehavior="interactive"
      keyboardBlurBehavior="restore"
      onDismiss={onDismiss}
      onBackButtonPress={onClosePress}
      contentStyle={[bottomSheet.container, styles.container]}
    >
      <View
        onStartShouldSetResponder={ON_START_SHOULD_SET_RESPONDER_FOR_TOOLBAR}
        onResponderRelease={onClosePress}
        style={[bottomSheet.toolbarContainer, styles.header]}
      >
        <Text type={Text.types.TextFontPoppinsBold} numberOfLines={1} style={styles.title}>
          {title}
        </Text>
        <Touchable
          id="bottom-sheet-close-button"
          accessibilityLabel={formatMessage({ id: 'kit.close' })}
          hitSlop={12}
          onPress={onClosePress}
        >
          <IconDeskora name={IconDeskora.icons.Close} style={bottomSheet.closeIcon} />
        </Touchable>
      </View>
      <View style={[styles.contentContainer, { paddingBottom: 16 + bottom }]}>{children}</View>
    </BottomModalWrapper>
  );
}
