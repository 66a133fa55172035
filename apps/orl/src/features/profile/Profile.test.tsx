/*
 * Checks that the question before logging out depends on running uploads. The web screen is
 * replaced by its header button, and dialogs only record their message.
 */
import { whileMoving } from '@platform/uploads/whileMoving';
import { fireEvent, render, screen } from '@testing-library/react-native';
import type { ReactNode } from 'react';
import { Profile } from './Profile';

jest.mock('@orl/domain/web-page/WebPageScreen', () => ({
  WebPageScreen: ({ headerRight }: { headerRight: ReactNode }) => headerRight,
}));
/**
 * Jest lifts the mocks above the imports and lets their factories use outer variables whose names
 * begin with "mock".
 */
const mockQuestions: unknown[] = [];
jest.mock('@platform/dialogs', () => ({
  showDialog: ({ message }: { message?: string }) => mockQuestions.push(message),
}));

test('who logs out while photos are on their way reads that they may not arrive', async () => {
  render(<Profile navigation={{ goBack() {} }} />);
  const logOut = () => fireEvent.press(screen.getByText('Log out'));
  // The first press falls within a running upload, the second after its end.
  await whileMoving(async () => logOut());
  logOut();
  expect(mockQuestions).toEqual([
    expect.stringContaining('some may not arrive'),
    'Do you want to log out?',
  ]);
});
