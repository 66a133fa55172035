import { t } from '@orl/base/texts/t';
import { Colors } from '@orl/base/theme/Colors';
import { Fonts } from '@orl/base/theme/Fonts';
import type { ButtonProps } from '@orl/kit/Button';
import { Button } from '@orl/kit/Button';
import { Progress } from '@orl/kit/Progress';
import { SingleCheckBox } from '@orl/kit/SingleCheckBox';
import { Text } from '@orl/kit/Text';
import { useEffect, useState } from 'react';
import {
  Keyboard,
  type StyleProp,
  StyleSheet,
  type TextStyle,
  View,
  type ViewStyle,
} from 'react-native';

interface Props extends Partial<VdPublishWidgetProps>, Omit<ButtonProps, 'style' | 'title'> {
  firstButtonTitle?: string;
  firstButtonOnPress?: () => void;
  firstButtonDisabled?: boolean;
  /** It keeps its place. */
  firstButtonHidden?: boolean;
  /** Its place stays empty. */
  firstButtonRemove?: boolean;
  secondButtonTitle?: string;
  secondButtonOnPress?: () => void;
  secondButtonDisabled?: boolean;
  secondButtonHidden?: boolean;
  /** The button that was pressed last shows that it is at work. */
  loading?: boolean;
  style?: StyleProp<ViewStyle>;
  /** With it the footer stays above an open keyboard. */
  primaryButtonCustomTextStyle?: StyleProp<TextStyle>;
  isEnableCrossListing?: boolean;
}

function useKeyboardShown() {
  const [isShown, setShown] = useState(false);
  useEffect(() => {
    const subscriptions = [
      Keyboard.addListener('keyboardDidShow', () => setShown(true)),
      Keyboard.addListener('keyboardDidHide', () => setShown(false)),
    ];
    return () => {
      for (const subscription of subscriptions) subscription.remove();
    };
  }, []);
  return isShown;
}

/** The bottom bar of a form: a secondary ("first") and, to its right, a primary ("second") button. */
export function ActionButtonsFooter({
  firstButtonTitle,
  firstButtonOnPress,
  firstButtonDisabled,
  firstButtonHidden,
  firstButtonRemove,
  secondButtonTitle,
  secondButtonOnPress,
  secondButtonDisabled,
  secondButtonHidden,
  loading,
  style,
  primaryButtonCustomTextStyle,
  isEnableCrossListing,
  isPostCrossListing = false,
  isCostPostCrossListingLoading = false,
  costPostCrossListing,
  onEnableCrossListing = () => {},
  ...button
}: Props) {
  const [pressed, setPressed] = useState<'first' | 'second'>();
  const isKeyboardShown = useKeyboardShown();
  if (isKeyboardShown && !primaryButtonCustomTextStyle) return null;

  const press = (which: 'first' | 'second', handle?: () => void) => () => {
    setPressed(which);
    handle?.();
  };
  const isFirstOff = firstButtonDisabled || firstButtonHidden;
  const isSecondOff = secondButtonDisabled || secondButtonHidden;
  const dots = <Progress indicatorColor={Colors.secondaryLightGray} />;

  return (
    <View style={styles.footer}>
      {isEnableCrossListing && (
        <VdPublishWidget
          isPostCrossListing={isPostCrossListing}
          isCostPostCrossListingLoading={isCostPostCrossListingLoading}
          costPostCrossListing={costPostCrossListing}
          onEnableCrossListing={onEnableCrossListing}
        />
      )}
      <View style={[styles.row, style]}>
        {loading && pressed === 'second' ? (
          <View style={[styles.slot, styles.primaryBusy]}>{dots}</View>
        ) : (
          <Button.Contained
            {...button}
            title={secondButtonTitle}
            disabled={isSecondOff}
            aria-hidden={secondButtonHidden}
            onPress={press('second', secondButtonOnPress)}
            style={[styles.slot, secondButtonHidden && styles.hidden]}
            textStyle={[styles.text, primaryButtonCustomTextStyle, isSecondOff && styles.offText]}
          />
        )}
        {firstButtonRemove && <View style={styles.slot} />}
        {!firstButtonRemove && loading && pressed === 'first' && (
          <View style={[styles.slot, styles.secondaryBusy]}>{dots}</View>
        )}
        {!firstButtonRemove && !(loading && pressed === 'first') && (
          <Button.Outlined
            {...button}
            title={firstButtonTitle}
            disabled={isFirstOff}
            aria-hidden={firstButtonHidden}
            onPress={press('first', firstButtonOnPress)}
            style={[styles.slot, firstButtonHidden && styles.hidden]}
            textStyle={styles.text}
          />
        )}
      </View>
    </View>
  );
}

const busy = { alignItems: 'center', justifyContent: 'center', borderRadius: 4 } as const;

const styles = StyleSheet.create({
  footer: { borderTopWidth: 1, borderTopColor: Colors.divider, backgroundColor: Colors.white },
  // Laid out from the right.
  row: {
    flexDirection: 'row-reverse',
    alignItems: 'center',
    gap: 14,
    minHeight: 70,
    paddingHorizontal: 16,
    backgroundColor: Colors.white,
  },
  slot: { flex: 1, minHeight: 48 },
  hidden: { opacity: 0 },
  text: Fonts.weight500_16,
  offText: { color: Colors.buttonDisabled },
  primaryBusy: { ...busy, backgroundColor: Colors.primaryBrandingColor },
  secondaryBusy: { ...busy, borderWidth: 1, borderColor: Colors.visibility2nd },
});

interface VdPublishWidgetProps {
  isPostCrossListing: boolean;
  isCostPostCrossListingLoading: boolean;
  /** In ad credits. */
  costPostCrossListing?: number;
  onEnableCrossListing: (isEnabled: boolean) => void;
}

/** Offers to post a listing on the main brand's portal, too. */
const VdPublishWidget = ({
  isPostCrossListing,
  isCostPostCrossListingLoading,
  costPostCrossListing,
  onEnableCrossListing,
}: VdPublishWidgetProps) => (
  <View style={vdPublishWidgetStyles.row}>
    <SingleCheckBox
      title={t('cross_listing_offer')}
      checked={isPostCrossListing}
      disabled={isCostPostCrossListingLoading}
      onChangeValue={() => onEnableCrossListing(!isPostCrossListing)}
      style={vdPublishWidgetStyles.choice}
    />
    {isCostPostCrossListingLoading && <Progress indicatorSize={6} />}
    {!isCostPostCrossListingLoading && costPostCrossListing !== undefined && (
      <Text style={vdPublishWidgetStyles.cost}>
        {t('cross_listing_cost', { credits: costPostCrossListing })}
      </Text>
    )}
  </View>
);

const vdPublishWidgetStyles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', gap: 8, padding: 16, paddingBottom: 0 },
  choice: { flex: 1 },
  cost: { ...Fonts.weight500_14, color: Colors.text },
});
