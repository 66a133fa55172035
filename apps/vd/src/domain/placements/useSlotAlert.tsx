import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { Text } from '@vd/kit/text/Text';

interface Question {
  title: string;
  /** Paragraphs, which may mark a bold stretch with `<b>` and `</b>`. */
  texts: string[];
  onConfirm: () => void;
}

/** Asks before the agent pays for a slot. */
export function useSlotAlert() {
  const { colors, alertDialog: styles } = useTheme();
  const { formatMessage } = useLocalize();
  const alertDialog = useAlertDialog();
  return ({ title, texts, onConfirm }: Question) =>
    alertDialog.show({
      title,
      description: () => (
        <Text
          id="alert-description"
          type={Text.types.ParaRegular1}
          isParsedText
          parsedTextProps={{ parse: [boldMarkup(styles.boldText)] }}
        >
          {texts.join('\n\n')}
        </Text>
      ),
      buttons: [
        { text: formatMessage({ id: 'common.cancel' }), textStyle: { color: colors.textThird } },
        { text: formatMessage({ id: 'common.confirm' }), onPress: onConfirm },
      ],
      configs: { buttons: { isNotUppercase: true } },
    });
}
