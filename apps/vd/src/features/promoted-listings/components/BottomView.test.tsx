import { fireEvent, render, screen } from '@testing-library/react-native';
import { Text } from 'react-native';
import type { BottomViewProps } from './BottomView';
import { BottomView } from './BottomView';

const less = { renderCollapsedContent: () => <Text>Less</Text> };
const more = { renderExpandedContent: () => <Text>More</Text> };

test.each<[BottomViewProps, string[]]>([
  [{ ...less, ...more }, ['Less', 'Pay']],
  [{ ...less, ...more, isExpandedFooter: true }, ['More', 'Pay']],
  [{ ...less, isExpandedFooter: true }, ['Pay']],
])('a footer given %j shows %j', (props, expected) => {
  const getHeightView = jest.fn();
  render(
    <BottomView {...props} getHeightView={getHeightView}>
      <Text>Pay</Text>
    </BottomView>,
  );
  fireEvent(screen.root, 'layout', { nativeEvent: { layout: { height: 72 } } });

  expect(screen.getAllByText(/./).map(({ props: { children } }) => children)).toEqual(expected);
  expect(getHeightView).toHaveBeenCalledWith(72);
});
