import { BottomShelf } from '@vd/kit/bottom-shelf';
import { useLocalize } from '@vd/shell/locale';
import { useSafeAreaInsets } from 'react-native-safe-area-context';

interface Props {
  disablePrimaryBtn?: boolean;
  onUnitInsightsPress: () => void;
}

export function ConfirmAddressBottomCTAs({
  disablePrimaryBtn = false,
  onUnitInsightsPress,
}: Props) {
  const { formatMessage } = useLocalize();
  const { bottom } = useSafeAreaInsets();
  return (
    <BottomShelf
      id="confirm-address"
      primaryLabel={formatMessage({
        id: 'unit_insights.confirm_address_screen.button.view_unit_insights',
      })}
      isPrimaryDisabled={disablePrimaryBtn}
      onPressPrimary={onUnitInsightsPress}
      style={{ paddingBottom: 16 + bottom }}
    />
  );
}
