import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useAtomValue } from 'jotai';
import { FlatList, StyleSheet } from 'react-native';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { AgencyFieldSeparator, renderAgencyFieldItem } from './AgencyFieldItem';
import { editProfileDataUIAtom } from './jobTitleAtoms';

interface Props {
  jobTitle: string;
  onJobTitleChange: (title: string) => void;
}

const maxLength = 100;
const agencyFields = ['agencyName', 'agentLicenceId', 'agencyLicenceId'] as const;

/** The agent's job title, above what the operator knows of the agency. */
export function EditJobTitleForm({ jobTitle, onJobTitleChange }: Props) {
  const translate = useAgentsTranslation();
  const marginBottom = useTessel().spacing('x5');
  const details = useAtomValue(editProfileDataUIAtom);
  const fields = agencyFields.map((key) => ({
    key,
    title: translate(`job_title_${key}`),
    value: details[key],
    placeholder: translate('job_title_not_known'),
    helperText: key === 'agencyLicenceId' ? translate('job_title_agency_help') : undefined,
  }));

  return (
    <FlatList
      data={fields}
      renderItem={renderAgencyFieldItem}
      ItemSeparatorComponent={AgencyFieldSeparator}
      keyboardShouldPersistTaps="handled"
      ListHeaderComponent={
        <TextField maxLength={maxLength} currentLength={jobTitle.length} style={{ marginBottom }}>
          <TextField.TitleLayout>
            <TextField.TitleLayout.Title typography="label/s">
              {translate('job_title')}
            </TextField.TitleLayout.Title>
          </TextField.TitleLayout>
          <TextField.InputLayout>
            <TextField.InputLayout.Input
              value={jobTitle}
              onChangeText={onJobTitleChange}
              placeholder={translate('job_title_placeholder')}
              testID="job-title-input"
            />
          </TextField.InputLayout>
          <TextField.HelperLayout style={styles.right}>
            <TextField.HelperLayout.Counter />
          </TextField.HelperLayout>
        </TextField>
      }
    />
  );
}

const styles = StyleSheet.create({ right: { justifyContent: 'flex-end' } });
