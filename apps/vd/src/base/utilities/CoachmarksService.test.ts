import { deviceStorage } from '@platform/storage';
import { waitFor } from '@testing-library/react-native';
import { CoachmarksService } from './CoachmarksService';

test('a tour is walked step by step, also backwards from its start', () => {
  const tour = new CoachmarksService<string>('walk');
  expect(tour.current).toBeUndefined();

  tour.start(['a', 'b', 'c']);
  expect([tour.totalSteps, tour.previous(), tour.current]).toEqual([3, 0, 'c']);
  expect([tour.next(), tour.next(), tour.current]).toEqual([-1, 0, 'b']);
});

test('a completed tour stays completed', async () => {
  const tour = new CoachmarksService<string>('completed');
  tour.start(['a']);
  tour.complete();
  expect([tour.totalSteps, tour.isCompleted]).toEqual([0, true]);

  const next = new CoachmarksService('completed');
  await waitFor(() => expect(next.isCompleted).toBe(true));
});

test('an unreadable item counts as none', async () => {
  await deviceStorage.setItem('broken', '{');
  const tour = new CoachmarksService('broken');

  await tour.initialize('broken');

  expect(tour.isCompleted).toBe(false);
});
