import { useNavigation } from '@react-navigation/native';
import { RoundButton } from '@tessel/button';
import { Icon } from '@tessel/icon';
import { ArrowLeftOutline } from '@tessel/icons';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';

/** Leads back one screen. */
export function HeaderLeft() {
  const { goBack } = useNavigation();
  const { formatMessage } = useLocalize();
  const size = useTessel().spacing('x6');
  return (
    <RoundButton small aria-label={formatMessage({ id: 'kit.back' })} onPress={goBack}>
      <Icon icon={ArrowLeftOutline} width={size} height={size} />
    </RoundButton>
  );
}
