import { render, screen } from '@testing-library/react-native';
import type { ComponentType } from 'react';
import { processColor, StyleSheet } from 'react-native';
import type { SvgProps } from 'react-native-svg';

import {
  Call,
  Cancel,
  HotLead,
  NewLead,
  NotificationAlertIcon,
  SuccessIcon,
  SvgCarousalControlRight,
  ThumbsUp,
  WarmLead,
  WhatsAppOutlined,
} from './shellIcons';
import { FullStar, ServerError } from './shellImages';

type Shape = { props?: Record<string, unknown>; children?: Shape[] | null };
type Color = { payload?: number };

/** The colours of a drawing's lines and fills. */
function colorsOf({ props = {}, children }: Shape): unknown[] {
  const given = (props.propList as string[] | undefined) ?? [];
  return [
    ...['fill', 'stroke']
      .filter((name) => given.includes(name))
      .map((name) => (props[name] as Color)?.payload),
    ...(children ?? []).flatMap(colorsOf),
  ];
}
const shownColors = () =>
  new Set(colorsOf(screen.toJSON() as Shape).filter((color) => color !== undefined));

test.each<[string, SvgProps['fill'], string[], ComponentType<SvgProps>]>([
  ['HotLead', undefined, ['#C20000'], HotLead],
  ['HotLead', '', ['#C20000'], HotLead],
  ['WarmLead', 'blue', ['blue'], WarmLead],
  ['NewLead', 'blue', ['blue'], NewLead],
  ['Cancel', 'blue', ['blue'], Cancel],
  ['SvgCarousalControlRight', '', ['#505050', '#fff'], SvgCarousalControlRight],
  ['SvgCarousalControlRight', 'blue', ['blue', '#fff'], SvgCarousalControlRight],
  ['NotificationAlertIcon', undefined, ['#000'], NotificationAlertIcon],
  ['Call', undefined, [], Call],
  ['WhatsAppOutlined', 'blue', ['blue'], WhatsAppOutlined],
  ['SuccessIcon', undefined, ['#008549'], SuccessIcon],
  ['ThumbsUp', 'blue', ['#0D1011'], ThumbsUp],
])('%s in the colour %j shows %j', (_, fill, shown, Icon) => {
  render(<Icon fill={fill} />);
  expect(shownColors()).toEqual(new Set(shown.map((color) => processColor(color))));
});

test('a larger canvas leaves a drawing as large as it is', () => {
  render(<FullStar size={30} testID="star" />);
  const { style, ...canvas } = screen.getByTestId('star').props;
  expect(StyleSheet.flatten(style)).toMatchObject({ width: 30, height: 30 });
  expect(canvas.vbWidth).toBeUndefined();
});

test('a picture keeps its proportions and limits beside a style of its caller', () => {
  render(<ServerError testID="picture" style={{ maxWidth: 100, opacity: 0.5 }} />);
  expect(screen.getByTestId('picture')).toHaveStyle({
    aspectRatio: 1,
    maxWidth: 100,
    maxHeight: 138,
    opacity: 0.5,
  });
});
