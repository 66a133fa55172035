import { Text } from '@tessel/text';
import { useLocalize } from '@vd/shell/locale';
import { observer } from 'mobx-react-lite';
import { StyleSheet, View } from 'react-native';
import { ToggleButton } from '../components';
import { useProjectDetails } from '../details';
import { IntentType } from '../store/chartCodes';

interface TitleProps {
  localIntentType: IntentType;
  setLocalIntentType: (intent: IntentType) => void;
}

/** "D18 Pasir Ris" is written "D18 (Pasir Ris)". */
export const districtText = (label = '') => label.replace(/^(\w+) (\S.*)$/, '$1 ($2)');

/** Says where the transactions took place, and switches between sales and rentals. */
export const Title = observer(({ localIntentType, setLocalIntentType }: TitleProps) => {
  const { projectInfo } = useProjectDetails();
  const { formatMessage } = useLocalize();
  const isSale = localIntentType === IntentType.Sale;
  return (
    <View style={styles.row}>
      <Text role="heading" typography="label/xs" style={styles.title}>
        {formatMessage(
          { id: 'unit_insights.projectDetails.similarTransactions.transaction_district' },
          { district: districtText(projectInfo[3]?.label) },
        )}
      </Text>
      <ToggleButton
        prefix={formatMessage({ id: 'common.sale' })}
        suffix={formatMessage({ id: 'common.rent' })}
        active={isSale}
        toggle={() => setLocalIntentType(isSale ? IntentType.Rent : IntentType.Sale)}
      />
    </View>
  );
});
Title.displayName = 'Title';

const styles = StyleSheet.create({
  row: { flexDirection: 'row', alignItems: 'center', justifyContent: 'space-between', gap: 8 },
  title: { flexShrink: 1, flexBasis: '70%' },
});
