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

const email = /^\w+(?:[.+-]\w+)*@\w+(?:[.-]\w+)*\.\w+$/;

export const isEmptyString = (text?: string | null) => !text?.trim();
export const validateEmail = (text?: string | null) => !!text && email.test(text);

/** What is wrong with an address; nothing when it will do. */
export function emailError(text?: string) {
  if (isEmptyString(text)) return t('email_field_required');
  return validateEmail(text) ? undefined : t('email_invalid_message');
}
