import type { ValueOf } from '@vd/base/constants/ValueOf';
import { useCardStyles } from '@vd/domain/listing/header/styles';
import { ArrowRight } from '@vd/kit/artwork/controls/ArrowRight';
import { SystemInfo } from '@vd/kit/artwork/status/SystemInfo';
import { SystemWarning } from '@vd/kit/artwork/status/SystemWarning';
import { injectViewId } from '@vd/kit/injectViewId';
import { Text } from '@vd/kit/text/Text';
import { Touchable } from '@vd/kit/touchable/Touchable';
import { type StyleProp, View, type ViewStyle } from 'react-native';

export const VariantType = { Error: 'error', Info: 'info' } as const;
export type VariantType = ValueOf<typeof VariantType>;

const icons = { [VariantType.Error]: SystemWarning, [VariantType.Info]: SystemInfo };

export interface ListingPromptProps {
  testId?: string;
  variant: VariantType;
  text: string;
  subText?: string;
  onPress?: () => void;
  style?: StyleProp<ViewStyle>;
}

/** A coloured line on a card that asks something of the agent. */
export function ListingPrompt({
  testId = 'listing-prompt',
  variant,
  text,
  subText,
  onPress,
  style,
}: ListingPromptProps) {
  const { listingPrompt } = useCardStyles();
  const Icon = icons[variant];
  const look = [
    listingPrompt.container,
    listingPrompt[variant],
    !onPress && listingPrompt.nonClickable,
    style,
  ];
  const content = (
    <>
      <View style={listingPrompt.line}>
        <View {...injectViewId(`${testId}-${variant}-icon`)}>
          <Icon />
        </View>
        <Text type={Text.types.BodyBold5} style={listingPrompt.text}>
          {text}
        </Text>
        {onPress && <ArrowRight />}
      </View>
      {!!subText && (
        <Text type={Text.types.BodyRegular4} style={listingPrompt.subText}>
          {subText}
        </Text>
      )}
    </>
  );
  return onPress ? (
    <Touchable id={testId} onPress={onPress} style={look}>
      {content}
    </Touchable>
  ) : (
    <View {...injectViewId(testId)} style={look}>
      {content}
    </View>
  );
}
