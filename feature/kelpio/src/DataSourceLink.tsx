import { links } from '@platform/links';
import { Text } from '@tessel/text';
import { Explanation } from './Explanation';
import { useTexts } from './useTexts';
import { FAQ_URL } from './vocabulary/constants';

/** Says where the records come from. */
export function DataSourceLink() {
  const t = useTexts();
  return (
    <Explanation title={t('dataSource.title')} testID="test-kelpio-data-source-modal">
      {(close) => (
        <>
          {t('dataSource.text.before')}
          <Text
            typography="body/s"
            underline
            role="link"
            onPress={() => {
              close();
              links.open(FAQ_URL);
            }}
          >
            {t('dataSource.text.link')}
          </Text>
          {t('dataSource.text.after')}
        </>
      )}
    </Explanation>
  );
}
