import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { useAtomValue, useSetAtom } from 'jotai';
import { useState } from 'react';
import { FlatList, StyleSheet, View } from 'react-native';
import { Editor } from '../../kit/edit-screen/Editor';
import { useAgentsTranslation } from '../../useAgentsTranslation';
import { editProfileDataUIAtom, setJobTitleActionAtom } from './jobTitleAtoms';

export function EditJobTitle() {
  const translate = useAgentsTranslation();
  const stored = useAtomValue(editProfileDataUIAtom).jobTitle;
  const save = useSetAtom(setJobTitleActionAtom);
  const [jobTitle, setJobTitle] = useState(stored);
  return (
    <Editor
      title={translate('job_title')}
      save={() => save(jobTitle.trim())}
      draft={jobTitle.trim()}
      isSaveDisabled={jobTitle.trim() === stored}
      isContentScrollable={false}
    >
      <EditJobTitleForm jobTitle={jobTitle} onJobTitleChange={setJobTitle} />
    </Editor>
  );
}

interface EditJobTitleFormProps {
  jobTitle: string;
  onJobTitleChange: (title: string) => void;
}

const maxLength = 100;
const agencyFields = ['agencyName', 'agentLicenceId', 'agencyLicenceId'] as const;

/** The agent's job title, above what the operator knows of the agency. */
function EditJobTitleForm({ jobTitle, onJobTitleChange }: EditJobTitleFormProps) {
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

interface AgencyField {
  key: string;
  title: string;
  value: string;
  placeholder: string;
  helperText?: string;
}

/** What the agent sees and cannot change. */
const AgencyFieldItem = ({ title, value, placeholder, helperText }: Omit<AgencyField, 'key'>) => (
  <TextField disabled>
    <TextField.TitleLayout>
      <TextField.TitleLayout.Title typography="label/s">{title}</TextField.TitleLayout.Title>
    </TextField.TitleLayout>
    <TextField.InputLayout>
      <TextField.InputLayout.Input value={value} placeholder={placeholder} />
    </TextField.InputLayout>
    {helperText && (
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{helperText}</TextField.HelperLayout.HelpText>
      </TextField.HelperLayout>
    )}
  </TextField>
);

const renderAgencyFieldItem = ({ item: { key: _, ...field } }: { item: AgencyField }) => (
  <AgencyFieldItem {...field} />
);

const AgencyFieldSeparator = () => <View style={{ height: useTessel().spacing('x5') }} />;
