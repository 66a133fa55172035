/*
 * Checks how sections move, what they tell a screen reader and how a group opens and closes them.
 * `Section` is a complete section for the tests that need no special parts. Jest lays nothing out,
 * so `layOut` reports a content height to the panel by hand, and `look` then reads the animated
 * height and the chevron at the present fake time.
 */
import { fireEvent, render, renderHook, screen, userEvent } from '@testing-library/react-native';
import { getAnimatedStyle } from 'react-native-reanimated';
import type { ReactTestInstance } from 'react-test-renderer';
import { Accordion, type AccordionProps } from './Accordion';
import { AccordionGroup, type AccordionGroupProps } from './AccordionGroup';
import { useAccordion } from './AccordionProvider';

const text = { title: 'Bedrooms', body: 'Two or three' };

const Section = ({ title = text.title, ...accordion }: AccordionProps & { title?: string }) => (
  <Accordion {...accordion}>
    <Accordion.Header>
      <Accordion.Header.Title>{title}</Accordion.Header.Title>
    </Accordion.Header>
    <Accordion.Panel>
      <Accordion.Panel.Body>{text.body}</Accordion.Panel.Body>
    </Accordion.Panel>
  </Accordion>
);

describe('a section', () => {
  // Fake timers let a test stop in the middle of an animation. The tests outside this block run on
  // real ones.
  beforeEach(() => jest.useFakeTimers());
  afterEach(() => jest.useRealTimers());

  const animatedAround = (testID: string) => {
    // A closed panel counts as hidden and would not be found without the option.
    let element: ReactTestInstance | null = screen.getByTestId(testID, {
      includeHiddenElements: true,
    });
    // The element with the test id need not be the animated one, so this climbs to the nearest
    // that carries an animated style.
    while (element && !('jestAnimatedStyle' in element.props)) element = element.parent;
    return getAnimatedStyle(element as ReactTestInstance);
  };
  const layOut = (height: number) =>
    fireEvent(
      screen.getByTestId('tessel-accordion-panel', { includeHiddenElements: true }),
      'layout',
      { nativeEvent: { layout: { width: 320, height } } },
    );
  const look = () => ({
    height: animatedAround('tessel-accordion-panel').height,
    chevron: animatedAround('tessel-icon').transform,
  });

  test('opens in 250 ms and closes in 200', () => {
    const { rerender } = render(<Section />);
    layOut(80);
    jest.advanceTimersByTime(50);
    // The content is 80 high and measured, yet a closed section stays at 0.
    expect(look()).toEqual({ height: 0, chevron: [{ rotate: '0deg' }] });

    rerender(<Section expanded />);
    // 150 of 250 ms, so the height is somewhere between the ends.
    jest.advanceTimersByTime(150);
    expect(look().height).toBeGreaterThan(0);
    expect(look().height).toBeLessThan(80);
    // Now 280 ms in all, a little past the end so that the last frame has been drawn.
    jest.advanceTimersByTime(130);
    expect(look()).toEqual({ height: 80, chevron: [{ rotate: '-180deg' }] });

    rerender(<Section />);
    jest.advanceTimersByTime(230);
    expect(look().height).toBe(0);
  });

  test('that is open from the start shows at once, and follows its content', () => {
    render(<Section expanded />);
    layOut(80);
    // Far less than the 250 ms of opening, so a full height here means that nothing was animated.
    jest.advanceTimersByTime(20);
    expect(look().height).toBe(80);
    // Content that grows later is animated: below 120 after 100 ms, there after 280.
    layOut(120);
    jest.advanceTimersByTime(100);
    expect(look().height).toBeLessThan(120);
    jest.advanceTimersByTime(180);
    expect(look().height).toBe(120);
  });
});

test('what a closed section holds is not there for a screen reader', () => {
  const { rerender } = render(<Section />);
  expect(screen.getByRole('button')).toBeCollapsed();
  // The query passes over hidden elements, so null says that the text is hidden, not that it is
  // unmounted.
  expect(screen.queryByText(text.body)).toBeNull();
  rerender(<Section expanded />);
  expect(screen.getByRole('button')).toBeExpanded();
  expect(screen.getByText(text.body)).toBeVisible();
});

// The last case shows that a box takes no divider even when asked for one.
test.each<[AccordionProps, isDivided: boolean]>([
  [{}, false],
  [{ hasDivider: true }, true],
  [{ hasDivider: true, variant: 'box-accordion' }, false],
])('a section with %j is divided from the next: %s', (props, isDivided) => {
  render(<Section {...props} />);
  expect(Boolean(screen.queryByTestId('tessel-divider'))).toBe(isDivided);
});

// Each report is the full list of open items after one press. By default one section is open at a
// time, so in the second case pressing Two replaces both items with 'second', and in the third
// pressing the open One leaves none. With 'multiple' a newly opened item goes to the end:
// 'second', then 'accordion-0'.
test.each<[AccordionGroupProps, presses: string[], reports: string[][]]>([
  [{}, ['One', 'Two', 'Two'], [['accordion-0'], ['second'], []]],
  [
    { defaultOpenItems: ['accordion-0', 'accordion-2'] },
    ['Two', 'Three'],
    [['second'], ['accordion-2']],
  ],
  [{ defaultOpenItems: ['accordion-0', 'accordion-2'] }, ['One'], [[]]],
  [
    { behavior: 'multiple' },
    ['Two', 'One', 'Two'],
    [['second'], ['second', 'accordion-0'], ['accordion-0']],
  ],
])(
  'a group with %j opens and closes as its headers are pressed',
  async (props, presses, reports) => {
    const onChange = jest.fn();
    // Each section below also brings `expanded` and a press handler of its own. Inside a group
    // neither counts.
    const ignored = jest.fn();
    // The null child must not take a number, or One would not be 'accordion-0'. Two has a value
    // but still uses up position 1, which makes Three 'accordion-2'.
    render(
      <AccordionGroup {...props} onChange={onChange}>
        {null}
        {[
          ['One', undefined],
          ['Two', 'second'],
          ['Three', undefined],
        ].map(([title, value]) => (
          <Accordion key={title} value={value} expanded>
            <Accordion.Header onPress={ignored}>
              <Accordion.Header.Title>{title}</Accordion.Header.Title>
            </Accordion.Header>
          </Accordion>
        ))}
      </AccordionGroup>,
    );
    // One at a time, since each report builds on what the press before left open.
    for (const title of presses) await userEvent.press(screen.getByText(title));
    expect(onChange.mock.calls.map(([openItems]) => openItems)).toEqual(reports);
    expect(screen.queryAllByRole('button', { expanded: true })).toHaveLength(
      reports.at(-1)?.length ?? 0,
    );
    expect(ignored).not.toHaveBeenCalled();
  },
);

test('a disabled section ignores presses', async () => {
  const onChange = jest.fn();
  render(
    <AccordionGroup onChange={onChange}>
      <Section disabled />
    </AccordionGroup>,
  );
  await userEvent.press(screen.getByText(text.title));
  expect(onChange).not.toHaveBeenCalled();
});

test('a part needs an accordion around it', () => {
  // React logs an error thrown while rendering; this keeps the expected one out of the output.
  jest.spyOn(console, 'error').mockImplementation(() => undefined);
  expect(() => renderHook(useAccordion)).toThrow(
    "Component must be wrapped within Tessel's Accordion",
  );
});
