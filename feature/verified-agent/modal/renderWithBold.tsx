import { Text } from '@tessel/text';

/** Draws what a text marks with `<b>` and `</b>` in bold. */
export const renderWithBold = (text: string, key: string | number = 1) => (
  <Text key={key} typography="body/s">
    {text.split(/(<b>.*?<\/b>)/).map((part, index) => {
      const bold = /^<b>(.*)<\/b>$/.exec(part)?.[1];
      return bold === undefined ? (
        part
      ) : (
        // biome-ignore lint/suspicious/noArrayIndexKey: the parts of a text keep their places
        <Text key={`${key}-${index}`} typography="label/s">
          {bold}
        </Text>
      );
    })}
  </Text>
);
