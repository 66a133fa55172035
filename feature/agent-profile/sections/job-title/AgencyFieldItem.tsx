import { TextField } from '@tessel/text-field';
import { useTessel } from '@tessel/theme';
import { View } from 'react-native';

export interface AgencyField {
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

export const renderAgencyFieldItem = ({ item: { key: _, ...field } }: { item: AgencyField }) => (
  <AgencyFieldItem {...field} />
);

export const AgencyFieldSeparator = () => <View style={{ height: useTessel().spacing('x5') }} />;
