import { boldMarkup } from './boldMarkup';
import { Text } from './Text';
import { TextType } from './TextType';

export const Types = () =>
  Object.values(TextType).map((type) => (
    <Text key={type} type={type}>
      {type}
    </Text>
  ));

export const Markup = () => (
  <Text
    type="bodyRegular2"
    isParsedText
    parsedTextProps={{ parse: [boldMarkup({ fontFamily: 'Poppins-SemiBold' })] }}
  >
    {'You have <b>3 credits</b> left, which last <b>5 days</b>.'}
  </Text>
);
