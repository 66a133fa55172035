/*
 * Renders EmptyState with fetch replaced and reads its state from the test ids of the placeholder:
 * picture-loading, picture-failed or none once a picture stands there. The cases cover replies,
 * addresses that go to the image view instead, a change of address and the caller's own picture.
 */
import { render, screen, waitFor } from '@testing-library/react-native';
import { Text } from 'react-native';
import { EmptyState } from './EmptyState';

const fetch = jest.spyOn(globalThis, 'fetch');
beforeEach(() => fetch.mockReset());

const drawing = '<svg viewBox="0 0 1 1"><path d="M0 0"/></svg>';
/**
 * A Response body can be read once, so each reply is made anew.
 */
const reply = (text: string, status = 200) => new Response(text, { status });
const placeholders = () => screen.queryAllByTestId(/^picture-/).map(({ props }) => props.testID);

// In turn: capitals in the ending still count as a drawing, a text that starts with an XML
// declaration is refused, so is a bad status, and broken markup falls to the fallback inside the
// drawing.
test.each([
  ['https://pictures.example/leads.SVG', drawing, 200, []],
  [
    'https://pictures.example/leads.svg',
    `<?xml version="1.0"?>${drawing}`,
    200,
    ['picture-failed'],
  ],
  ['https://pictures.example/leads.svg', drawing, 404, ['picture-failed']],
  ['https://pictures.example/leads.svg', '<svg><g></p>', 200, ['picture-failed']],
])('%s, answered %s with %s, leaves %j', async (source, text, status, left) => {
  fetch.mockResolvedValue(reply(text, status));
  render(<EmptyState imageSource={source} title="No leads" />);
  expect(placeholders()).toEqual(['picture-loading']);

  await waitFor(() => expect(placeholders()).toEqual(left));
  expect(screen.getByText('No leads')).toBeVisible();
});

// A blank address fails at once. One with a query does not end in .svg, so it goes to the image
// view.
test.each([
  ['  ', ['picture-failed']],
  ['https://pictures.example/leads.svg?size=2', []],
  ['https://pictures.example/leads.png', []],
])('"%s" is not downloaded as a drawing', (source, shown) => {
  render(<EmptyState imageSource={source} />);
  expect(fetch).not.toHaveBeenCalled();
  expect(placeholders()).toEqual(shown);
});

test('another address starts anew, and the reply for the one before is dropped', async () => {
  // Holds the resolvers in the order of the requests. This fetch ignores the abort signal, so the
  // first reply can still arrive after its view is gone.
  const replies: ((response: Response) => void)[] = [];
  fetch.mockImplementation(() => new Promise((resolve) => replies.push(resolve)));
  const { rerender } = render(<EmptyState imageSource="https://pictures.example/a.svg" />);
  rerender(<EmptyState imageSource="https://pictures.example/b.svg" />);

  replies[1]?.(reply('', 500));
  await waitFor(() => expect(placeholders()).toEqual(['picture-failed']));
  replies[0]?.(reply(drawing));
  await Promise.resolve();
  expect(placeholders()).toEqual(['picture-failed']);

  rerender(<EmptyState imageSource="https://pictures.example/c.svg" />);
  replies[2]?.(reply(drawing));
  await waitFor(() => expect(placeholders()).toEqual([]));
});

test('what the caller draws stands in place of the picture', () => {
  render(
    <EmptyState imageSource=" ">
      <Text>My own</Text>
    </EmptyState>,
  );
  expect(screen.getByText('My own')).toBeVisible();
  expect(placeholders()).toEqual([]);
});
