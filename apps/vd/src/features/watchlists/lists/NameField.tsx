import { TextField } from '@tessel/text-field';
import { useLocalize } from '@vd/base/locale/useLocalize';

interface Props {
  name: string;
  error?: string | null;
  onChangeText: (name: string) => void;
}

const longest = 50;

/** The name by which an agent finds a watchlist again. */
export function NameField({ name, error, onChangeText }: Props) {
  const { formatMessage } = useLocalize();
  const title = formatMessage({ id: 'trendwell.name' });
  return (
    <TextField error={!!error} maxLength={longest} currentLength={name.length}>
      <TextField.TitleLayout>
        <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
      </TextField.TitleLayout>
      <TextField.InputLayout>
        <TextField.InputLayout.Input
          aria-label={title}
          value={name}
          placeholder={formatMessage({ id: 'trendwell.watchlist_no_name_error_placeholder' })}
          onChangeText={onChangeText}
        />
      </TextField.InputLayout>
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{error ?? ''}</TextField.HelperLayout.HelpText>
        <TextField.HelperLayout.Counter />
      </TextField.HelperLayout>
    </TextField>
  );
}
