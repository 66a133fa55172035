import { InfoCircleTooltipOutline } from '@tessel/icons';
import { Popover } from '@tessel/popover';
import { useTessel } from '@tessel/theme';
import { Pressable } from 'react-native';
import { useStepTexts } from '../../../kit/fields/useStepTexts';

interface Props {
  isVisible: boolean;
  toggle: (isVisible: boolean) => void;
  testID: string;
  isHeadline?: boolean;
  /** In the place of the tips. */
  text?: string;
}

/** Tips for writing, beside the name of a text. */
export function Tooltips({ isVisible, toggle, testID, isHeadline = true, text }: Props) {
  const t = useStepTexts();
  const { color } = useTessel();
  const tips = isHeadline
    ? [
        ...[t('tips'), '', t('headline_tooltip_description'), ''],
        ...[t('good_headline_example'), t('headline_examples')],
      ]
    : [t('tips'), '', t('description_tooltip_description')];
  return (
    <Popover
      isVisible={isVisible}
      placement="bottom-center"
      text={text ?? tips.join('\n')}
      buttonText={t('done')}
      onDismiss={() => toggle(false)}
    >
      <Pressable
        accessibilityRole="button"
        aria-label={t('tips')}
        hitSlop={12}
        onPress={() => toggle(true)}
        testID={testID}
      >
        <InfoCircleTooltipOutline width={16} height={16} fill={color('icon/active/primary')} />
      </Pressable>
    </Popover>
  );
}
