import { render, screen } from '@testing-library/react-native';
import { DefaultTheme } from '@vd/base/theme/DefaultTheme';
import codes from '@vd/kit/icon-font/IconDeskora.json';
import { QualityBadge } from './QualityBadge';

const happy = codes['vd-emoji-happy'];
const neutral = codes['vd-emoji-neutral'];

test.each([
  [undefined, '0%', 'low', neutral],
  [69.9, '69.9%', 'low', neutral],
  [70, '70%', 'medium', neutral],
  [100, '100%', 'high', happy],
] as const)('a score of %s reads %s and looks %s', (quality, text, look, face) => {
  render(<QualityBadge id="card" quality={quality} />);

  expect(screen.getByText(text)).toBeVisible();
  expect(screen.getByTestId('test-card-quality-badge-container')).toHaveStyle(
    DefaultTheme.qualityBadge[look],
  );
  expect(
    screen.getByText(String.fromCodePoint(face), { includeHiddenElements: true }),
  ).toBeOnTheScreen();
});
