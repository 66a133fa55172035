import { Button } from '@vd/kit/Button';
import { Text } from '@vd/kit/text/Text';
import { useState } from 'react';
import { BottomView } from './BottomView';

export const Footer = () => {
  const [isExpanded, setExpanded] = useState(false);
  return (
    <BottomView
      isExpandedFooter={isExpanded}
      renderCollapsedContent={() => <Text type="bodyBold2">5 credits a day</Text>}
      renderExpandedContent={() => (
        <Text type="bodyRegular2">5 credits a day, for 7 days: 35 credits in all</Text>
      )}
    >
      <Button
        title={{ name: isExpanded ? 'Show less' : 'Show more' }}
        onPress={() => setExpanded(!isExpanded)}
      />
    </BottomView>
  );
};
