import { Icon } from '@tessel/icon';
import type { TesselIcon } from '@tessel/icons';
import { type InputProps, TextField } from '@tessel/text-field';

interface Props extends InputProps {
  title: string;
  icon?: TesselIcon;
  /** What is wrong with the text; empty for nothing. */
  error?: string | false;
  /** The text is the address of a page. */
  isLink?: boolean;
}

const linkInput = { keyboardType: 'url', autoCapitalize: 'none', autoCorrect: false } as const;

/** A text, and below it what is wrong with it. */
export const CheckedTextField = ({ title, icon, error, isLink = false, ...input }: Props) => (
  <TextField error={Boolean(error)}>
    <TextField.TitleLayout>
      {icon && <Icon icon={icon} />}
      <TextField.TitleLayout.Title>{title}</TextField.TitleLayout.Title>
    </TextField.TitleLayout>
    <TextField.InputLayout>
      <TextField.InputLayout.Input {...(isLink && linkInput)} {...input} />
    </TextField.InputLayout>
    {error ? (
      <TextField.HelperLayout>
        <TextField.HelperLayout.HelpText>{error}</TextField.HelperLayout.HelpText>
      </TextField.HelperLayout>
    ) : null}
  </TextField>
);
