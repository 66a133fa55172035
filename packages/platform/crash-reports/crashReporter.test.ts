import { crashReporter } from './crashReporter';
import { crashReports } from './crashReports';

jest.mock('./crashReports', () => ({
  crashReports: { capture: jest.fn(), setTags: jest.fn(), setUser: jest.fn() },
}));

test('a crash report carries its own contexts, while tags stay', () => {
  crashReporter.captureException('broken', {
    tags: { feature: 'leads' },
    extras: { id: 1 },
    metadata: [{ name: 'lead', data: { id: 1 } }],
  });

  expect(crashReports.setTags).toHaveBeenCalledWith({ feature: 'leads' });
  expect(crashReports.capture).toHaveBeenCalledWith(
    'broken',
    { id: 1 },
    { contexts: { lead: { id: 1 } } },
  );
});

test('a user takes the place of the one before, also when there is none', () => {
  crashReporter.setUser({ id: 7 });
  crashReporter.setUser();

  expect(jest.mocked(crashReports.setUser).mock.calls).toEqual([[null], [{ id: 7 }], [null]]);
});
