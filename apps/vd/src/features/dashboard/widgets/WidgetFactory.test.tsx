import { render, screen } from '@testing-library/react-native';
import { WidgetFactory } from './WidgetFactory';

test('what the app knows and can draw is drawn in order, with all that the server says of it', () => {
  jest.spyOn(console, 'error').mockImplementation(); // React tells of the failure
  const widgets = {
    insights: { layoutType: 'insightEmpty', data: { title: 'No insights yet' } },
    news: { layoutType: 'announcementEmpty', data: { title: 'No news' } },
    broken: { layoutType: 'announcementEmpty', data: { title: { en: 'No news' } } },
    unknown: { layoutType: 'ofNextYear' },
    trick: { layoutType: '__proto__' },
    bare: {},
  };
  const layout = ['news', 'missing', 'broken', 'unknown', 'trick', 'bare', 'insights'];
  render(<WidgetFactory layout={layout} widgets={widgets} />);
  expect(screen.getAllByRole('heading').map(({ props }) => props.children)).toEqual([
    'No news',
    'No insights yet',
  ]);

  screen.rerender(<WidgetFactory widgets={widgets} />);
  expect(screen.toJSON()).toBeNull();
});
