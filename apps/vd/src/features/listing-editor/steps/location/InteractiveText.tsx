import { callNumber, sendEmail } from '@platform/external-apps';
import {
  CustomerCareEmail,
  getContactNumber,
  getCustomerCareEmail,
} from '@vd/base/constants/contacts';
import { useTheme } from '@vd/base/theme/ThemeProvider';
import { Text } from '@vd/kit/text/Text';

const emailPattern = new RegExp(CustomerCareEmail.sg.replace(/\W/g, '\\$&'), 'g');
const phonePattern = /\+\d{2}\s\d{4}\s\d{4}/g;

/** A paragraph from which the agent reaches customer care, whatever address or number it shows. */
export function InteractiveText({ text = '' }: { text?: string }) {
  const { description, paragraph, email, phone } = useTheme().noteContactInfo;
  if (!text) return null;
  const parse = [
    {
      pattern: emailPattern,
      style: [description, email],
      onPress: () => sendEmail(getCustomerCareEmail()),
    },
    {
      pattern: phonePattern,
      style: [description, phone],
      onPress: () => callNumber(getContactNumber(true)),
    },
  ];
  return (
    <Text
      type={Text.types.ParaRegular2}
      style={[description, paragraph]}
      isParsedText
      parsedTextProps={{ parse }}
    >
      {text}
    </Text>
  );
}
