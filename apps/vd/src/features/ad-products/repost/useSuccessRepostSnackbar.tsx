import { Config } from '@core/env';
import { Text } from '@vd/kit/text';
import { Countries } from '@vd/shell/constants/markets';
import { useGlobalSnackbar } from '@vd/shell/hooks';
import { useLocalize } from '@vd/shell/locale';
import { useTheme } from '@vd/shell/theme';
import { validations } from '@vd/shell/utilities/validation';

interface Repost {
  charge: number;
  listingTitle: string;
}

/** Says that a listing is at the top again. In Thailand one that costs nothing is only extended. */
export function useSuccessRepostSnackbar() {
  const snackbar = useGlobalSnackbar();
  const { formatMessage } = useLocalize();
  const { snackbar: look, text } = useTheme();
  const done = {
    pattern: validations.regexListingActions,
    style: { fontFamily: text.bodyBold2.fontFamily },
  };
  return {
    show({ charge, listingTitle }: Repost) {
      const isExtended = Config.COUNTRY === Countries.Th && charge === 0;
      const id = isExtended ? 'ad_product.extend_successfully' : 'ad_product.repost_successfully';
      snackbar.show({
        message: () => (
          <Text
            type={Text.types.Caption}
            isParsedText
            parsedTextProps={{ parse: [done] }}
            style={look.message}
          >
            {formatMessage({ id }, { listingTitle })}
          </Text>
        ),
        actionText: formatMessage({ id: 'outage.btn.dismiss' }),
      });
    },
  };
}
