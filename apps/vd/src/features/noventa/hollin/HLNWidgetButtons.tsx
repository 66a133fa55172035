import { Button } from '@tessel/button';
import { OpenInNewWindowOutline } from '@tessel/icons';
import { Surface } from '@tessel/surface';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/shell/locale';
import { shopPaths, useOpenLinkWithToken } from '../content/useOpenLinkWithToken';

interface Props {
  isSubscribed: boolean;
  isSelfServeDisabled: boolean;
}

/** Leads to the whole ranking, or to where it is sold. */
export function HLNWidgetButtons({ isSubscribed, isSelfServeDisabled }: Props) {
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const openLinkWithToken = useOpenLinkWithToken();
  return (
    <Surface
      borderColor="border/active/secondary"
      borderTopWidth={1}
      style={{ padding: spacing('x4') }}
    >
      {isSubscribed && (
        <Button
          small
          type="secondary"
          hitSlop={4}
          onPress={() => openLinkWithToken('/noventa/sg/canvasser')}
        >
          <Button.Text>{formatMessage({ id: 'noventa.see_full_rank_list' })}</Button.Text>
          <Button.Icon>
            <OpenInNewWindowOutline />
          </Button.Icon>
        </Button>
      )}
      {!isSubscribed && !isSelfServeDisabled && (
        <Button small hitSlop={4} onPress={() => openLinkWithToken(shopPaths.canvasser)}>
          <Button.Text>{formatMessage({ id: 'noventa.subscribe_now' })}</Button.Text>
        </Button>
      )}
    </Surface>
  );
}
