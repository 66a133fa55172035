import { LicenseTypeLengthMap } from '@feature/verified-agent/model/LicenseType';
import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useLocalize } from '@vd/base/locale/useLocalize';
import { useStore } from '@vd/domain/useStore';
import { agentVerificationOf } from '@vd/domain/verification/agentVerificationOf';
import { observer } from 'mobx-react-lite';
import { View } from 'react-native';
import { VERIFIED_AGENTS_VIEWS_IDS } from '../viewIds';
import { LicenseTypeDropdown } from './LicenseTypeDropdown';

const ids = VERIFIED_AGENTS_VIEWS_IDS.LICENSE_VERIFICATION;

export const LicenseInputSection = observer(({ error }: { error: string }) => {
  const { licenseType, licenseNumber, enterLicense } = agentVerificationOf(useStore());
  const { spacing } = useTessel();
  const { formatMessage } = useLocalize();
  const text = (id: string, values?: Record<string, number>) =>
    formatMessage({ id: `agent_verification_modal.license_step.${id}` }, values);
  return (
    <View style={{ gap: spacing('x4') }}>
      <LicenseTypeDropdown
        label={text('type')}
        placeholder={text('type_placeholder')}
        selectedValue={licenseType}
        onSelect={(type) => enterLicense(type, licenseNumber)}
      />
      <TextField error={!!error}>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{text('number')}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout>
          <TextField.InputLayout.Text>{licenseType}</TextField.InputLayout.Text>
          <TextField.InputLayout.Input
            testID={ids.INPUT_FIELD}
            value={licenseNumber}
            onChangeText={(typed) => enterLicense(licenseType, typed)}
            placeholder={'0'.repeat(LicenseTypeLengthMap[licenseType])}
            inputMode="numeric"
          />
        </TextField.InputLayout>
        <TextField.HelperLayout>
          <TextField.HelperLayout.HelpText testID={error ? ids.ERROR_TEXT : ids.INFO_TEXT}>
            {error || text('number_info', { count: LicenseTypeLengthMap[licenseType] })}
          </TextField.HelperLayout.HelpText>
        </TextField.HelperLayout>
      </TextField>
    </View>
  );
});
LicenseInputSection.displayName = 'LicenseInputSection';
