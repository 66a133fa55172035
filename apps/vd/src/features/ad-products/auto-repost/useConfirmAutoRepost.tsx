import { useLocalize } from '@vd/base/locale/useLocalize';
import { useAlertDialog } from '@vd/base/overlays/overlays';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { numberWithCommas } from '@vd/base/utilities/numbers';
import { localeSingularOrMultiple } from '@vd/base/utilities/text/localeSingularOrMultiple';
import { boldMarkup } from '@vd/kit/text/boldMarkup';
import { Text } from '@vd/kit/text/Text';
import { getIsTabsUiAvailable } from './schedules';

type Answer = (() => void) | undefined;

/** Asks before a listing is reposted by itself, or no longer. */
export function useConfirmAutoRepost() {
  const alertDialog = useAlertDialog();
  const { boldText } = useTheme().alertDialog;
  const { formatMessage } = useLocalize();
  const text = (id: string, values?: Record<string, string | number>) =>
    formatMessage({ id }, values);
  const buttons = (onConfirm: Answer, onCancel: Answer) => [
    { text: text('common.cancel'), onPress: onCancel },
    { text: text('common.confirm'), onPress: onConfirm },
  ];

  return {
    confirmEdit: (credits: number, onConfirm: Answer, onCancel?: Answer) =>
      alertDialog.show({
        title: text('auto_repost.confirm_alert_title'),
        description: text('auto_repost.confirm_alert_description', {
          credit: text(localeSingularOrMultiple('auto_repost.credits', credits), {
            credit: numberWithCommas(credits),
          }),
        }),
        subDescription: getIsTabsUiAvailable()
          ? ''
          : text('auto_repost.confirm_alert_subdescription'),
        buttons: buttons(onConfirm, onCancel),
        configs: {
          description: { pattern: /[\d,]+ (Ad Credits?|เครดิตโฆษณา)/g },
          buttons: { isNotUppercase: true },
        },
      }),

    confirmStop: (onYes: Answer, onNo?: Answer) =>
      alertDialog.show({
        title: text('auto_repost.auto_repost.confirm_stop_title'),
        description: text('auto_repost.auto_repost.confirm_stop_description'),
        buttons: [
          { text: text('auto_repost.auto_repost.confirm_stop_yes_button'), onPress: onYes },
          { text: text('auto_repost.auto_repost.confirm_stop_no_button'), onPress: onNo },
        ],
        configs: {
          buttons: getIsTabsUiAvailable()
            ? { isReverse: true, isNotUppercase: true }
            : { isColum: true, isNotUppercase: true },
        },
      }),

    confirmUpdate: (
      values: { recurring: number; date: string },
      onConfirm: Answer,
      onCancel?: Answer,
    ) =>
      alertDialog.show({
        title: text('auto_repost.confirm_update_title'),
        description: () => (
          <Text
            type={Text.types.ParaRegular1}
            isParsedText
            parsedTextProps={{
              parse: [{ ...boldMarkup(boldText), pattern: /<b>.*<\/b>/i }],
            }}
          >
            {text('auto_repost.confirm_update_description', values)}
          </Text>
        ),
        buttons: buttons(onConfirm, onCancel),
        configs: { buttons: { isNotUppercase: true } },
      }),
  };
}
