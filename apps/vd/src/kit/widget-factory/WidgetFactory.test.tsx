import { render, screen } from '@testing-library/react-native';
import { WidgetFactory } from '.';

test('what the kit knows is drawn in order, with all that the server says of it', () => {
  const widgets = {
    account: { layoutType: 'itemMenu', title: 'Account' },
    rewards: { layoutType: 'itemMenu', title: 'Rewards', tag: 'New', showTag: true },
    table: { layoutType: 'textType' },
    unknown: { layoutType: 'ofNextYear' },
    trick: { layoutType: '__proto__' },
    bare: {},
  };
  const layout = ['rewards', 'missing', 'table', 'unknown', 'trick', 'bare', 'account'];
  render(<WidgetFactory layout={layout} widgets={widgets} />);
  expect(screen.getAllByText(/./).map(({ children }) => children.join(''))).toEqual([
    'Rewards',
    'New',
    'Account',
  ]);

  screen.rerender(<WidgetFactory widgets={widgets} />);
  expect(screen.toJSON()).toBeNull();
});
