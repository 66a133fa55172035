import { CalendarDaysOutline, HomeDoorHouseOutline, InfoCircleTooltipOutline } from '@tessel/icons';
import { useState } from 'react';
import { StyleSheet, View } from 'react-native';
import type { InputProps } from './Input';
import { TextField, type TextFieldProps } from './TextField';

type SampleProps = TextFieldProps & { text?: string; help?: string; input?: InputProps };

const texts = { title: 'Asking price', subtitle: '(optional)', currency: 'S$', unit: 'sqft' };

function Price({ text = '', help = 'As agreed with the owner', input, ...field }: SampleProps) {
  const [value, setValue] = useState(text);
  return (
    <TextField maxLength={12} currentLength={value.length} {...field}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Icon>
          <InfoCircleTooltipOutline />
        </TextField.TitleLayout.Icon>
        <TextField.TitleLayout.Title>{texts.title}</TextField.TitleLayout.Title>
        <TextField.TitleLayout.Subtitle>{texts.subtitle}</TextField.TitleLayout.Subtitle>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Icon>
          <HomeDoorHouseOutline />
        </TextField.InputLayout.Icon>
        <TextField.InputLayout.Text>{texts.currency}</TextField.InputLayout.Text>
        <TextField.InputLayout.Input
          value={value}
          onChangeText={setValue}
          placeholder="0"
          inputMode="numeric"
          {...input}
        />
        <TextField.InputLayout.Badge count={value.length} />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{help}</TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  );
}

export const Empty = () => <Price />;
export const Filled = () => <Price text="1250000" />;
export const Focused = () => <Price text="1250000" input={{ autoFocus: true }} />;
export const Erroneous = () => (
  <Price
    error
    text="12"
    help="The price is far below that of similar homes. Check that no digit is missing."
  />
);
export const Disabled = () => <Price disabled text="1250000" />;
export const DisabledWithError = () => <Price disabled error text="1250000" />;

export const SeveralLines = () => (
  <TextField>
    <TextField.InputLayout>
      <TextField.InputLayout.Input
        multiline
        numberOfLines={3}
        defaultValue="A bright corner unit with an open view, close to two stations and a good school."
      />
    </TextField.InputLayout>
  </TextField>
);

export const Picker = () => (
  <TextField>
    <TextField.InputLayout>
      <TextField.InputLayout.Input readOnly placeholder="Choose a day" onPress={() => undefined} />
      <TextField.InputLayout.Icon>
        <CalendarDaysOutline />
      </TextField.InputLayout.Icon>
    </TextField.InputLayout>
  </TextField>
);

export const SideBySide = () => (
  <View style={styles.row}>
    {['Built-up area', 'Land area'].map((title) => (
      <TextField key={title} style={styles.half}>
        <TextField.TitleLayout>
          <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
        </TextField.TitleLayout>
        <TextField.InputLayout>
          <TextField.InputLayout.Input placeholder="0" />
          <TextField.InputLayout.Text>{texts.unit}</TextField.InputLayout.Text>
        </TextField.InputLayout>
      </TextField>
    ))}
  </View>
);

const styles = StyleSheet.create({
  row: { flexDirection: 'row', gap: 12 },
  half: { flex: 1 },
});
