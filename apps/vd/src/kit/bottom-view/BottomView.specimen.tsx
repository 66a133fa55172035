import { Button } from '@vd/kit/button';
import { Text } from '@vd/kit/text';
import { useState } from 'react';
import { BottomView } from '.';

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
