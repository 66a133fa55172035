import { t } from '@orl/base/texts/t';
import { FloatingLabelInput } from '@orl/kit/FloatingLabelInput';
import type { ComponentProps } from 'react';

type Props = Omit<ComponentProps<typeof FloatingLabelInput>, 'label' | 'iconName'>;

export const EmailField = (input: Props) => (
  <FloatingLabelInput
    label={t('email_label')}
    iconName="email"
    keyboardType="email-address"
    autoComplete="email"
    {...input}
  />
);
